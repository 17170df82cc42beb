/*
 * Shows a user's positions and changes their margin, automatic top-up and leverage, and can close
 * them all at once. The handlers read the account from the request context, leave the change to
 * the trading functions and answer with what holds afterwards. The leverage routes address a
 * contract by its id in the path, the margin routes by an id in the body.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { positionRecord } from '../records/accountRecords';
import { productRecord } from '../records/productRecord';
import { leverageOf, type TradingAccount } from '../world/account';
import { opposite } from '../world/contract';
import { decimalText } from '../world/decimal';
import { changeLeverage } from '../world/leverage';
import { orderMargin } from '../world/margins';
import { contractById } from '../world/market';
import { placeOrder, withdrawOrder } from '../world/placeOrder';
import { changeMargin, setAutoTopup } from '../world/positionMargin';
import { Refusal } from '../world/refusal';
import { decimal, flag, readBody, reply, type Topic, type UserEnv } from './topic';

export function positionRoutes({ world, forUser }: Topic) {
  const { market } = world;

  // Used by both leverage routes. The id arrives as text from the path and is turned into a number
  // for the look-up. Spot contracts are found but refused.
  const contractOf = (id: string) => {
    const contract = contractById(market, Number(id));
    if (!contract) throw new Refusal('product_not_found', undefined, 404);
    if (contract.type === 'spot') throw new Refusal('unsupported');
    return contract;
  };

  // Orders go first, so that none of them can fill after its position is closed and open a new
  // one.
  const closeEverything = (account: TradingAccount) => {
    for (const order of [...account.orders.values()]) withdrawOrder(world, account, order);
    // Copied because a closing order that fills may remove its position from the map during the
    // loop.
    for (const { contract, size } of [...account.positions.values()]) {
      // The size is signed, the order's size is not: a position of -3 leads to a buy of 3.
      // Reduce-only keeps the closing order from opening a position the other way.
      placeOrder(world, account, {
        contract,
        side: opposite(size > 0 ? 'buy' : 'sell'),
        size: Math.abs(size),
        isMarket: true,
        reduceOnly: true,
      });
    }
  };

  return new Hono<UserEnv>()
    .get('/v2/positions/margined', forUser, (c) => {
      const account = c.get('account');
      // The product is embedded in each position, so the client needs no second request for it.
      const positions = [...account.positions.values()].map((position) => ({
        ...positionRecord(market, account, position),
        product: productRecord(market, position.contract),
      }));
      return reply(c, positions);
    })
    .post('/v2/positions/close_all', forUser, (c) => {
      closeEverything(c.get('account'));
      return reply(c, {});
    })
    .post('/v2/positions/change_margin', forUser, async (c) => {
      const body = await readBody(
        c,
        z.object({ product_id: z.number().int(), delta_margin: decimal }),
      );
      const account = c.get('account');
      // The position comes back from the change itself, so the record shows the new margin.
      const position = changeMargin(world, account, body.product_id, body.delta_margin);
      return reply(c, positionRecord(market, account, position));
    })
    .put('/v2/positions/auto_topup', forUser, async (c) => {
      const body = await readBody(c, z.object({ product_id: z.number().int(), auto_topup: flag }));
      const account = c.get('account');
      const position = setAutoTopup(world, account, body.product_id, body.auto_topup);
      return reply(c, positionRecord(market, account, position));
    })
    .get('/v2/products/:id/orders/leverage', forUser, (c) => {
      const contract = contractOf(c.req.param('id'));
      const account = c.get('account');
      return reply(c, {
        product_id: contract.id,
        leverage: decimalText(leverageOf(account, contract)),
        order_margin: decimalText(orderMargin(market, account, contract)),
      });
    })
    .post('/v2/products/:id/orders/leverage', forUser, async (c) => {
      // Resolved before the body is read, so an unknown product is refused whatever the body
      // holds.
      const contract = contractOf(c.req.param('id'));
      const { leverage } = await readBody(c, z.object({ leverage: decimal }));
      changeLeverage(world, c.get('account'), contract, leverage);
      // Repeats the leverage that was sent; this line is reached only if changeLeverage did not
      // throw.
      return reply(c, { product_id: contract.id, leverage: decimalText(leverage) });
    });
}
