/*
 * Builds the named operations that steer the simulated exchange, each a zod schema paired with the
 * function that runs on the parsed input. Faults of requests are pushed onto a shared list and
 * faults of the feed are merged into a shared object; the other operations mostly change the world
 * through its own functions. `controlFunctions` turns the same operations into plain functions
 * that parse their argument before they run.
 */
import { z } from 'zod';
import type { Feed } from '../feed/feed';
import { noFeedFaults } from '../feed/feedFaults';
import { advance, setSpeed } from '../world/clock';
import { expireContract } from '../world/expireContract';
import {
  accountOf,
  contractNamed,
  forceCancel,
  forceFill,
  forceLiquidation,
  forceTrigger,
  setBalance,
  setIdentity,
  setMarginMode,
  setPrice,
  setTradingStatus,
} from '../world/interventions';
import {
  announceMaintenance,
  cancelMaintenance,
  changeStatus,
  finishMaintenance,
  startMaintenance,
} from '../world/serviceStatusChanges';
import type { World } from '../world/world';
import type { RealTime } from './realTime';
import type { RestFault } from './restFaults';

const MINUTE_MS = 60_000;
/**
 * The upper limit that `setSpeed` accepts; 0 is allowed as well.
 */
const MOST_MOVES_PER_SECOND = 300;

/**
 * A fraction from 0 to 1, both ends included.
 */
const share = z.number().min(0).max(1);
const nothing = z.object({});
const email = z.string().optional();
/**
 * Spread into the schema of each request fault, to say which requests it concerns. A `times` of 0
 * is refused; one left out stays undefined.
 */
const requests = {
  path: z.string(),
  method: z.string().optional(),
  times: z.number().int().positive().optional(),
};

/**
 * JSON has no undefined, so null stands for it. `{ is_kyc_done: null }` gives the key with the
 * value undefined, while a flag that is left out gives no key at all, and so the two can be told
 * apart.
 */
const absentFlag = z
  .boolean()
  .nullable()
  .transform((value) => value ?? undefined);
/**
 * Only the three flags accept null. The expiry date has to be an ISO date and time in UTC, ending
 * in "Z".
 */
const identityFields = {
  is_kyc_done: absentFlag,
  is_kyc_provisioned: absentFlag,
  is_kyc_refresh_required: absentFlag,
  kyc_expiry_date: z.iso.datetime(),
  proof_of_identity_status: z.string(),
  proof_of_address_status: z.string(),
  nri_status: z.string(),
};

/**
 * The operations change these objects in place, so they must be the very ones that the rest of the
 * exchange reads; a copy would not show the changes.
 */
interface Parts {
  world: World;
  feed: Feed;
  restFaults: RestFault[];
  realTime: RealTime;
}

/**
 * Returns its arguments unchanged and exists for the types: it ties the input of `run` to the
 * output of the schema. It does not parse, so whoever calls `run` has to do that first.
 */
function operation<Schema extends z.ZodType, Result>(
  schema: Schema,
  run: (input: z.output<Schema>) => Result,
) {
  return { schema, run };
}

/** Everything a test or a journey can do to the exchange, with the form of its input. */
export function controlOperations({ world, feed, restFaults, realTime }: Parts) {
  // Each key is also the public name of its operation, both as a function and in the control
  // address.
  return {
    // Requests
    refuse: operation(
      z.object({
        ...requests,
        code: z.string().default('internal_server_error'),
        status: z.number().int().min(200).max(599).default(400),
        context: z.record(z.string(), z.unknown()).optional(),
      }),
      ({ code, status, context, ...fault }) => {
        // `fault` holds what remains: path, method and times. For example, `{ path: '/a', code:
        // 'x' }` is stored as the path '/a' with a refusal of code 'x', status 400 and no context.
        restFaults.push({ ...fault, refusal: { code, status, context } });
      },
    ),
    delay: operation(
      z.object({ ...requests, delay: z.union([z.number().positive(), z.literal('never')]) }),
      (fault) => {
        restFaults.push(fault);
      },
    ),
    /** Turns requests away in a gateway's words: a page, no code of the exchange. */
    turnAway: operation(
      z.object({ ...requests, status: z.number().int().min(400).max(599).default(429) }),
      ({ status, ...fault }) => {
        restFaults.push({ ...fault, gatewayStatus: status });
      },
    ),
    /** Does what is asked, and loses the answer: late by milliseconds, cut off, or a server's fault. */
    loseAnswer: operation(
      z.object({
        ...requests,
        loss: z.union([z.number().positive(), z.enum(['cut off', 'server fault'])]),
      }),
      (fault) => {
        restFaults.push(fault);
      },
    ),
    /** Each address answers the client once with a good status and this body. */
    talkNonsense: operation(z.object({ ...requests, body: z.string() }), ({ body, ...fault }) => {
      // Each fault starts with an empty set of its own, so nothing noted under an earlier fault
      // carries over to this one.
      restFaults.push({ ...fault, nonsense: { body, saidAt: new Set() } });
    }),

    // Feed
    disturbFeed: operation(
      z
        .object({
          isClosed: z.boolean(),
          isSilent: z.boolean(),
          tokenAnswer: z.enum(['honest', 'refuse', 'none']),
          lost: share,
          repeated: share,
          reordered: share,
        })
        .partial(),
      (faults) => {
        // Merges, so faults that are not named keep their value: `{ lost: 0.5 }` followed by `{
        // isSilent: true }` leaves both in force.
        Object.assign(feed.faults, faults);
      },
    ),
    dropSockets: operation(nothing, () => feed.drop()),
    /** Sends any text to every client, or a frame as JSON. */
    sendFrame: operation(
      z.union([z.object({ text: z.string() }), z.object({ frame: z.looseObject({}) })]),
      (input) => {
        // The text goes out as it stands and need not be JSON. With both fields given the text
        // wins, because the union tries that form first and drops the frame.
        const text = 'text' in input ? input.text : JSON.stringify(input.frame);
        for (const { socket } of feed.sockets) socket.send(text);
      },
    ),
    /** Ends all misbehaviour of requests and feed. */
    behave: operation(nothing, () => {
      // Emptied in place, since others hold the same array; a new one would leave them with the
      // old faults.
      restFaults.length = 0;
      Object.assign(feed.faults, noFeedFaults());
    }),

    // Time and prices
    stopClock: operation(nothing, () => realTime.stop()),
    startClock: operation(nothing, () => realTime.start()),
    advance: operation(z.object({ ms: z.number().positive() }), ({ ms }) => advance(world, ms)),
    setSpeed: operation(
      z.object({ movesPerSecond: z.number().min(0).max(MOST_MOVES_PER_SECOND) }),
      ({ movesPerSecond }) => setSpeed(world, movesPerSecond),
    ),
    setPrice: operation(
      z.object({ symbol: z.string(), price: z.number().positive() }),
      ({ symbol, price }) => setPrice(world, contractNamed(world, symbol), price),
    ),

    // Products
    expireProduct: operation(z.object({ symbol: z.string() }), ({ symbol }) =>
      expireContract(world, contractNamed(world, symbol)),
    ),
    setTradingStatus: operation(
      z.object({
        symbol: z.string(),
        status: z.enum(['operational', 'disrupted_post_only', 'disrupted_cancel_only', 'halted']),
      }),
      ({ symbol, status }) => setTradingStatus(world, contractNamed(world, symbol), status),
    ),

    // Accounts; without an address the demo user's
    expireToken: operation(z.object({ email }), (input) => {
      const { id } = accountOf(world, input.email);
      // Ends all sessions of this user and leaves those of others alone. The expiry is set to the
      // time of the simulated market, not of the machine, so it also fits a stopped or advanced
      // clock.
      for (const session of world.sessions.values()) {
        if (session.userId === id) session.expiresAt = world.market.now;
      }
    }),
    setMarginMode: operation(
      z.object({ email, mode: z.enum(['isolated', 'cross', 'portfolio']) }),
      (input) => setMarginMode(world, accountOf(world, input.email), input.mode),
    ),
    setBalance: operation(
      z.object({ email, asset: z.string().default('USD'), balance: z.number() }),
      (input) => setBalance(world, accountOf(world, input.email), input.asset, input.balance),
    ),
    /** Fields of the profile; null takes one away. */
    setIdentity: operation(
      z.object({
        email,
        profile: z.object(identityFields).partial().default({}),
        renewalFlow: z.enum(['face_auth', 'full_kyc']).optional(),
        residencyNotedAt: z.iso.datetime().optional(),
      }),
      ({ email: address, ...change }) => setIdentity(world, address, change),
    ),
    liquidate: operation(z.object({ email, symbol: z.string() }), (input) =>
      forceLiquidation(world, accountOf(world, input.email), contractNamed(world, input.symbol)),
    ),
    fillOrder: operation(
      z.object({ id: z.number(), size: z.number().positive().optional() }),
      ({ id, size }) => forceFill(world, id, size),
    ),
    triggerOrder: operation(z.object({ id: z.number() }), ({ id }) => forceTrigger(world, id)),
    cancelOrder: operation(
      z.object({ id: z.number(), reason: z.string().default('cancelled_by_user') }),
      ({ id, reason }) => forceCancel(world, id, reason),
    ),

    // The exchange as a whole
    announceMaintenance: operation(
      z.object({
        startsInMs: z
          .number()
          .positive()
          .default(60 * MINUTE_MS),
        lastsMs: z
          .number()
          .positive()
          .default(30 * MINUTE_MS),
      }),
      (window) => announceMaintenance(world, window),
    ),
    startMaintenance: operation(
      z.object({
        lastsMs: z
          .number()
          .positive()
          .default(30 * MINUTE_MS),
      }),
      ({ lastsMs }) => startMaintenance(world, lastsMs),
    ),
    finishMaintenance: operation(nothing, () => finishMaintenance(world)),
    cancelMaintenance: operation(nothing, () => cancelMaintenance(world)),
    /** Switches parts of the client: `{ "ENABLE_NATIVE_MARKETS_SCREEN": "false" }`. */
    setRemoteConfig: operation(z.record(z.string(), z.string()), (values) => {
      // Replaces the whole set and does not merge: after `{ A: '1' }` and then `{ B: '2' }` only B
      // is left, and an empty object clears everything.
      world.remoteConfig = values;
    }),
    setStatus: operation(
      z.object({ status: z.enum(['live', 'maintenance', 'degraded_mode']) }),
      ({ status }) => changeStatus(world, status),
    ),
  };
}

/**
 * Derived from the builder, so a new operation appears in `Control` without a second declaration.
 */
export type ControlOperations = ReturnType<typeof controlOperations>;

/**
 * The argument may be left out when an empty object would satisfy the input. `startMaintenance()`
 * compiles because its only field has a default, while `cancelOrder()` does not, because `id` is
 * required.
 */
type Arguments<Input> = Record<never, never> extends Input ? [input?: Input] : [input: Input];

/** The operations as functions. They do exactly what a request to the control address does. */
export type Control = {
  /**
   * Uses the schema's input type, not its output, so that fields with a default stay optional for
   * the caller. Results of the operations are not offered.
   */
  [Name in keyof ControlOperations]: (
    ...input: Arguments<z.input<ControlOperations[Name]['schema']>>
  ) => void;
};

/**
 * Parsing comes before `run`, so defaults are filled in and a bad input throws before anything has
 * changed. A missing argument counts as `{}`: `startMaintenance()` runs with `lastsMs` 30 * 60_000
 * = 1_800_000.
 */
export function controlFunctions(operations: ControlOperations): Control {
  const functions = Object.entries(operations).map(([name, { schema, run }]) => [
    name,
    // Each function gets the input of its own schema, which the compiler can't follow here.
    (input: unknown = {}) => run(schema.parse(input) as never),
  ]);
  return Object.fromEntries(functions);
}
