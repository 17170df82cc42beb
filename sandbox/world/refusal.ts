/** A request that the exchange turns down. The client decides by the code. */
export class Refusal extends Error {
  constructor(
    readonly code: string,
    readonly context?: Record<string, unknown>,
    readonly status: 400 | 401 | 404 = 400,
    /** Members that stand beside the code instead of in the context. */
    readonly beside: Record<string, unknown> = {},
  ) {
    super(code);
  }
}
