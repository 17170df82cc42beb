/*
 * Shows the tab bar, its items, the tab icons and the dashed text and line in a column of samples.
 * Each tab view keeps its own index, while the row of single items and the row of icons share one,
 * so a press on an item also moves the focus among the icons. The routes come from one list, of
 * which the second tab view takes a part.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { StyleSheet } from 'react-native-unistyles';
import { TabsScroller } from '../carousel/TabsScroller';
import { DashedLine } from '../dashed-text/DashedLine';
import { DashedText } from '../dashed-text/DashedText';
import { TabBar } from '../tabs/TabBar';
import { TabBarItem } from '../tabs/TabBarItem';
import { TabIcon } from '../tabs/TabIcon';
import { BsSB, SmR } from '../text/Text';
import { Sample } from './Sample';

/**
 * The title is the key as well, which is how 'Spot' in `newTabIndicatorKeys` finds its route.
 */
const MARKETS = ['Watchlist', 'Futures', 'Options', 'Spot', 'MOVE', 'Interest Rate Swaps'].map(
  (title) => ({ key: title, title }),
);
/**
 * The end is exclusive: Futures, Options and Spot. Spot has to stay in, or this bar has no route
 * for the new-tab key.
 */
const FEW = MARKETS.slice(1, 4);
/**
 * `as const` keeps the literal names, so that `icon` gets one of these five and not just any
 * string.
 */
const BOTTOM_TABS = [
  'HomeIcon',
  'MarketsIcon',
  'OptionsTabIcon',
  'PortfolioTabIcon',
  'TradeIcon',
] as const;

/**
 * A tab view steered from outside: it reports a swipe or press through `onIndexChange`, and the
 * new index goes back to both the view and the bar. `activeIndex` stands after the spread props
 * and therefore wins over one among them.
 */
function Tabs({ routes, count }: { routes: typeof MARKETS; count?: number }) {
  // Starts on the second route, Futures in the long list and Options in the short one, so `routes`
  // needs at least two entries.
  const [index, setIndex] = useState(1);
  return (
    <View style={styles.tabView}>
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) => <SmR style={styles.scene}>{route.title}</SmR>}
        renderTabBar={(props) => (
          <TabBar
            {...props}
            activeIndex={index}
            count={count}
            newTabIndicatorKeys={['Spot']}
            scrollEnabled
          />
        )}
      />
    </View>
  );
}

export function TabsGallery() {
  // Shared by six items and five icons. Index 2 marks Options and 'OptionsTabIcon'; index 5, the
  // last item, leaves no icon focused.
  const [active, setActive] = useState(0);
  // The custom title is tied to position 4, where MOVE stands in the list, so reordering the
  // markets means changing that number. `count` is the index, which makes the first item show the
  // case of 0.
  return (
    <View style={{ gap: 12 }}>
      <Sample name="TabBar, scrolls, with a new tab">
        <Tabs routes={MARKETS} />
      </Sample>
      <Sample name="TabBar, with a count">
        <Tabs routes={FEW} count={3} />
      </Sample>
      <Sample name="TabBarItem in a TabsScroller">
        <TabsScroller height={40}>
          {MARKETS.map(({ title }, index) => (
            <TabBarItem
              key={title}
              count={index}
              customTitle={index === 4 ? <BsSB color="brand.text.primary">MOVE</BsSB> : undefined}
              isActive={index === active}
              onPress={() => setActive(index)}
              testID={`item-${title}`}
              title={title}
            />
          ))}
        </TabsScroller>
      </Sample>
      <Sample name="TabIcon, of which one is chosen">
        <View style={styles.bottomTabs}>
          {BOTTOM_TABS.map((icon, index) => (
            <TabIcon key={icon} focused={index === active} icon={icon} />
          ))}
        </View>
      </Sample>
      <Sample name="DashedText: to be pressed, without a press, cut off">
        <View style={{ gap: 8 }}>
          <DashedText onPress={() => undefined} testID="dashed" text="Reduce Only" />
          <DashedText
            dashLineProps={{ dashColor: '#FE6C02' }}
            testID="dashed-idle"
            text="Post Only"
          />
          <View style={{ width: 160 }}>
            <DashedText
              onPress={() => undefined}
              testID="dashed-long"
              text="Estimated liquidation price of the position"
              truncate
            />
          </View>
        </View>
      </Sample>
      <Sample name="DashedLine, horizontal and vertical">
        <DashedLine />
        <View style={{ height: 30 }}>
          <DashedLine axis="vertical" style={{ height: 30 }} />
        </View>
      </Sample>
    </View>
  );
}

/**
 * The tab view fills its parent, and the sample around it has no height to give, so without the
 * fixed 80 it would collapse.
 */
const styles = StyleSheet.create((theme) => ({
  tabView: { backgroundColor: theme.colors.main.bg.surface, height: 80 },
  scene: { padding: theme.spacing.sm },
  bottomTabs: {
    backgroundColor: theme.colors.main.bg.primary,
    flexDirection: 'row',
    justifyContent: 'space-around',
    paddingVertical: theme.spacing.sm,
  },
}));
