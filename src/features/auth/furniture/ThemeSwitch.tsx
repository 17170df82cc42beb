/*
 * Shows the current appearance as text beside an icon toggle and lets the user change it with
 * either one. Both controls call the same toggle function from the theme hook, which also supplies
 * the dark flag, so label and icon can't disagree. No theme state is kept here.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ToggleIconButton } from '@/design-system/buttons/ToggleIconButton';
import { testProps } from '@/design-system/layout/testProps';
import { BsR } from '@/design-system/text/Text';
import { useThemeToggle } from '@/design-system/theme/useThemeToggle';
import { SwitchLeftIcon, SwitchRightIcon } from './SwitchIcons';

export function ThemeSwitch() {
  const { t } = useTranslation();
  // Light counts as the toggled side. In the dark theme the left icon shows, its solid arrow
  // pointing right, and a press brings light and the right icon.
  const { isDark, toggleTheme } = useThemeToggle();

  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        hitSlop={10}
        onPress={toggleTheme}
        {...testProps('appearance')}
      >
        <BsR color="main.text.secondary">
          {`${t('common:appearance')}: ${t(isDark ? 'common:dark' : 'common:light')}`}
        </BsR>
      </Pressable>
      <ToggleIconButton
        accessibilityLabel={t('common:appearance')}
        hitSlop={10}
        iconDefault={<SwitchLeftIcon />}
        iconToggled={<SwitchRightIcon />}
        isToggled={!isDark}
        onToggle={toggleTheme}
        testID="toggle-theme"
      />
    </View>
  );
}
// Gives the component a name of its own in React's developer tools and warnings, distinct from the
// function's name.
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
