/** What crosses the border between the script and its native half. The phone has no types for it either. */
// biome-ignore lint/suspicious/noExplicitAny: see above
export type Any = any;
export type Work = (...args: Any[]) => Any;
export type Fields = Record<string, Any>;
