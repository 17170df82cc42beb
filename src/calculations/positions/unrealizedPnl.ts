/*
 * Values open positions at the price they would close at now and adds the results up. One total
 * sums the profit over entry of the whole list; the other sums the cash that closing would bring
 * to a single settling asset. Both go position by position through helpers that take the server's
 * figures unless live prices are flagged as available, and work from the looked-up prices
 * otherwise. Interest rate swaps add 0 to the live totals; their own formula stands apart because
 * it also needs the spot price and the opening time.
 */
import { memoize } from 'es-toolkit/function/memoize';
import { isNil } from '@/config/values/valueTests';
import { roundByTickOrContractSize } from '../format/precision';
import { type Numeric, numberOf } from '../numeric';
import { isPortfolioMarginMode } from '../orders/marginModes';
import {
  isAnyOption,
  isIrs,
  isNotionalVanilla,
  isOptions,
  isSpreads,
} from '../products/instruments';
import { getIrsPayoff, getIrsPremium, getPayOff, getPremium } from '../products/payoff';
import type { ContractTerms, MarkPrice, PositionWithProduct } from '../records';

/**
 * May return nothing for a product without a price, so callers must read the result with optional
 * chaining.
 */
export type MarkPriceLookup = (productId: number) => MarkPrice | null | undefined;
export type AssetSymbolLookup = (assetId: number) => string | null | undefined;

interface PositionAndPrices {
  position: PositionWithProduct;
  getMarkPriceObjectFromSocketByProductId: MarkPriceLookup;
}

interface Valuation extends PositionAndPrices {
  /** Whether the live prices can be trusted; the server's values stand in otherwise. */
  isMarkPriceAvailable?: boolean;
}

const DEFAULT_TICK_SIZE = 0.1;

/** The price at which a position would close now: against the book for options, else at the mark price. */
export function openPositionExitPrice({
  position,
  getMarkPriceObjectFromSocketByProductId,
}: PositionAndPrices): Numeric {
  const prices = getMarkPriceObjectFromSocketByProductId(position.product_id);
  if (isOptions(position.product?.contract_type)) {
    // A short is bought back at the ask and a long is sold at the bid. Turbo options are not
    // covered by `isOptions`, so they are priced at the mark below.
    return numberOf(numberOf(position.size) < 0 ? prices?.best_ask : prices?.best_bid);
  }
  // `||` rather than `??`, so that a tick size of 0 falls back to the default too.
  const tickSize = numberOf(position.product?.tick_size) || DEFAULT_TICK_SIZE;
  return roundByTickOrContractSize(numberOf(prices?.mark_price), tickSize);
}

/** What closing at `exitPrice` earns on top of the entry; `size` is signed, in whole contracts. */
export function getUnrealizedPnl({
  notionalType,
  contractValue,
  entryPrice,
  exitPrice,
  size,
  contractType,
}: ContractTerms & {
  entryPrice?: Numeric | null;
  exitPrice?: Numeric | null;
  size?: Numeric | null;
}): number {
  // `size` keeps its sign through the formulas below, which is what turns a price rise into a loss
  // for a short.
  const contract = { contractValue: numberOf(contractValue), size: wholeContracts(size) };
  const entry = numberOf(entryPrice);
  const exit = numberOf(exitPrice);
  if (isAnyOption(contractType) || isNotionalVanilla(notionalType) || isSpreads(contractType)) {
    // Payoff and premium have opposite signs, so the sum is the price difference: 3 contracts of
    // 0.001 from 100 to 110 give 0.33 - 0.3 = 0.03.
    return (
      getPayOff({ ...contract, markPrice: exit }) + getPremium({ ...contract, entryPrice: entry })
    );
  }
  // The inverse formula divides by both prices, so a missing one must end here. Otherwise 100
  // contracts of 1 from 50 to 100 earn 100 × (0.02 - 0.01) = 1, in the settling asset.
  if (exit === 0 || entry === 0) return 0;
  return contract.contractValue * contract.size * (1 / entry - 1 / exit);
}

/**
 * Truncates towards zero, so -2.9 becomes -2 where flooring would enlarge the short to -3.
 */
const wholeContracts = (size?: Numeric | null) => Math.trunc(numberOf(size));

export function getIrsUnrealizedPnl({
  spotPrice,
  markPrice,
  position,
  entryPrice,
  createdAt,
}: {
  spotPrice?: Numeric | null;
  markPrice?: Numeric | null;
  position: PositionWithProduct;
  entryPrice?: Numeric | null;
  /** When the position was opened. */
  createdAt?: string;
}): number {
  const swap = {
    contractValue: position.product?.contract_value,
    settlementTime: position.product?.settlement_time,
    size: wholeContracts(position.size),
    spotPrice: numberOf(spotPrice),
  };
  // The mark rate runs from now to settlement, the entry rate from `createdAt`. With contracts
  // worth 1000, a spot price of 1, a year from opening to settlement and half of it left, a mark
  // of 10 and an entry of 8 give 50 - 80 = -30.
  return (
    getIrsPayoff({ ...swap, markPrice: numberOf(markPrice) }) +
    getIrsPremium({ ...swap, entryPrice: numberOf(entryPrice), createdAt })
  );
}

/** The unrealised PnL of all positions; absent when there is no list. */
export function getTotalUnrealizedPnl({
  positions,
  getMarkPriceObjectFromSocketByProductId,
  isMarkPriceAvailable,
}: {
  positions?: readonly PositionWithProduct[] | null;
  getMarkPriceObjectFromSocketByProductId: MarkPriceLookup;
  isMarkPriceAvailable?: boolean;
}): { totalUpnl: number | undefined } {
  // The cache lives for one call: positions in the same product share one price, and the next call
  // reads fresh ones. Moving it out of the function would freeze the prices.
  const markPriceOf = memoize(getMarkPriceObjectFromSocketByProductId);
  const totalUpnl = positions?.reduce(
    (sum, position) =>
      sum +
      calculateUnrealizedPnl({
        position,
        getMarkPriceObjectFromSocketByProductId: markPriceOf,
        isMarkPriceAvailable,
      }),
    0,
  );
  return { totalUpnl };
}

function calculateUnrealizedPnl(valuation: Valuation): number {
  const { position, isMarkPriceAvailable } = valuation;
  // An omitted flag counts as unavailable, so the server's value is the default.
  if (!isMarkPriceAvailable) return numberOf(position.unrealized_pnl);
  return isIrs(position.product?.contract_type) ? 0 : livePnl(valuation);
}

const livePnl = ({ position, ...prices }: PositionAndPrices) =>
  getUnrealizedPnl({
    contractType: position.product?.contract_type,
    notionalType: position.product?.notional_type,
    contractValue: position.product?.contract_value,
    entryPrice: position.entry_price,
    exitPrice: openPositionExitPrice({ position, ...prices }),
    size: position.size,
  });

/**
 * What closing a position now adds to the wallet balance. An option brings its whole price, because
 * the premium has left or entered the balance already; everything else brings its unrealised PnL.
 */
export function calculateUnrealizedCashflow(valuation: Valuation): number {
  const { position, isMarkPriceAvailable } = valuation;
  const contractType = position.product?.contract_type;
  if (!isMarkPriceAvailable) {
    const pnl = numberOf(position.unrealized_pnl);
    // Taking the premium back out leaves the whole price: with a PnL of 10 and a realized cash
    // flow of -30 for the premium paid, closing brings 10 + 30 = 40.
    return isOptions(contractType) ? pnl - numberOf(position.realized_cashflow) : pnl;
  }
  if (isIrs(contractType)) return 0;
  if (!isAnyOption(contractType)) return livePnl(valuation);
  // No premium is added here, unlike in `getUnrealizedPnl`. A short comes out negative, as buying
  // it back costs money: -2 contracts of 0.001 at 500 give -1.
  return getPayOff({
    contractValue: numberOf(position.product?.contract_value),
    size: wholeContracts(position.size),
    markPrice: numberOf(openPositionExitPrice(valuation)),
  });
}

/** The cash flow that one asset's balance would gain; portfolio positions are margined elsewhere. */
export function getBalanceUnrealizedPnl({
  getMarkPriceObjectFromSocketByProductId,
  balanceAssetSymbol,
  getAssetSymbolById,
  openPositions,
  isMarkPriceAvailable,
}: {
  getMarkPriceObjectFromSocketByProductId: MarkPriceLookup;
  balanceAssetSymbol?: string | null;
  getAssetSymbolById: AssetSymbolLookup;
  openPositions?: readonly PositionWithProduct[] | null;
  isMarkPriceAvailable?: boolean;
}): number | undefined {
  const markPriceOf = memoize(getMarkPriceObjectFromSocketByProductId);
  const assetSymbolOf = memoize(getAssetSymbolById);
  // An empty list, or one without a match, gives 0; only a missing list gives undefined.
  return openPositions
    ?.filter((position) => isEligiblePosition(position, balanceAssetSymbol, assetSymbolOf))
    .reduce(
      (sum, position) =>
        sum +
        calculateUnrealizedCashflow({
          position,
          getMarkPriceObjectFromSocketByProductId: markPriceOf,
          isMarkPriceAvailable,
        }),
      0,
    );
}

function isEligiblePosition(
  { product, margin_mode }: PositionWithProduct,
  assetSymbol: string | null | undefined,
  getAssetSymbolById: AssetSymbolLookup,
): boolean {
  const settlingAssetId = product?.settling_asset_id;
  // The id is checked first, because a position without a product could otherwise match a balance
  // whose symbol is undefined too.
  return (
    !isNil(settlingAssetId) &&
    getAssetSymbolById(settlingAssetId) === assetSymbol &&
    !isPortfolioMarginMode(margin_mode)
  );
}
