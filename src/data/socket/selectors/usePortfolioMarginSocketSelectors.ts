/*
 * Hands out the portfolio margin record and its aggregate, redrawing when the selected record
 * changes.
 */
import { usePrivateChannelsStore } from '../account/positionsAndOrdersStore';

export function usePortfolioMarginSocketSelectors() {
  const portfolioMargin = usePrivateChannelsStore((state) => state.portfolioMargin);
  return { portfolioMargin, portfolioMarginAggregate: portfolioMargin.aggregate };
}
