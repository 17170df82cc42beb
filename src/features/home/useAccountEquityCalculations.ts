/*
 * Adds up the account's worth in USD from four parts: robo trading equity, the trading wallet, the
 * spot wallet and results gained in coins. The hooks at the top collect balances, prices,
 * positions and the margin mode; two memos turn them into the wallet totals and the results of
 * open positions, and the sum goes into both text formatters. The portfolio margin aggregate is
 * applied to the positions together only when isValuedTogether holds, otherwise each position is
 * valued by itself. Besides the amounts the caller gets flags that tell whether the prices and
 * positions behind them are there.
 */
import { useCallback, useMemo } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { numberOf } from '@/calculations/numeric';
import { isPortfolioMarginMode } from '@/calculations/orders/marginModes';
import { getTotalTradingEquity, type SpotHolding } from '@/calculations/positions/equity';
import { isTracker } from '@/calculations/products/instruments';
import type { PositionWithProduct } from '@/calculations/records';
import {
  VANILLA_SETTLING_ASSET,
  VANILLA_SETTLING_ASSET_INR,
} from '@/config/environment/appConstants';
import { isNil } from '@/config/values/valueTests';
import { useAssetsSelector } from '@/data/api/balances/useAssetsSelector';
import { useBalancesSelectors } from '@/data/api/balances/useBalancesSelectors';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { useSettingsSelectors } from '@/data/api/settings/useSettingsSelectors';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { usePortfolioMarginSocketSelectors } from '@/data/socket/selectors/usePortfolioMarginSocketSelectors';
import { useSpotPriceStore } from '@/data/socket/spot-price/spotPriceStore';
import { useLivePositions } from './equity-card/useLivePositions';
import { createFormattedInrEquity, createFormattedUsdEquity } from './equityTexts';
import { resultsInDollars } from './resultsInDollars';

const DIGITS = 2;
/**
 * One object for the whole module, so an account without balances keeps the same result. The total
 * then consists of roboTradingNetEquity and gainedInCoins alone.
 */
const NOTHING_HELD = { totalSpotWalletBalance: 0, totalTradingEquity: 0 };

/** What the user's account is worth at this moment. Amounts are in USD. */
export function useAccountEquityCalculations() {
  const { assetToFiatValue } = useSettingsSelectors();
  const { activeMarginMode } = useCombinedProfileSelector();
  const { getAssetSymbolById } = useAssetsSelector();
  const { balanceWithAsset, roboTradingNetEquity } = useBalancesSelectors({
    vanillaSettlingAsset: VANILLA_SETTLING_ASSET,
  });
  // The same hook is asked a second time with another settling asset. The first call supplies the
  // balances and the robo equity, this one just the spot holdings, so the two results must not be
  // swapped.
  const { spotProductsWithBalances } = useBalancesSelectors({ vanillaSettlingAsset: 'USDT' });
  // The shallow comparison inside returns the same map until one of its prices changes, which
  // keeps the memos below from running at each render.
  const spotPriceMap = useSpotPricesOf(spotProductsWithBalances);
  // The total is asked for; until it comes, the orders that the feed has sent tell it. Of none nobody has told.
  const openOrdersCount = usePrivateChannelsStore(
    (state) => state.openOrdersCount ?? (state.openOrders.length || undefined),
  );
  const { portfolioMarginAggregate } = usePortfolioMarginSocketSelectors();
  const portfolioEnabledAssetId = portfolioMarginAggregate?.asset_id;
  const portfolioPositionsUpl = portfolioMarginAggregate?.positions_upl;
  // A position without a margin_mode of its own counts by the account's mode in isValuedTogether.
  // One position outside portfolio margin is enough for all of them to be valued singly.
  const { openPositions, getMarkPrice, isMarkPriceAvailable, isInvalidPositionData } =
    useLivePositions();
  // Portfolio margin has one result for all positions. Without the feed, and while the mode is changing,
  // that result is missing or old, and each position counts by its own.
  const isValuedTogether =
    isPortfolioMarginMode(activeMarginMode) &&
    isMarkPriceAvailable &&
    !isNil(portfolioPositionsUpl) &&
    openPositions.every(({ margin_mode = activeMarginMode }) => isPortfolioMarginMode(margin_mode));

  // The account's mode is handed over only if isValuedTogether holds, else null, and the positions
  // go in as copies without their mode. The copies are made inside the memo, because a new array
  // at each render would defeat it if it were a dependency.
  const { totalSpotWalletBalance, totalTradingEquity } = useMemo(
    () =>
      balanceWithAsset.length === 0
        ? NOTHING_HELD
        : getTotalTradingEquity({
            activeMarginMode: isValuedTogether ? activeMarginMode : null,
            assetToFiatValue,
            balanceArray: balanceWithAsset,
            getAssetSymbolById,
            getMarkPriceObjectFromSocketByProductId: getMarkPrice,
            isMarkPriceAvailable,
            openPositions: openPositions.map(withoutMode),
            portfolioEnabledAssetId,
            portfolioPositionsUpl,
            spotPriceMap,
            spotProductsWithBalances,
          }),
    [
      activeMarginMode,
      assetToFiatValue,
      balanceWithAsset,
      getAssetSymbolById,
      getMarkPrice,
      isMarkPriceAvailable,
      isValuedTogether,
      openPositions,
      portfolioEnabledAssetId,
      portfolioPositionsUpl,
      spotPriceMap,
      spotProductsWithBalances,
    ],
  );
  // gainedInCoins goes into the total equity, while totalUnrealizedPnl is only handed on to the
  // caller. The memo reads the original positions, with their margin mode.
  const { gainedInCoins, totalUnrealizedPnl } = useMemo(
    () =>
      resultsInDollars({
        positions: openPositions,
        getAssetSymbolById,
        getMarkPriceObjectFromSocketByProductId: getMarkPrice,
        isMarkPriceAvailable,
        // The price map is keyed by index, not by coin, so the coin is first looked up among the
        // spot holdings. The price is then divided by the fiat rate: 8500 at a rate of 85 gives
        // 100. A rate of 0 is replaced by 1, which keeps Infinity out of the sum.
        priceOf(coin) {
          const wallet = spotProductsWithBalances.find(({ assetSymbol }) => assetSymbol === coin);
          return numberOf(spotPriceMap[wallet?.index ?? '']) / (numberOf(assetToFiatValue) || 1);
        },
      }),
    [
      assetToFiatValue,
      getAssetSymbolById,
      getMarkPrice,
      isMarkPriceAvailable,
      openPositions,
      spotPriceMap,
      spotProductsWithBalances,
    ],
  );

  // Rupees need no price and an empty balance needs none either, so neither holds the flag back.
  // One coin with a balance and no price makes it false; no holdings at all make it true.
  const isSpotWalletPriced = spotProductsWithBalances.every(
    ({ assetSymbol, balance, index }) =>
      assetSymbol === VANILLA_SETTLING_ASSET_INR || numberOf(balance) === 0 || spotPriceMap[index],
  );
  // With 10 from robo trading, 200 of trading equity, 50 in the spot wallet and 5 gained in coins
  // this is 265.
  const totalEquityInUsd =
    roboTradingNetEquity + totalTradingEquity + totalSpotWalletBalance + gainedInCoins;
  // Rupees are shortened unless the caller asks otherwise, dollars below are not. The sum stays in
  // USD, and the rate is handed to the formatter.
  const formattedInrEquity = useCallback(
    (short = true) =>
      createFormattedInrEquity(totalEquityInUsd, Number(assetToFiatValue), DIGITS, short),
    [totalEquityInUsd, assetToFiatValue],
  );
  const formattedUsdEquity = useCallback(
    (short = false) => createFormattedUsdEquity(totalEquityInUsd, DIGITS, short),
    [totalEquityInUsd],
  );

  // Trackers are left out of the count only; they remain in the openPositions that both memos work
  // on.
  return {
    formattedInrEquity,
    formattedUsdEquity,
    isMarkPriceAvailable,
    isInvalidPositionData,
    isSpotWalletPriced,
    positionsCount: openPositions.filter(({ product }) => !isTracker(product?.contract_type))
      .length,
    openOrdersCount,
    totalUnrealizedPnl,
    totalEquityInUsd,
    totalTradingEquity,
    totalSpotWalletBalance,
  };
}

/** A wallet leaves positions under portfolio margin out, which are not always valued together. */
const withoutMode = (position: PositionWithProduct) => ({ ...position, margin_mode: undefined });

/** By index symbol. Prices of other indices do not wake the caller. */
const useSpotPricesOf = (holdings: readonly SpotHolding[]) =>
  useSpotPriceStore(
    useShallow(({ getSpotPriceFromSocketBySymbol }) =>
      Object.fromEntries(
        holdings.map(({ index = '' }) => [index, getSpotPriceFromSocketBySymbol(index)]),
      ),
    ),
  );
