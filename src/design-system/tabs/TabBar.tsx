import { useEffect, useState } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  type Route,
  type TabBarItemProps,
  TabBar as TabViewBar,
  type TabBarProps as TabViewBarProps,
} from 'react-native-tab-view';
import { useUnistyles } from 'react-native-unistyles';
import { typedMemo } from '../rendering/typedMemo';
import { usePictureChange } from '../screen/doubleTaps';
import { TabBarLabel } from './TabBarLabel';
import { tabStyles } from './tabStyles';
import { tabTitle } from './tabTitle';

export const TAB_BAR_HEIGHT = 40;
const GAP = 8;
const SLIDE = { duration: 50 };
/** Where the indicator waits until all tabs are measured. */
const ASSUMED_TAB_WIDTH = 80;

export interface TabBarProps<T extends Route> extends TabViewBarProps<T> {
  /** The active tab at first. */
  activeIndex?: number;
  /** Follows the title of every tab. */
  count?: number;
  /** Keys of the tabs that are marked as new. */
  newTabIndicatorKeys?: readonly string[];
  /** Called first with the key of the pressed tab. `true` keeps the active tab. */
  onCustomTabPress?: (routeKey: string) => unknown;
  tabContainerStyle?: StyleProp<ViewStyle>;
  newTagStyle?: StyleProp<ViewStyle>;
}

/** The tabs over a swipeable tab view. */
export const TabBar = typedMemo(function TabBar<T extends Route>({
  activeIndex = 0,
  count,
  newTabIndicatorKeys,
  onCustomTabPress,
  tabContainerStyle,
  indicatorStyle,
  newTagStyle,
  ...tabViewProps
}: TabBarProps<T>) {
  const { theme } = useUnistyles();
  const { index, routes } = tabViewProps.navigationState;
  const [widths, setWidths] = useState<Readonly<Record<string, number>>>({});
  const widthOf = (route: T | undefined) => (route && widths[route.key]) ?? 0;

  // The strip scrolls to it.
  usePictureChange(index);

  const isMeasured = Object.keys(widths).length >= routes.length;
  const start = routes.slice(0, index).reduce((sum, route) => sum + widthOf(route) + GAP, 0);
  const offset = useSharedValue(activeIndex * ASSUMED_TAB_WIDTH);
  const offsetStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  useEffect(() => {
    if (isMeasured) offset.value = withTiming(start, SLIDE);
  }, [isMeasured, offset, start]);

  const renderItem = ({ key, route, onLayout, onPress }: TabBarItemProps<T> & { key: string }) => (
    <Pressable
      key={key}
      accessibilityLabel={tabTitle(route.title, count)}
      accessibilityRole="tab"
      aria-selected={key === routes[index]?.key}
      onLayout={(event) => {
        const { width } = event.nativeEvent.layout;
        setWidths((known) => (known[key] === width ? known : { ...known, [key]: width }));
        // The tab view scrolls to the active tab by its own record.
        onLayout?.(event);
      }}
      onPress={() => {
        if (onCustomTabPress?.(key) !== true) onPress();
      }}
      style={ITEM}
    >
      <TabBarLabel
        isFocused={key === routes[index]?.key}
        labelText={tabTitle(route.title, count)}
        showNewTag={newTabIndicatorKeys?.includes(key)}
        tagStyle={newTagStyle}
        testID={`${key}-tab-label`}
      />
    </Pressable>
  );

  return (
    <View style={[tabStyles.tab, tabContainerStyle]}>
      <TabViewBar
        android_ripple={NO_RIPPLE}
        contentContainerStyle={TAB_ROW}
        gap={GAP}
        indicatorStyle={[{ backgroundColor: theme.colors.brand.border.primary }, indicatorStyle]}
        renderIndicator={() => (
          <Animated.View
            style={[tabStyles.customIndicatorStyle, { width: widthOf(routes[index]) }, offsetStyle]}
            testID="tab-indicator"
          />
        )}
        renderTabBarItem={renderItem}
        style={BAR}
        tabStyle={TAB}
        {...tabViewProps}
      />
    </View>
  );
});
TabBar.displayName = 'TabBar';

const NO_RIPPLE = { color: 'transparent' };
/** The tag of a new tab stands above its label and needs the room. */
const ITEM = { height: TAB_BAR_HEIGHT, justifyContent: 'center', paddingTop: 4 } as const;

// The tab view computes with these, which it cannot do with styles of a sheet.
const TAB_ROW = { alignItems: 'center', height: TAB_BAR_HEIGHT, width: 'auto' } as const;
const TAB = { alignSelf: 'center', paddingHorizontal: 0, width: 'auto' } as const;
const BAR = { backgroundColor: 'transparent', boxShadow: 'none', elevation: 0, shadowOpacity: 0 };
