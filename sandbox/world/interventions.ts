/*
 * Changes the running world directly: prices, trading statuses, margin modes, balances, identity
 * data and the fate of single orders. Callers turn a symbol or email into a contract or account
 * with the two lookups and hand that object to a setter; the order functions instead take an id
 * and search the accounts through openOrder. State is changed first and published afterwards, so
 * listeners read the new values. A lookup that fails throws a Refusal before anything has changed.
 */
import type { MarginMode, Order, TradingAccount } from './account';
import { priceMoved } from './clock';
import { type Contract, isOption, type TradingStatus } from './contract';
import { rounded } from './decimal';
import { cancelOrder } from './endOrder';
import { fillRestingOrder } from './executeOrder';
import { liquidate } from './liquidation';
import { contractBySymbol, underlyingOf, underlyingPriceFor, volatilityAt } from './market';
import type { ProductEvent } from './news';
import { Refusal } from './refusal';
import { triggerOrder } from './stops';
import type { Profile, User } from './user';
import { DEMO_EMAIL, userForSignIn } from './users';
import { walletOf } from './wallet';
import { publish, type World } from './world';

/** What a tester may do to the exchange from outside, past all rules of the market. */

export function contractNamed(world: World, symbol: string): Contract {
  // Expired contracts stay in the market's list, so one of those can come back here as well.
  const contract = contractBySymbol(world.market, symbol);
  if (!contract) throw new Refusal('product_not_found', undefined, 404);
  return contract;
}

export function accountOf(world: World, email = DEMO_EMAIL): TradingAccount {
  const user = userForSignIn(world, email);
  // An unknown email and a user without an account end in the same refusal.
  const account = user && world.accounts.get(user.id);
  if (!account) throw new Refusal('user_not_found', undefined, 404);
  return account;
}

/** Brings a contract to a price, and with it everything on the same underlying. */
export function setPrice(world: World, contract: Contract, price: number): void {
  const { market } = world;
  const underlying = underlyingOf(market, contract.underlying);
  if (isOption(contract)) {
    // The underlying keeps its price and the option alone is repriced, by solving for the
    // volatility at which it costs this much.
    const volatility = volatilityAt(market, contract, price);
    if (volatility === undefined) throw new Refusal('price_out_of_reach');
    contract.volatility = volatility;
  } else {
    // The basis or carry is taken off to find the underlying's price: BTCUSD at 100000 puts
    // Bitcoin at 99990.5, from which its mark comes out at 100000 again. The negated test below
    // also turns away NaN.
    const target = underlyingPriceFor(market, contract, price);
    if (!(target > 0)) throw new Refusal('price_out_of_reach');
    underlying.price = target;
  }
  underlying.moves += 1;
  priceMoved(world, underlying);
  for (const account of world.accounts.values()) publish(world, { kind: 'money', account });
}

export function setTradingStatus(world: World, contract: Contract, status: TradingStatus): void {
  // Halted and cancel-only share one event, so a listener tells them apart by the status on the
  // contract.
  const events: Record<TradingStatus, ProductEvent> = {
    operational: 'finish_auction',
    disrupted_post_only: 'start_auction',
    disrupted_cancel_only: 'market_disruption',
    halted: 'market_disruption',
  };
  contract.tradingStatus = status;
  publish(world, { kind: 'product', event: events[status], contract });
}

export function setMarginMode(world: World, account: TradingAccount, mode: MarginMode): void {
  // Stored position margins stay as they are; the mode decides whether fundsOf adds them up,
  // counts open profits or asks for the portfolio risk instead.
  account.marginMode = mode;
  for (const position of account.positions.values()) {
    publish(world, { kind: 'position', account, action: 'update', position });
  }
  publish(world, { kind: 'money', account });
}

export function setBalance(
  world: World,
  account: TradingAccount,
  asset: string,
  balance: number,
): void {
  walletOf(account, asset).balance = rounded(balance);
  publish(world, { kind: 'money', account });
}

export interface IdentityChange {
  profile: Partial<Profile>;
  renewalFlow?: User['renewalFlow'];
  /** When the present residency status was noted, from which its deadline counts. */
  residencyNotedAt?: string;
}

/** Sets what checks and dates would bring about, so that a deadline can come near and pass. */
export function setIdentity(world: World, email: string | undefined, change: IdentityChange): void {
  const user = userForSignIn(world, email ?? DEMO_EMAIL);
  if (!user) throw new Refusal('user_not_found', undefined, 404);
  // Must come before the log entry below, which copies the status from the profile and would
  // otherwise record the old one.
  Object.assign(user.profile, change.profile);
  user.renewalFlow = change.renewalFlow ?? user.renewalFlow;
  if (change.residencyNotedAt) {
    const status = user.profile.nri_status;
    user.residencyLogs.push({ created_at: change.residencyNotedAt, status });
  }
}

/** Fills a resting order, whatever the market says. */
export function forceFill(world: World, id: number, size?: number): void {
  const { account, order } = openOrder(world, id, 'open');
  // A size beyond what is left is cut down: 25 asked of an order with 10 unfilled fills 10, and no
  // size fills the rest.
  fillRestingOrder(world, account, order, Math.min(size ?? order.unfilled, order.unfilled));
  publish(world, { kind: 'money', account });
}

export function forceTrigger(world: World, id: number): void {
  const { account, order } = openOrder(world, id, 'pending');
  triggerOrder(world, account, order);
  publish(world, { kind: 'money', account });
}

export function forceCancel(world: World, id: number, reason: string): void {
  // No state is asked for, so a pending stop can be cancelled as well as a resting order.
  const { account, order } = openOrder(world, id);
  cancelOrder(world, account, order, reason);
  publish(world, { kind: 'money', account });
}

export function forceLiquidation(world: World, account: TradingAccount, contract: Contract): void {
  const position = account.positions.get(contract.id);
  if (!position) throw new Refusal('no_open_position');
  // Goes straight to the takeover, without the loss tests and the top-up that liquidateLosers
  // applies.
  liquidate(world, account, position);
  publish(world, { kind: 'money', account });
}

function openOrder(world: World, id: number, state?: Order['state']) {
  // The accounts are searched in turn, since the caller knows just the id; an order found in
  // another state than the one asked for counts as not found.
  for (const account of world.accounts.values()) {
    const order = account.orders.get(id);
    if (order && (!state || order.state === state)) return { account, order };
  }
  throw new Refusal('open_order_not_found', undefined, 404);
}
