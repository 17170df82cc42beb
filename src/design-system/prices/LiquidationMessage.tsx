import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { InfoIcon } from '../icons/InfoIcon';
import { FormMessage } from './FormMessage';

/** Warns a signed-in user whose account is being liquidated, or is about to be. */
export const LiquidationMessage = memo(function LiquidationMessage() {
  const { t } = useTranslation();
  const { isAuthenticated } = useAuthToken();
  const isAtRisk = useAccountFlag('liquidation_risk');
  const isUnderLiquidation = useAccountFlag('under_liquidation');
  if (!isAuthenticated || !(isAtRisk || isUnderLiquidation)) return null;
  return (
    <FormMessage
      icon={<InfoIcon size="xs" type="error" />}
      message={t(isAtRisk ? 'portfolio:liquidationRiskMsg' : 'portfolio:underLiquidationMsg')}
      messageType="error"
    />
  );
});

/** Of the whole portfolio. Its other figures change with every price and do not wake the caller. */
const useAccountFlag = (flag: 'liquidation_risk' | 'under_liquidation') =>
  usePrivateChannelsStore(({ portfolioMargin }) => Boolean(portfolioMargin.aggregate?.[flag]));
