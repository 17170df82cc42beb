import { withoutSecrets } from './withoutSecrets';

const UNKNOWN_ERROR = 'Unknown error';

/** An error as the crash service wants it, from whatever a caller caught. */
export function reportedError(value: unknown, name: string): Error {
  if (value instanceof Error) return value;

  if (typeof value !== 'object' || value === null) {
    const error = new Error(withoutSecrets(String(value ?? UNKNOWN_ERROR)));
    error.name = name;
    return error;
  }

  const message =
    fieldAt(value, 'message') ||
    fieldAt(value, 'error', 'message') ||
    fieldAt(value, 'response', 'data', 'message') ||
    UNKNOWN_ERROR;
  const error = new Error(withoutSecrets(String(message)), { cause: withoutSecrets(value) });
  error.name = name;
  const stack = fieldAt(value, 'stack');
  if (typeof stack === 'string') error.stack = stack;
  return error;
}

/** The request behind a caught value, as far as it tells; absent when it was no request. */
export function httpContextOf(value: unknown): Record<string, unknown> | undefined {
  const code = fieldAt(value, 'code');
  const response = fieldAt(value, 'response');

  if (fieldAt(response, 'status') !== undefined || fieldAt(response, 'config') !== undefined) {
    return withoutAbsent({
      code,
      method: fieldAt(value, 'config', 'method') || fieldAt(response, 'config', 'method'),
      status: fieldAt(response, 'status'),
      url: fieldAt(value, 'config', 'url') || fieldAt(response, 'config', 'url'),
    });
  }

  const method = fieldAt(value, 'config', 'method');
  const status = fieldAt(value, 'status');
  const url = fieldAt(value, 'url') || fieldAt(response, 'url');
  if (method === undefined && status === undefined && url === undefined) return undefined;
  return withoutAbsent({ code, method, status, url });
}

/** Reads down into a value of unknown shape; absent where the path breaks off. */
function fieldAt(value: unknown, ...path: string[]): unknown {
  let reached = value;
  for (const name of path) {
    if (typeof reached !== 'object' || reached === null) return undefined;
    reached = (reached as Record<string, unknown>)[name];
  }
  return reached;
}

function withoutAbsent(record: Record<string, unknown>) {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined));
}
