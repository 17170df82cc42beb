/*
 * Builds and sends what a logged-in socket hears about its account. Subscribing brings a snapshot,
 * and after that announcePrivate turns news into frames. Orders, positions, fills and notices go
 * out as single events to the sockets of the account concerned. Balances and margins are instead
 * computed anew and compared with the text in the socket's lastSent, so only differences are sent.
 * Both ways need the account on the socket, and without one nothing is sent.
 */
import {
  balanceRecord,
  collateralRecord,
  crossMarginRecord,
  orderRecord,
  portfolioRecords,
  positionRecord,
} from '../records/accountRecords';
import type { TradingAccount } from '../world/account';
import { decimalText } from '../world/decimal';
import type { News } from '../world/news';
import type { World } from '../world/world';
import { type FeedSocket, hears, sendIfNew } from './feedSocket';

const PRIVATE_CHANNELS = new Set([
  'positions',
  'orders',
  'margins',
  'user_product',
  'cross_margin',
  'multi_collateral',
  'portfolio_margins',
  'trading_notifications',
  'v2/user_trades',
]);

export const isPrivate = (channel: string) => PRIVATE_CHANNELS.has(channel);

/** The whole state behind a private channel, sent as soon as it is subscribed. */
export function sendSnapshot(world: World, socket: FeedSocket, channel: string): void {
  const { account } = socket;
  if (!account) return;
  const { market } = world;
  if (channel === 'positions') {
    const positions = [...account.positions.values()];
    const result = positions.map((position) => positionRecord(market, account, position));
    socket.send({ type: 'positions', action: 'snapshot', result });
  } else if (channel === 'orders') {
    const result = [...account.orders.values()].map(orderRecord);
    socket.send({ type: 'orders', action: 'snapshot', success: true, result });
  } else {
    // Forgetting what was sent makes sendMoney tell everything again, and cross_margin begin with
    // "snapshot" once more. The prefix is needed because some channels keep several keys, such as
    // "margins" followed by an asset.
    for (const key of socket.lastSent.keys()) {
      if (key.startsWith(channel)) socket.lastSent.delete(key);
    }
    sendMoney(world, socket, account, channel);
  }
}

/** Passes news of an account on to the sockets that are logged in to it. */
export function announcePrivate(world: World, sockets: Iterable<FeedSocket>, news: News): void {
  for (const socket of sockets) {
    const { account } = socket;
    if (!account) continue;
    // Some kinds of news belong to no account, so the field has to be looked for before it is
    // compared.
    const isOwn = 'account' in news && news.account === account;
    // The "second" news reaches every login, since margins can move with prices while the account
    // itself does nothing. The "money" news concerns its own account only. Subscribed channels
    // that carry no money fall through the switch in sendMoney.
    if (news.kind === 'second' || (news.kind === 'money' && isOwn)) {
      for (const channel of socket.channels.keys()) sendMoney(world, socket, account, channel);
    } else if (isOwn && news.kind !== 'money') {
      const { channel, frame } = accountFrame(world, news);
      if (hears(socket, channel)) socket.send(frame);
    }
  }
}

/**
 * News of kind "money" has no frame of its own, as sendMoney works out what changed. Leaving it
 * out here lets the switch in accountFrame return for each remaining kind.
 */
type AccountNews = Exclude<Extract<News, { account: TradingAccount }>, { kind: 'money' }>;

function accountFrame({ market }: World, news: AccountNews): { channel: string; frame: object } {
  switch (news.kind) {
    case 'order': {
      const { action, reason, order } = news;
      // Only at its trigger does an open order say what it had been waiting for.
      const kind = reason === 'stop_trigger' ? { stop_order_type: order.stop?.kind } : {};
      const frame = { type: 'orders', action, reason, ...orderRecord(order), ...kind };
      return { channel: 'orders', frame };
    }
    case 'position': {
      const { action, position, account } = news;
      const record = positionRecord(market, account, position);
      return { channel: 'positions', frame: { type: 'positions', action, ...record } };
    }
    case 'fill': {
      const { order, size, price } = news.fill;
      const trade = {
        i: order.contract.id,
        sy: order.contract.symbol,
        s: order.side,
        S: size,
        p: decimalText(price),
        R: 'normal',
      };
      return { channel: 'v2/user_trades', frame: { type: 'v2/user_trades', ...trade } };
    }
    case 'realized': {
      const { contract, amount } = news;
      return {
        channel: 'trading_notifications',
        frame: { type: 'pnl', product_id: contract.id, realized_pnl: decimalText(amount) },
      };
    }
    case 'topup': {
      const { contract } = news.position;
      return {
        channel: 'trading_notifications',
        frame: { type: 'auto_topup', product_id: contract.id },
      };
    }
  }
}

/** Sends balances and margins that differ from what the socket heard last. */
function sendMoney(
  world: World,
  socket: FeedSocket,
  account: TradingAccount,
  channel: string,
): void {
  const { market } = world;
  switch (channel) {
    case 'margins':
      // One key for each asset, so a change in one wallet does not send the others again.
      for (const asset of account.wallets.keys()) {
        sendIfNew(socket, `margins ${asset}`, {
          type: 'margins',
          ...balanceRecord(market, account, asset),
          robo_trading_equity: decimalText(account.robotEquity),
        });
      }
      break;
    case 'multi_collateral':
      sendIfNew(socket, channel, { type: channel, ...collateralRecord(market, account) });
      break;
    case 'cross_margin': {
      // The action stays out of the compared text, which is why sendIfNew is not used. The first
      // frame says "snapshot" and later ones "update", so with the action included an unchanged
      // record would look new the second time. This line must also run before lastSent is set, or
      // the first frame would already be an "update".
      const action = socket.lastSent.has(channel) ? 'update' : 'snapshot';
      const record = crossMarginRecord(market, account);
      const text = JSON.stringify(record);
      if (socket.lastSent.get(channel) === text) break;
      socket.lastSent.set(channel, text);
      socket.send({ type: channel, action, ...record });
      break;
    }
    case 'portfolio_margins':
      for (const record of portfolioRecords(market, account)) {
        // A record for each index, each compared under a key of its own.
        sendIfNew(socket, `${channel} ${record.index_symbol}`, { type: channel, ...record });
      }
  }
}
