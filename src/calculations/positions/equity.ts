import { numberCommaSeparator } from '../format/numberFormat';
import { cropAfterDecimals, fixedText } from '../format/precision';
import { type Numeric, numberOf } from '../numeric';
import { isPortfolioMarginMode } from '../orders/marginModes';
import { spotSymbolCreator } from '../products/productSymbols';
import type { BalanceWithAsset, PositionWithProduct } from '../records';
import {
  type AssetSymbolLookup,
  getBalanceUnrealizedPnl,
  type MarkPriceLookup,
} from './unrealizedPnl';

export type SpotPriceLookup = (spotSymbol: string) => Numeric | null | undefined;

/** An asset held for spot trading, valued in INR. */
export interface SpotHolding {
  assetId?: number | null;
  assetSymbol?: string;
  balance?: Numeric | null;
  /** The symbol of the asset's spot index against INR. */
  index?: string;
}

interface AccountState {
  openPositions?: readonly PositionWithProduct[] | null;
  getAssetSymbolById: AssetSymbolLookup;
  getMarkPriceObjectFromSocketByProductId: MarkPriceLookup;
  activeMarginMode?: string | null;
  /** The server's unrealised PnL of the positions under portfolio margin. */
  portfolioPositionsUpl?: Numeric | null;
  /** The asset whose balance carries that PnL. */
  portfolioEnabledAssetId?: number | null;
}

const UNIT_PRICED = ['USDT', 'USD'];

/** The price of one unit of an asset in the settling currency; 0 while it is unknown. */
export const getUSDTSpot = ({
  getSpotPriceFromSocketBySymbol,
  assetSymbol,
  vanillaSettlingAsset = 'USDT',
}: {
  getSpotPriceFromSocketBySymbol: SpotPriceLookup;
  assetSymbol: string;
  vanillaSettlingAsset?: string;
}): number =>
  UNIT_PRICED.includes(assetSymbol)
    ? 1
    : numberOf(
        getSpotPriceFromSocketBySymbol(spotSymbolCreator(assetSymbol, vanillaSettlingAsset)),
      );

/** A balance with the unrealised result of the positions that it carries, in its own asset. */
export function getBalanceEquity({
  balance,
  portfolioPositionsUpl,
  portfolioEnabledAssetId,
  activeMarginMode,
  isMarkPriceAvailable = false,
  ...positions
}: AccountState & {
  balance?: BalanceWithAsset | null;
  isMarkPriceAvailable?: boolean;
}): number {
  const base = numberOf(balance?.balance);
  if (isMarkPriceAvailable && isPortfolioMarginMode(activeMarginMode)) {
    const carriesPortfolio = balance?.asset?.id === portfolioEnabledAssetId;
    return carriesPortfolio ? base + numberOf(portfolioPositionsUpl) : base;
  }
  const unrealized = getBalanceUnrealizedPnl({
    ...positions,
    balanceAssetSymbol: balance?.asset_symbol,
    isMarkPriceAvailable,
  });
  return base + numberOf(unrealized);
}

/** The account's equity in USD, split into spot holdings and the balances that carry positions. */
export const getTotalTradingEquity = ({
  balanceArray,
  spotPriceMap,
  spotProductsWithBalances,
  assetToFiatValue,
  ...account
}: AccountState & {
  balanceArray?: readonly BalanceWithAsset[] | null;
  isMarkPriceAvailable?: boolean;
  spotPriceMap?: Readonly<Record<string, Numeric | null | undefined>> | null;
  spotProductsWithBalances?: readonly SpotHolding[] | null;
  /** INR for one USD. */
  assetToFiatValue?: Numeric | null;
}): { totalSpotWalletBalance: number; totalTradingEquity: number } => ({
  totalSpotWalletBalance:
    spotWalletInRupees(spotProductsWithBalances ?? [], spotPriceMap ?? {}) /
    (numberOf(assetToFiatValue) || 1),
  totalTradingEquity: (balanceArray ?? []).reduce(
    (sum, balance) => sum + numberOf(getBalanceEquity({ ...account, balance })),
    0,
  ),
});

/** Products can share an asset, whose balance counts once. Without a price it does not count. */
function spotWalletInRupees(
  holdings: readonly SpotHolding[],
  prices: Readonly<Record<string, Numeric | null | undefined>>,
): number {
  const counted = new Set<number>();
  let total = 0;
  for (const { assetId, assetSymbol, balance, index } of holdings) {
    if (assetId === undefined || assetId === null || counted.has(assetId)) continue;
    counted.add(assetId);
    const price = assetSymbol === 'INR' ? 1 : numberOf(prices[index ?? '']);
    total += numberOf(balance) * price;
  }
  return total;
}

/** One balance's equity as text, in its own asset or in the settling currency. */
export function getWalletBalanceItemEquity({
  coinDetail,
  getSpotPriceFromSocketBySymbol,
  returnUSDT,
  vanillaSettlingAsset,
  ...account
}: AccountState & {
  coinDetail: BalanceWithAsset;
  getSpotPriceFromSocketBySymbol: SpotPriceLookup;
  returnUSDT?: boolean;
  vanillaSettlingAsset?: string;
}): string {
  const equity = getBalanceEquity({ ...account, balance: coinDetail });
  const { asset } = coinDetail;
  if (!returnUSDT) {
    return numberCommaSeparator(cropAfterDecimals(equity, asset?.minimum_precision ?? 2));
  }
  const price = getUSDTSpot({
    getSpotPriceFromSocketBySymbol,
    assetSymbol: asset?.symbol ?? '',
    vanillaSettlingAsset,
  });
  return numberCommaSeparator(cropAfterDecimals(equity * price));
}

/** `rate` is the INR price of one USD, here and below. */
export const convertFromUSDtoINR = (
  amount: Numeric | null | undefined,
  rate: Numeric | null | undefined,
): number => numberOf(amount) * numberOf(rate);

export function convertFromINRtoUSD(
  amount: Numeric | null | undefined,
  rate: Numeric | null | undefined,
): string {
  const perDollar = numberOf(rate);
  return fixedText(perDollar === 0 ? 0 : numberOf(amount) / perDollar, 2);
}

/** How much of the account's equity the margin takes, in percent; null when there is no equity. */
export function calculatePercentageForIMAndMM(
  margin: Numeric | null | undefined,
  balance: Numeric | null | undefined,
  unrealizedPnl: Numeric | null | undefined,
): number | null {
  const equity = numberOf(balance) + numberOf(unrealizedPnl);
  if (equity === 0) return null;
  if (numberOf(balance) > 0 && numberOf(margin) <= 0) return 0;
  const percentage = (numberOf(margin) / equity) * 100;
  if (percentage <= 0) return 0;
  return Number(cropAfterDecimals(percentage, percentage < 1 ? 2 : 1));
}

/** Whether a deposit was refused because it came from a bank account that is not the user's. */
export const checkNonWhiteListedAccount = (
  deposit?: { meta_data?: { error_code?: string | null } | null } | null,
): boolean => deposit?.meta_data?.error_code === 'non_whitelisted_bank_account_transaction';
