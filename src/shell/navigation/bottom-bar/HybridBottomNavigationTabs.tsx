/*
 * Draws the row of tabs on native screens and marks the one whose screen is active. The active
 * screen comes from the device store, and `isActiveNativeTab` turns it into a flag for each tab. A
 * press hands the whole tab object to the handler of `useBottomTabPress`, which decides between a
 * native screen and a page.
 */
import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import { isAndroid } from '@/config/layout/platformValues';
import { activeScreenSelector, useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { testProps } from '@/design-system/layout/testProps';
import { SmR, SmSB } from '@/design-system/text/Text';
import { BOTTOM_TABS, type BottomTab, isActiveNativeTab } from './bottomTabs';
import { useBottomTabPress } from './useBottomTabPress';

/** The bottom bar of native screens: ways to each other and to pages of the web application. */
export const HybridBottomNavigationTabs = memo(function HybridBottomNavigationTabs() {
  const activeScreen = useDeviceDetailsStore(activeScreenSelector);
  // `useBottomTabPress` returns a new function on every render. Passed on directly, it would
  // defeat the `memo` of `Tab`.
  const openTab = useLatestCallback(useBottomTabPress());
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {BOTTOM_TABS.map((tab) => (
        <Tab
          key={tab.id}
          tab={tab}
          isActive={isActiveNativeTab(tab.id, activeScreen)}
          openTab={openTab}
        />
      ))}
    </View>
  );
});

interface TabProps {
  tab: BottomTab;
  isActive: boolean;
  openTab: (tab: BottomTab) => void;
}

/**
 * With unchanged `tab` and `openTab`, a move from Home to Markets changes `isActive` for two of
 * the five tabs, and the others need no new render.
 */
const Tab = memo(function Tab({ tab, isActive, openTab }: TabProps) {
  const { id, label, LineIcon, FillIcon } = tab;
  // The icons take a resolved colour, while the labels take the name of the same colour in the
  // theme. Both have to be changed together.
  const { brand, main } = useUnistyles().theme.colors;
  const Icon = isActive ? FillIcon : LineIcon;
  const Label = isActive ? SmSB : SmR;
  return (
    <Pressable
      style={styles.tab}
      onPress={() => openTab(tab)}
      accessibilityRole="tab"
      aria-selected={isActive}
      {...testProps(id)}
    >
      <Icon color={isActive ? brand.text.primary : main.text.secondary} />
      <Label
        color={isActive ? 'brand.text.primary' : 'main.text.secondary'}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.label}
      >
        {label}
      </Label>
    </Pressable>
  );
});

const styles = StyleSheet.create(({ colors: { main } }) => ({
  bar: {
    flexDirection: 'row',
    width: '100%',
    height: 58,
    backgroundColor: main.bg.primary,
    borderTopWidth: 1,
    borderTopColor: main.bg.secondary,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  label: { lineHeight: 15, marginBottom: 5, marginTop: isAndroid ? 4.5 : 5 },
}));
