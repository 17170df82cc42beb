import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useUnistyles } from 'react-native-unistyles';
import { unixTimeDiffInSeconds } from '@/calculations/dates/dateTime';
import { SINGAPORE_TRADING_REVOKED_DATE } from '@/config/constants/compliance';
import { useHomeMarketsStore } from '@/data/api/home/homeMarketsStore';
import { CommonBanner } from '@/design-system/cards/CommonBanner';
import { CloseIcon } from '@/design-system/icons/CloseIcon';
import { InfoIcon } from '@/design-system/icons/InfoIcon';
import { useKycStatus } from '@/features/kyc/useKycStatus';
import { useAtRest } from '../useAtRest';

const RULE = { country: 'Singapore', date: '17th Jul’23' };

/** Tells individual traders from Singapore that they may not trade without the full verification. */
export function TradingRevokedStrip() {
  const { t } = useTranslation();
  const ink = useUnistyles().theme.colors.warning.text.onMuted;
  const { isSingaporeIndividual, isKycVerifiedForSingleFlowCountry } = useKycStatus();
  const isDue = useAtRest(isSingaporeIndividual && !isKycVerifiedForSingleFlowCountry);
  const isShown = useHomeMarketsStore((state) => state.tradingRevokedBannerVisible);
  useEffect(() => show(isDue), [isDue]);
  if (!isShown) return null;

  const isPast = (unixTimeDiffInSeconds(SINGAPORE_TRADING_REVOKED_DATE) ?? 0) < 0;
  const text = isPast ? 'tradingRevokedIndividuals' : 'tradingWillBeRevokedIndividuals';
  return (
    <CommonBanner
      handleClose={() => show(false)}
      leftIcon={<InfoIcon iconColor={ink} size="xs" />}
      rightIcon={<CloseIcon fill={ink} size="xs" />}
      subTitle={t(`homeAndAccount:${text}`, RULE)}
      textColor="warning.text.onMuted"
    />
  );
}

const show = (isVisible: boolean) =>
  useHomeMarketsStore.getState().setTradingRevokedBannerVisible(isVisible);
