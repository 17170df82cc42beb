/*
 * Looks up a tab's drawing and label by the name in `icon` and shows one above the other.
 * `AnimatedIcon` gets the drawing twice, in its active and its plain form, and does the fade,
 * while the label switches its colour at once. A name without an entry leaves an empty column that
 * still has the room for the icon.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { isIOS } from '@/config/layout/platformValues';
import { HomeIcon } from '../icons/HomeIcon';
import { MarketsIcon } from '../icons/MarketsIcon';
import { OptionsTabIcon } from '../icons/OptionsTabIcon';
import { PortfolioTabIcon } from '../icons/PortfolioTabIcon';
import { TradeIcon } from '../icons/TradeIcon';
import { gutters } from '../layout/gutters';
import { LegacyText } from '../text/LegacyText';
import { AnimatedIcon } from './AnimatedIcon';

/**
 * Each key is both the value callers pass as `icon` and the source of `TabName`, so a new entry
 * extends the type too. Labels are translation keys: `TradeIcon` shows the one for futures.
 */
const TABS = {
  HomeIcon: { Icon: HomeIcon, labelKey: 'common:tabs.home' },
  MarketsIcon: { Icon: MarketsIcon, labelKey: 'common:tabs.markets' },
  OptionsTabIcon: { Icon: OptionsTabIcon, labelKey: 'common:tabs.options' },
  PortfolioTabIcon: { Icon: PortfolioTabIcon, labelKey: 'common:tabs.portfolio' },
  TradeIcon: { Icon: TradeIcon, labelKey: 'common:tabs.futures' },
};
type TabName = keyof typeof TABS;

interface TabIconProps {
  focused?: boolean;
  icon: TabName;
}

/** What the bottom bar shows for one of the main tabs. */
export const TabIcon = memo(function TabIcon({ focused, icon }: TabIconProps) {
  const { t } = useTranslation();
  // `hasOwn` keeps out names that plain objects inherit, such as `toString`, should one arrive at
  // runtime despite the type.
  const tab = Object.hasOwn(TABS, icon) ? TABS[icon] : undefined;
  return (
    <View style={[styles.background, styles.column, isIOS && gutters.md1TMargin]}>
      <View style={[styles.background, styles.icon]}>
        {tab && (
          <AnimatedIcon
            focused={focused}
            IconActive={<tab.Icon active={focused} />}
            IconInactive={<tab.Icon />}
          />
        )}
      </View>
      {tab && (
        <LegacyText
          align="center"
          color={focused ? 'primaryBlue' : 'textSecondary'}
          style={gutters.sm1TMargin}
          variant="b3Regular"
        >
          {t(tab.labelKey)}
        </LegacyText>
      )}
    </View>
  );
});
TabIcon.displayName = 'TabIcon';

const styles = StyleSheet.create((theme) => ({
  background: { backgroundColor: theme.colors.main.bg.primary },
  column: { alignItems: 'center' },
  icon: { height: 22 },
}));
