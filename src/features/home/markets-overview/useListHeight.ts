import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * The least height of the list. A shorter one would pull the tabs down from the upper edge of the
 * screen, just when the user has pressed one of them there.
 */
export function useListHeight() {
  const [screenHeight, setScreenHeight] = useState(0);
  const [tabsHeight, setTabsHeight] = useState(0);
  return {
    // One for the point that the tabs reach up, and one more, so that what stands above them can be
    // scrolled out of sight.
    listHeight: Math.max(0, screenHeight - tabsHeight + 2),
    onScreenLayout: useCallback(
      ({ nativeEvent }: LayoutChangeEvent) => setScreenHeight(nativeEvent.layout.height),
      [],
    ),
    onTabsLayout: useCallback(
      ({ nativeEvent }: LayoutChangeEvent) => setTabsHeight(nativeEvent.layout.height),
      [],
    ),
  };
}
