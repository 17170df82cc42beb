/*
 * Shows the word for the current theme beside a sun and a moon. `isDark` picks the word and gives
 * the brand colour to one icon and the secondary text colour to the other. Nothing here handles a
 * tap: in useAccountMenu the row's `onPress` is `toggleTheme`.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { gutters } from '@/design-system/layout/gutters';
import { XSmSB } from '@/design-system/text/Text';
import { useThemeToggle } from '@/design-system/theme/useThemeToggle';
import { accountStyles } from '../accountStyles';
import { MoonFillIcon } from '../icons/MoonFillIcon';
import { SunFillIcon } from '../icons/SunFillIcon';

/** Tells which theme is chosen. The row around it switches. */
export function ThemePill() {
  const { t } = useTranslation();
  const { isDark } = useThemeToggle();
  // Both icons need their colour passed in, since neither changes its look with `isDark` by
  // itself.
  const { brand, main } = useUnistyles().theme.colors;
  return (
    <View style={styles.row}>
      <XSmSB color="main.text.tertiary" style={gutters.sm1RMargin}>
        {t(isDark ? 'homeAndAccount:accounts.dark' : 'homeAndAccount:accounts.light')}
      </XSmSB>
      <View style={accountStyles.themeSwitchButton}>
        <SunFillIcon color={isDark ? main.text.secondary : brand.text.primary} />
        <MoonFillIcon color={isDark ? brand.text.primary : main.text.secondary} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center', flexDirection: 'row' } });
