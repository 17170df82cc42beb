/*
 * Runs the form and order schemas, imported through the index of the folder, and compares the
 * issues they raise. The helper issuesOf reduces a parse to pairs of field and message, or to an
 * empty list when the values pass. Rows start from shared base records and change the fields under
 * test, so a new required field in a schema has to be added to its base record too.
 */
import type { z } from 'zod';
import { i18n, tFunc } from '../texts/i18n';
import {
  limitOrderParamsSchema,
  limitOrderSchema,
  linkAccountSchemaValidation,
  loginSchemaValidation,
  marketOrderParamsSchema,
  marketOrderSchema,
  registrationSchemaValidation,
  stopLimitOrderSchema,
  stopMarketOrderSchema,
  takeProfitLimitOrderSchema,
  takeProfitMarketOrderSchema,
  trailStopOrderSchema,
  ZodError,
} from '.';

/** Field name and message of every issue, in order. */
const issuesOf = (schema: z.ZodType, values: unknown) =>
  schema.safeParse(values).error?.issues.map(({ path, message }) => [path[0], message]) ?? [];

// The language belongs to the shared i18n object, so it is set back after each test; otherwise the
// Italian chosen in one test would reach those that follow.
afterEach(() => i18n.changeLanguage('en'));

const INVALID = 'Email address is not valid';
const account = { country: 'India', email: 'a@b.co', password: '123456' };

// The order of the issues is part of the expectation: an empty password at sign-up is both too
// short and missing, and "required" has to come second to be the one a form shows.
it.each([
  [
    'login',
    loginSchemaValidation,
    { email: '', password: '' },
    [
      ['email', INVALID],
      ['email', 'Email required'],
      ['password', 'Password required'],
    ],
  ],
  [
    'login with half an address',
    loginSchemaValidation,
    { email: 'a@b', password: '1' },
    [['email', INVALID]],
  ],
  [
    'sign-up',
    registrationSchemaValidation,
    { ...account, country: '', password: '' },
    [
      ['country', 'Please select your country name'],
      ['password', 'Use a stronger password'],
      ['password', 'Password required'],
    ],
  ],
  [
    'sign-up with a short password',
    registrationSchemaValidation,
    { ...account, password: '12345' },
    [['password', 'Use a stronger password']],
  ],
  ['sign-up without referral code', registrationSchemaValidation, account, []],
  [
    'account linking',
    linkAccountSchemaValidation,
    { password: '' },
    [['password', 'Password required']],
  ],
])('%s', (_name, schema, values, issues) => {
  expect(issuesOf(schema(tFunc), values)).toEqual(issues);
});

// The schema is built before the language changes and checked afterwards, which shows that the
// text is looked up when the rule fails and not when the schema is made.
it('speaks the language of the moment', async () => {
  const schema = linkAccountSchemaValidation(tFunc);
  await i18n.changeLanguage('it');
  expect(issuesOf(schema, { password: '' })).toEqual([['password', 'La password è obbligatoria']]);
});

const order = {
  order_type: 'limit_order',
  product_id: 27,
  reduce_only: 'false',
  side: 'buy',
  size: 1,
};
const limit = { ...order, limit_price: '100.5', post_only: 'false', time_in_force: 'gtc' };
/**
 * Has no stop_price, limit_price or trail_amount, so a row that adds none of them gets the issue
 * for the missing value.
 */
const stop = { ...order, stop_order_type: 'stop_loss_order', stop_trigger_method: 'mark_price' };

// The size "12abc" passes because it is parsed to 12 first, while the price "95,000" is refused as
// it stands.
it.each([
  ['limit', limitOrderSchema, limit, []],
  ['market', marketOrderSchema, order, []],
  ['size as text', marketOrderSchema, { ...order, size: '12abc' }, []],
  ['part of a contract', marketOrderSchema, { ...order, size: 0.5 }, [['size', 'Enter Quantity']]],
  [
    'unset limit price',
    limitOrderSchema,
    { ...limit, limit_price: 'undefined' },
    [['limit_price', 'Enter Limit Price']],
  ],
  [
    'limit price with a comma',
    limitOrderSchema,
    { ...limit, limit_price: '95,000' },
    [['limit_price', 'Enter Limit Price']],
  ],
  [
    'empty form',
    stopLimitOrderSchema,
    { ...stop, size: undefined },
    [
      ['size', 'Enter Quantity'],
      ['limit_price', 'Enter Limit Price'],
      ['stop_price', 'Enter Stop Price'],
    ],
  ],
  [
    'stop market',
    stopMarketOrderSchema,
    { ...stop, stop_price: '' },
    [['stop_price', 'Enter Stop Price']],
  ],
  [
    'take-profit limit',
    takeProfitLimitOrderSchema,
    { ...stop, limit_price: '1' },
    [['stop_price', 'Enter Trig. Price']],
  ],
  ['take-profit market', takeProfitMarketOrderSchema, stop, [['stop_price', 'Enter Trig. Price']]],
  ['trailing stop', trailStopOrderSchema, stop, [['trail_amount', 'Enter Trail Amt.']]],
])('%s order', (_name, schema, values, issues) => {
  // The false says that the order is not for spot, so sizes below 1 fail in these rows.
  expect(issuesOf(schema(tFunc, false), values)).toEqual(issues);
});

it('lets a spot order be smaller than one, but not empty', () => {
  const schema = marketOrderSchema(tFunc, true);
  expect(issuesOf(schema, { ...order, size: 0.25 })).toEqual([]);
  expect(issuesOf(schema, { ...order, size: 0 })).toEqual([['size', 'Enter Quantity']]);
});

// Flags are the texts "true" and "false", so the boolean true fails, and parse throws where
// safeParse would return the error.
it('refuses a flag that is no text, with the error by which callers know a failed check', () => {
  const check = () => marketOrderSchema(tFunc, false).parse({ ...order, reduce_only: true });
  expect(check).toThrow(ZodError);
});

it('drops unknown parameters of a limit order and refuses those of a market order', () => {
  const params = {
    cancelOrdersAccepted: 'false',
    productId: 27,
    reduceOnly: false,
    side: 'sell',
    size: 0,
    timeInForce: 'gtc',
  };
  const limitParams = { ...params, size: 2, limitPrice: '1', orderType: 'limit_order' };
  // The extra key is gone from the result, which therefore equals the parameters without it.
  expect(limitOrderParamsSchema.parse({ ...limitParams, extra: 1 })).toEqual(limitParams);
  // An unknown key is an issue of the whole object, with an empty path, so its field is undefined
  // here and the message names the key.
  expect(issuesOf(marketOrderParamsSchema, { ...params, orderType: 'market_order' })).toEqual([
    ['size', 'Quantity cannot be empty'],
    [undefined, expect.stringContaining('timeInForce')],
  ]);
});
