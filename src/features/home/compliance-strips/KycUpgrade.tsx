import { useEffect, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { unixTimeDiffInSeconds } from '@/calculations/dates/dateTime';
import { formatSecondsToHMS } from '@/calculations/dates/durations';
import { shouldShowKycUpgradeStrip } from '@/calculations/orders/kycUpgrade';
import { KYC_UPGRADE_TRADING_BLOCKED_DATE } from '@/config/constants/compliance';
import { TIME_MS, TIME_S } from '@/config/constants/dates';
import { routes } from '@/config/web-app/routes';
import { useHomeMarketsStore } from '@/data/api/home/homeMarketsStore';
import { Button } from '@/design-system/buttons/Button';
import { IconButton } from '@/design-system/buttons/IconButton';
import { commonBannerStyles } from '@/design-system/cards/commonBannerStyles';
import { ArrowForwardIcon } from '@/design-system/icons/ArrowForwardIcon';
import { CloseIcon } from '@/design-system/icons/CloseIcon';
import { InfoIcon } from '@/design-system/icons/InfoIcon';
import { Flex } from '@/design-system/layout/Flex';
import { SmB, SmR } from '@/design-system/text/Text';
import { useKycStatus } from '@/features/kyc/useKycStatus';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';

/** Counts down the last two days before trading needs the higher level of verification. */
export function KycUpgrade() {
  const { t } = useTranslation();
  const { warning } = useUnistyles().theme.colors;
  const { customNavigate } = useCustomNavigation();
  const { shouldShowKycUpgradeWarning } = useKycStatus();
  const isWanted = useHomeMarketsStore((state) => state.kycUpgradeCountdownBannerVisible);
  const isShown = useMemo(
    () => shouldShowKycUpgradeStrip(isWanted, shouldShowKycUpgradeWarning),
    [isWanted, shouldShowKycUpgradeWarning],
  );
  const secondsLeft = useSecondsLeft(hide);
  // Once it is not due it stays away until the next start.
  useEffect(() => {
    if (!isShown) hide();
  }, [isShown]);
  if (!isShown) return null;

  const ink = warning.text.onMuted;
  return (
    <View style={commonBannerStyles.cardContainer}>
      <Flex alignItems="center" flexGap="xs2">
        <InfoIcon iconColor={ink} size="xs" />
        <SmB color="warning.text.onMuted" style={styles.title}>
          {t('homeAndAccount:attention')}
        </SmB>
        <IconButton
          accessibilityLabel={t('common:close')}
          icon={<CloseIcon fill={ink} size="xs" />}
          onPress={hide}
          testID="close-trading-privileges-banner"
        />
      </Flex>
      <Flex alignItems="center" wrap="wrap">
        <SmR style={styles.description}>
          {t('homeAndAccount:kycRefreshDescription')}
          <SmB>{t('common:day', { count: 2, day: formatSecondsToHMS(secondsLeft) })}</SmB>
        </SmR>
        <Button
          icon={<ArrowForwardIcon color={warning.text.onPrimary} height={18} width={18} />}
          invertIcon
          onPress={() => customNavigate({ route: routes.account.identityVerification })}
          style={styles.button}
          testID="navigate-kyc-refresh-button"
          title={
            <SmB color="warning.text.onPrimary">{t('homeAndAccount:kycRefreshButtonTitle')}</SmB>
          }
        />
      </Flex>
    </View>
  );
}

const hide = () => useHomeMarketsStore.getState().setKycUpgradeCountdownBannerVisible(false);

function useSecondsLeft(onEnd: () => void) {
  const [start] = useState(() => unixTimeDiffInSeconds(KYC_UPGRADE_TRADING_BLOCKED_DATE) ?? 0);
  const [secondsLeft, setSecondsLeft] = useState(start);
  useEffect(() => {
    if (start <= 0 || start > TIME_S.TWO_DAYS) return;
    const timer = setInterval(() => setSecondsLeft((seconds) => seconds - 1), TIME_MS.SECOND);
    return () => clearInterval(timer);
  }, [start]);
  useEffect(() => {
    if (start > 0 && secondsLeft < 0) onEnd();
  }, [start, secondsLeft, onEnd]);
  return Math.max(secondsLeft, 0);
}

const styles = StyleSheet.create(({ colors }) => ({
  title: { flex: 1 },
  description: { width: '55%' },
  button: {
    backgroundColor: colors.warning.bg.primary,
    borderColor: colors.warning.bg.primary,
    height: 36,
    marginLeft: 'auto',
    paddingHorizontal: 12,
  },
}));
