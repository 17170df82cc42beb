import { type Numeric, numberOf } from '@/calculations/numeric';
import { calculatePercentageForIMAndMM } from '@/calculations/positions/equity';
import { AGGREGATE_STATUS_KEYS } from '@/config/constants/trading';
import type { CrossMargin, PortfolioMargin } from '@/data/socket/account/accountMessages';

const { HEALTHY, LIQUIDATION_RISK, REDUCE_ONLY, UNDER_LIQUIDATION } = AGGREGATE_STATUS_KEYS;

interface Warnings {
  liquidation_risk?: boolean;
  under_liquidation?: boolean;
}

/** `marginUse` is in percent. An account at risk can still be saved, so that comes first. */
function statusOf({ liquidation_risk, under_liquidation }: Warnings, marginUse: number) {
  if (liquidation_risk) return LIQUIDATION_RISK;
  if (under_liquidation) return UNDER_LIQUIDATION;
  return marginUse >= 100 ? REDUCE_ONLY : HEALTHY;
}

export const crossMarginStatus = (margin: CrossMargin) =>
  statusOf(margin, Number(margin.im_margins));

/** `balance` is that of the settling currency. */
export const portfolioMarginStatus = (
  margin: Partial<PortfolioMargin> = {},
  balance: Numeric | undefined,
) => {
  const marginUse = calculatePercentageForIMAndMM(margin.im_wo_ucf, balance, margin.positions_upl);
  return statusOf(margin, numberOf(marginUse));
};
