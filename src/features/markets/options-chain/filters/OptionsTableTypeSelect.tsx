/*
 * Draws the table types as a radio group, writes the pressed one to the markets store and reports
 * it to analytics. Apart from presses, it reports the first time the options tab is active. That
 * report depends on a module-level flag, so it outlives the component, while the selected type and
 * the active tab come from the store.
 */
import { useEffect } from 'react';
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import {
  MARKETS_TAB_INDEX,
  marketsActiveMarketsTabIndexSelector,
  marketsTableTypeSelector,
  useMarketsStore,
} from '@/data/api/markets/marketsStore';
import { Flex } from '@/design-system/layout/Flex';
import { testProps } from '@/design-system/layout/testProps';
import { SmR, SmSB } from '@/design-system/text/Text';
import { radius } from '@/design-system/theme/sizes';
import { TABLE_TYPE, type TableType, trackingMap } from '../chainTables';

/**
 * Keyed by the type itself, so a new table type without a label fails the type check.
 */
const LABELS: Readonly<Record<TableType, string>> = {
  't-shape': 'T-Shape',
  all: 'All',
  calls: 'Calls',
  puts: 'Puts',
};

/** The first look at the options tab is reported once. */
let isFirstViewReported = false;

export function OptionsTableTypeSelect() {
  const tableType = useMarketsStore(marketsTableTypeSelector);
  const activeTab = useMarketsStore(marketsActiveMarketsTabIndexSelector);
  const track = useTrackMixPanelEvent(MixPanelEventNames.OPTION_CHAIN_VIEW_SELECTED);

  // Reads the underlying at the moment of the report instead of subscribing to it, so a change of
  // underlying does not redraw the tabs.
  function report(type: TableType) {
    const { activeUnderlying } = useMarketsStore.getState();
    track({ product_name: activeUnderlying, source: 'markets', viewType: trackingMap[type] });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of tab counts
  useEffect(() => {
    // On another tab the flag stays false, so a later switch to the options tab still counts. Once
    // it is true, neither a remount nor a return to the tab reports again.
    if (isFirstViewReported || activeTab !== MARKETS_TAB_INDEX.OPTIONS) return;
    isFirstViewReported = true;
    report(TABLE_TYPE.T_SHAPE);
  }, [activeTab]);

  return (
    <Flex accessibilityRole="radiogroup" flexGap="xs1">
      {Object.values(TABLE_TYPE).map((type) => {
        const isActive = type === tableType;
        const Label = isActive ? SmSB : SmR;
        return (
          <Pressable
            key={type}
            accessibilityRole="radio"
            aria-checked={isActive}
            hitSlop={{ top: 8, bottom: 8 }}
            onPress={() => {
              // There is no check for the active type, so pressing it again is reported again.
              useMarketsStore.getState().setTableType(type);
              report(type);
            }}
            style={styles.tab(type, isActive)}
            {...testProps(`table-type-${type}`)}
          >
            <Label color={isActive ? 'main.text.primary' : 'main.text.secondary'}>
              {LABELS[type]}
            </Label>
          </Pressable>
        );
      })}
    </Flex>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  // Corners are rounded by type and not by position. The T-shape has to stay first and the puts
  // last in TABLE_TYPE, or the round corners end up in the middle of the row.
  tab: (type: TableType, isActive: boolean) => ({
    backgroundColor: isActive ? colors.main.bg.tertiary : colors.main.bg.primaryAlt,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    ...(type === TABLE_TYPE.T_SHAPE && {
      borderBottomLeftRadius: radius.rd1,
      borderTopLeftRadius: radius.rd1,
    }),
    ...(type === TABLE_TYPE.PUTS && {
      borderBottomRightRadius: radius.rd1,
      borderTopRightRadius: radius.rd1,
    }),
  }),
}));
