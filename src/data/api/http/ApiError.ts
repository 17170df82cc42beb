/** What a failed request rejects with. */
export class ApiError extends Error {
  override readonly name = 'ApiError';
  /** The request had carried the token that is still in use, so a refusal ends the login. */
  readonly hadPresentToken: boolean;
  /** The time limit was over before an answer came. */
  readonly isLate: boolean;
  /** The device had no network when the request was made. */
  readonly wasOffline: boolean;

  constructor(
    /** The body of the answer, read from JSON where it is JSON. Absent when no answer came. */
    readonly error?: unknown,
    readonly status?: number,
    { hadPresentToken = false, isLate = false, wasOffline = false } = {},
  ) {
    // Messages go into reports. The exchange's own words may hold data of the user, its codes don't.
    super(`${descriptionIn(error).code ?? 'Request failed'} (${status ?? 'no answer'})`);
    this.hadPresentToken = hadPresentToken;
    this.isLate = isLate;
    this.wasOffline = wasOffline;
  }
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
export const serverErrorOf = (failure: unknown): ServerError =>
  failure instanceof ApiError ? descriptionIn(failure.error) : UNKNOWN;

export const serverErrorCodeOf = (failure: unknown) => serverErrorOf(failure).code;

/** Which field of a "bad_schema" the exchange objects to first, and why. Each is absent when it does not tell. */
export function schemaErrorOf(failure: unknown): { message?: string; param?: string } {
  const errors = serverErrorOf(failure).context?.schema_errors;
  const first = Array.isArray(errors) ? recordOf(errors[0]) : undefined;
  return { message: textOf(first?.message), param: textOf(first?.param) };
}

export const statusOf = (failure: unknown) =>
  failure instanceof ApiError ? failure.status : undefined;

function descriptionIn(body: unknown): ServerError {
  const described = recordOf(recordOf(body)?.error);
  if (!described) return UNKNOWN;
  const { code, message, context } = described;
  return {
    ...described,
    code: textOf(code),
    message: textOf(message),
    context: recordOf(context),
  };
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

const recordOf = (value: unknown) =>
  typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : undefined;
