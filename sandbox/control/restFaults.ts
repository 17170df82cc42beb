import type { MiddlewareHandler } from 'hono';
import { errorBody } from '../rest/errorBody';

/** One way in which answers to a path go wrong. */
export interface RestFault {
  /** Exact, or the beginning of a path when it ends in "*". */
  path: string;
  method?: string;
  /** How many requests it still meets; absent for all. */
  times?: number;
  /** Milliseconds before the answer; "never" leaves the request open. */
  delay?: number | 'never';
  refusal?: { status: number; code: string; context?: Record<string, unknown> };
  /** A body that comes with a good status, once from each address and to the client alone. */
  nonsense?: { body: string; saidAt: Set<string> };
}

/** Marks an answer whose body was replaced. */
export const NONSENSE_HEADER = 'x-sandbox-nonsense';

/** Lets requests fail or wait as the faults say, the first matching one of each kind. */
export function applyFaults(faults: RestFault[]): MiddlewareHandler {
  const take = (path: string, method: string, isWanted: (fault: RestFault) => unknown) => {
    const fault = faults.find(
      (candidate) =>
        isWanted(candidate) &&
        matches(candidate.path, path) &&
        (!candidate.method || candidate.method.toUpperCase() === method),
    );
    if (fault?.times !== undefined) {
      fault.times -= 1;
      if (fault.times <= 0) faults.splice(faults.indexOf(fault), 1);
    }
    return fault;
  };

  return async (c, next) => {
    const { path, method } = c.req;
    if (method === 'OPTIONS') return next();
    const delay = take(path, method, (fault) => fault.delay !== undefined)?.delay;
    if (delay === 'never') await new Promise(() => undefined);
    else if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
    const isFromClient = c.req.header('X-App-Source') !== undefined;
    const isDue = ({ nonsense }: RestFault) =>
      isFromClient && nonsense && !nonsense.saidAt.has(c.req.url);
    const nonsense = take(path, method, isDue)?.nonsense;
    if (nonsense) {
      nonsense.saidAt.add(c.req.url);
      return c.body(nonsense.body, 200, { ...JSON_BODY, [NONSENSE_HEADER]: 'yes' });
    }
    const refusal = take(path, method, (fault) => fault.refusal !== undefined)?.refusal;
    if (!refusal) return next();
    const body = JSON.stringify(errorBody(refusal.code, refusal.context));
    // Some statuses, 204 for one, may not carry a body.
    const isBare = refusal.status === 204 || refusal.status === 304;
    return new Response(isBare ? null : body, {
      status: refusal.status,
      headers: JSON_BODY,
    });
  };
}

const JSON_BODY = { 'Content-Type': 'application/json' };

function matches(pattern: string, path: string): boolean {
  return pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : path === pattern;
}
