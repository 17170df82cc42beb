/** Looks up a text of the catalogue by its key. */
export type Translate = (key: string) => string;

/** The message of a rule, looked up when the rule fails, so that it is in the current language. */
export const message = (t: Translate, key: string) => ({ error: () => t(key) });

/** The message of an absent value; any other value of a wrong type gets the library's own words. */
export const messageWhenMissing = (t: Translate, key: string) => ({
  error: (issue: { input?: unknown }) => (issue.input === undefined ? t(key) : undefined),
});
