/** Views of the live feed: positions, orders, margins and prices. */
export { useAuthSocketSelector } from '@/data/socket/selectors/useAuthSocketSelector';
export { useCrossMarginSocketSelectors } from '@/data/socket/selectors/useCrossMarginSocketSelectors';
export { useFundingSocketSelectors } from '@/data/socket/selectors/useFundingSocketSelectors';
export { useL2OrderBookSocketSelectors } from '@/data/socket/selectors/useL2OrderBookSocketSelectors';
export { useMarkPriceSocketSelectors } from '@/data/socket/selectors/useMarkPriceSocketSelectors';
export { useMultiCollateralSocketSelectors } from '@/data/socket/selectors/useMultiCollateralSocketSelectors';
export { useOpenOrdersSocketSelectors } from '@/data/socket/selectors/useOpenOrdersSocketSelectors';
export { useOpenPositionsSocketSelectors } from '@/data/socket/selectors/useOpenPositionsSocketSelectors';
export { usePortfolioMarginSocketSelectors } from '@/data/socket/selectors/usePortfolioMarginSocketSelectors';
export { useSpotPriceSocketSelectors } from '@/data/socket/selectors/useSpotPriceSocketSelectors';
