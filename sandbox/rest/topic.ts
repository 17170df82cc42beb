/*
 * Holds what the route groups share: the two gates that look at the Authorization header, the
 * reply envelope, body checking and paging. A gate runs before its handler and either throws a
 * Refusal or calls next. Handlers behind forUser can read user, account and session from the
 * context; forAnybody sets none of them.
 */
import type { Context, MiddlewareHandler } from 'hono';
import { z } from 'zod';
import type { TradingAccount } from '../world/account';
import { Refusal } from '../world/refusal';
import type { Session } from '../world/session';
import { sessionOf } from '../world/sessions';
import type { User } from '../world/user';
import { userById } from '../world/users';
import type { World } from '../world/world';

/** What a request knows about its sender once it is let in. */
export type UserEnv = {
  /**
   * These are filled by forUser alone, so a route that reads them must name that gate first.
   */
  Variables: { user: User; account: TradingAccount; session: Session };
};

export interface Topic {
  world: World;
  /** Lets only logged-in users in. */
  forUser: MiddlewareHandler<UserEnv>;
  /** Lets everybody in, but not with a dead token. */
  forAnybody: MiddlewareHandler;
}

export function restTopic(world: World): Topic {
  return {
    world,
    forUser: async (c, next) => {
      const session = sessionOf(world, c.req.header('Authorization'));
      const user = session && userById(world, session.userId);
      const account = session && world.accounts.get(session.userId);
      // A session is not enough: its user and its account must exist too. Past this line all three
      // are known to be defined, and they must be set before next, because the handler runs inside
      // it.
      if (!session || !user || !account) throw unauthorized();
      c.set('session', session);
      c.set('user', user);
      c.set('account', account);
      await next();
    },
    forAnybody: async (c, next) => {
      const token = c.req.header('Authorization');
      // A request without a token passes, but one whose token leads to no session is refused and
      // not treated as a visitor.
      if (token && !sessionOf(world, token)) throw unauthorized();
      await next();
    },
  };
}

export function reply(c: Context, result: unknown, meta?: object) {
  // Without meta the member is undefined, and JSON leaves it out.
  return c.json({ success: true, result, meta });
}

/** Reads and checks a JSON body. Members that the schema does not name are left out. */
export async function readBody<Schema extends z.ZodType>(
  c: Context,
  schema: Schema,
): Promise<z.output<Schema>> {
  // A body that is not JSON becomes undefined, so a schema that needs an object reports it as
  // bad_schema like any other wrong body.
  const parsed = schema.safeParse(await c.req.json().catch(() => undefined));
  if (parsed.success) return parsed.data;
  throw new Refusal('bad_schema', {
    schema_errors: parsed.error.issues.map(({ message, path }) => ({
      message,
      param: path.join('.'),
    })),
  });
}

/** Numbers and flags travel as such or as text. */
export const decimal = z.union([z.number(), z.string().trim().min(1)]).pipe(z.coerce.number());
/**
 * The texts are compared by hand because plain conversion would make the text false a true value.
 * Other texts, such as yes, are refused.
 */
export const flag = z
  .union([z.boolean(), z.literal('true'), z.literal('false')])
  .transform((value) => value === true || value === 'true');

export function page<Item>(c: Context, items: readonly Item[]) {
  const size = pageNumber(c.req.query('page_size'), 10);
  // Pages count from 1: page 3 at size 10 starts at index 20. A page past the end has no items but
  // still reports the full total.
  const start = (pageNumber(c.req.query('page_num'), 1) - 1) * size;
  return { items: items.slice(start, start + size), meta: { total_count: items.length } };
}

/**
 * Absent, empty, zero, negative, fractional and non-numeric text all give the usual number instead
 * of an error.
 */
function pageNumber(text: string | undefined, usual: number): number {
  const number = Number(text ?? usual);
  return Number.isInteger(number) && number > 0 ? number : usual;
}

function unauthorized(): Refusal {
  return new Refusal('unauthorized', undefined, 401);
}
