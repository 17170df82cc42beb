import type { TradingAccount } from './account';
import { type Contract, isOption, type Side } from './contract';
import { notional } from './contractValue';
import { rounded } from './decimal';
import { type Market, underlyingOf } from './market';
import { HOUR_MS } from './times';

/** Bought calls and puts cost no fee this close to their expiry, up to a total. */
export const FEE_OFFER = { type: 'zero_fee_options_buying', mostWaived: 100, hours: 12 };

interface Deal {
  contract: Contract;
  side: Side;
  size: number;
  price: number;
  role: 'taker' | 'maker';
}

/** The fee of a deal in the settling asset, and how much of it the offer waives. */
export function feeOf(market: Market, account: TradingAccount, deal: Deal) {
  const { contract, size, price, role } = deal;
  const rate = role === 'taker' ? contract.takerRate : contract.makerRate;
  // Options pay on the value of the underlying, not on their premium.
  const base = isOption(contract) ? underlyingOf(market, contract.underlying).price : price;
  const full = notional(contract, size, base) * rate;
  const fee = rounded(full > 0 ? full * (1 - account.discount) : full);
  const waived = isOffered(market, deal)
    ? rounded(Math.min(fee, Math.max(FEE_OFFER.mostWaived - account.waivedFees, 0)))
    : 0;
  return { fee: rounded(fee - waived), waived };
}

function isOffered(market: Market, { contract, side }: Deal): boolean {
  const isCallOrPut = contract.type === 'call_options' || contract.type === 'put_options';
  const left = (contract.settlesAt ?? Number.POSITIVE_INFINITY) - market.now;
  return isCallOrPut && side === 'buy' && left <= FEE_OFFER.hours * HOUR_MS;
}
