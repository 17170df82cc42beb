/** What a failed request rejects with. Without an answer of the server both fields are absent. */
export interface ApiError {
  /** The body of the answer, read from JSON where it is JSON. */
  error?: unknown;
  status?: number;
}

/** The exchange's description of a failure. It is known by its code, never by its message. */
export interface ServerError {
  code?: string;
  message?: string;
  /** Details of the code, such as the limits that were passed. */
  context?: Readonly<Record<string, unknown>>;
  readonly [field: string]: unknown;
}

const UNKNOWN: ServerError = Object.freeze({});

/** Reads the server's description out of any failure; an empty record when it has none. */
export function serverErrorOf(failure: unknown): ServerError {
  const described = fieldOf(fieldOf(failure, 'error'), 'error');
  if (typeof described !== 'object' || described === null) return UNKNOWN;
  const { code, message, context } = described as Record<string, unknown>;
  return {
    ...described,
    code: typeof code === 'string' ? code : undefined,
    message: typeof message === 'string' ? message : undefined,
    context:
      typeof context === 'object' && context !== null
        ? (context as Record<string, unknown>)
        : undefined,
  };
}

export const serverErrorCodeOf = (failure: unknown) => serverErrorOf(failure).code;

export function statusOf(failure: unknown): number | undefined {
  const status = fieldOf(failure, 'status');
  return typeof status === 'number' ? status : undefined;
}

const refusalsOfFormerLogins = new WeakSet<object>();

/** The request had left with the token of a login that has ended or been replaced since. */
export const markAsOfFormerLogin = (failure: ApiError) => refusalsOfFormerLogins.add(failure);

/** Such a refusal says nothing about the present login. */
export const isOfFormerLogin = (failure: unknown) =>
  typeof failure === 'object' && failure !== null && refusalsOfFormerLogins.has(failure);

function fieldOf(value: unknown, name: string): unknown {
  return typeof value === 'object' && value !== null
    ? (value as Record<string, unknown>)[name]
    : undefined;
}
