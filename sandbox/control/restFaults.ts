import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context, MiddlewareHandler } from 'hono';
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
  /** A page with this status, as a gateway before the exchange answers. Nothing is done. */
  gatewayStatus?: number;
  /** The request is done, but its answer is late by milliseconds, cut off, or a server's fault. */
  loss?: number | 'cut off' | 'server fault';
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
    const gateway = take(path, method, (fault) => fault.gatewayStatus !== undefined);
    if (gateway) {
      return new Response('<html><h1>Please slow down</h1></html>', {
        status: gateway.gatewayStatus,
        headers: { 'Content-Type': 'text/html' },
      });
    }
    const refusal = take(path, method, (fault) => fault.refusal !== undefined)?.refusal;
    if (!refusal) {
      const loss = take(path, method, (fault) => fault.loss !== undefined)?.loss;
      await next();
      return loss === undefined ? undefined : loseAnswer(c, loss);
    }
    const body = JSON.stringify(errorBody(refusal.code, refusal.context));
    // Some statuses, 204 for one, may not carry a body.
    const isBare = refusal.status === 204 || refusal.status === 304;
    return new Response(isBare ? null : body, {
      status: refusal.status,
      headers: JSON_BODY,
    });
  };
}

async function loseAnswer(c: Context, loss: NonNullable<RestFault['loss']>) {
  if (loss === 'cut off') {
    const { outgoing } = c.env as HttpBindings;
    // After its first letter: browsers that have heard nothing send a request again by themselves.
    outgoing.writeHead(200, JSON_BODY).write('{', () => outgoing.destroy());
    c.res = RESPONSE_ALREADY_SENT;
  } else if (loss === 'server fault') {
    const body = JSON.stringify(errorBody('internal_server_error'));
    c.res = new Response(body, { status: 500, headers: c.res.headers });
  } else {
    await new Promise((resolve) => setTimeout(resolve, loss));
  }
}

const JSON_BODY = { 'Content-Type': 'application/json' };

function matches(pattern: string, path: string): boolean {
  return pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : path === pattern;
}
