import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { CURRENCY_SYMBOL } from '@/config/constants/trading';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { useLocalStorage } from '@/data/api/environment/useLocalStorage';
import { ToggleIconButton } from '@/design-system/buttons/ToggleIconButton';
import { Skeleton } from '@/design-system/feedback/Skeleton';
import { EyeIcon } from '@/design-system/icons/EyeIcon';
import { EyeSlashedIcon } from '@/design-system/icons/EyeSlashedIcon';
import { H1SB, SmR } from '@/design-system/text/Text';
import { homeStyles } from '../homeStyles';

const HIDDEN = '****';

interface EquitySectionProps {
  inrEquity: string;
  usdEquity: string;
  isDataAvailable: boolean;
}

/** What the account is worth, hidden until the user asks for it. */
export const EquitySection = memo(function EquitySection({
  inrEquity,
  usdEquity,
  isDataAvailable,
}: EquitySectionProps) {
  const { t } = useTranslation();
  const [isRevealed, setIsRevealed] = useLocalStorage(STORAGE_KEYS.BALANCE_DETAILS, false);

  function toggle() {
    trackEventOfUser(MixPanelEventNames.ACCOUNT_EQUITY_CLICKED, {
      from: 'homepage',
      [isRevealed ? 'hide' : 'unhide']: true,
    });
    setIsRevealed(!isRevealed);
  }

  if (!isDataAvailable) {
    return (
      <View style={styles.section}>
        <Skeleton height={VALUES_HEIGHT} testID="equity-placeholder" width="60%" />
      </View>
    );
  }
  return (
    <View style={styles.section}>
      <View style={styles.values}>
        <H1SB testID="inr-equity" truncate>
          {isRevealed ? inrEquity : CURRENCY_SYMBOL.INR + HIDDEN}
        </H1SB>
        <SmR color="main.text.secondary" testID="usd-equity">
          {isRevealed ? usdEquity : CURRENCY_SYMBOL.USD + HIDDEN}
        </SmR>
      </View>
      <ToggleIconButton
        accessibilityLabel={t(isRevealed ? 'common:hide' : 'common:show')}
        iconDefault={<EyeSlashedIcon />}
        iconDefaultStyle={homeStyles.eye}
        iconToggled={<EyeIcon />}
        iconToggledStyle={homeStyles.eye}
        isToggled={isRevealed}
        onToggle={toggle}
        testID="reveal-equity"
      />
    </View>
  );
});

/** Of both lines together. */
const VALUES_HEIGHT = 48;

const styles = StyleSheet.create(({ spacing }) => ({
  section: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.md,
    paddingBottom: spacing.md,
    paddingHorizontal: spacing.md,
    paddingTop: spacing.xs,
  },
  values: { flexShrink: 1 },
}));
