/*
 * Shows the current colour scheme as a text beside a toggle button, and switches between dark and
 * light when either is pressed. The choice is kept under the theme's storage key. Both controls
 * share one handler and take their look from the stored value, so they hold no state of their own
 * that could drift apart.
 */
import { useLocalStorage } from '@app/bindings/hooks';
import { ColorScheme } from '@app/config/environment/designNames';
import { STORAGE_KEYS } from '@app/config/names/storageKeys';
import { ToggleIconButton } from '@app/design-system/buttons/ToggleIconButton';
import { testProps } from '@app/design-system/layout/testProps';
import { BsR } from '@app/design-system/text/Text';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { SwitchLeftIcon, SwitchRightIcon } from './SwitchIcons';

export function ThemeSwitch() {
  const { t } = useTranslation();
  const [theme, setTheme] = useLocalStorage<string>(STORAGE_KEYS.THEME, ColorScheme.IND_DARK);
  // Only the exact dark value counts as dark. With any other stored text the label says light, and
  // the next press stores dark.
  const isDark = theme === ColorScheme.IND_DARK;
  const toggle = () => setTheme(isDark ? ColorScheme.IND_LIGHT : ColorScheme.IND_DARK);

  return (
    <View style={styles.row}>
      <Pressable accessibilityRole="button" onPress={toggle} {...testProps('appearance')}>
        <BsR color="main.text.secondary">
          {`${t('common:appearance')}: ${t(isDark ? 'common:dark' : 'common:light')}`}
        </BsR>
      </Pressable>
      <ToggleIconButton
        accessibilityLabel={t('common:appearance')}
        iconDefault={<SwitchLeftIcon />}
        iconToggled={<SwitchRightIcon />}
        isToggled={theme === ColorScheme.IND_LIGHT}
        onToggle={toggle}
        testID="toggle-theme"
      />
    </View>
  );
}
// The name that React shows in its developer tools in place of the function's own.
ThemeSwitch.displayName = 'AuthThemeSwitch';

const styles = StyleSheet.create(({ spacing }) => ({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    justifyContent: 'center',
    marginTop: spacing.md,
  },
}));
