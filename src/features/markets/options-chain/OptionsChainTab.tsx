/*
 * Puts the options chain together: date setter and filters on top, then either the T-shape with
 * its tabs and header or the horizontal table. The choice of form, columns, date and underlying is
 * read from the markets store, while the direction of the strikes is local state shared by header
 * and table. Both tables get the same `chain` props; the horizontal one also takes the favourites
 * and the toggle, as it has no separate header here.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import {
  MARKETS_TAB_INDEX,
  marketsActiveDateSelector,
  marketsActiveMarketsTabIndexSelector,
  marketsActiveUnderlyingSelector,
  marketsColumnTypeSelector,
  marketsTableTypeSelector,
  useMarketsStore,
} from '@/data/api/markets/marketsStore';
import { radius } from '@/design-system/theme/sizes';
import { useAreMarketsInFront } from '../useAreMarketsInFront';
import { useHandleMarketsFavorites } from '../useHandleMarketsFavorites';
import { OptionsChainFilters } from './filters/OptionsChainFilters';
import { OptionsDateSetter } from './filters/OptionsDateSetter';
import { OptionsHorizontalTable } from './horizontal/OptionsHorizontalTable';
import { forgetPlace } from './returnPlace';
import { OptionsTShapeHeader } from './t-shape/OptionsTShapeHeader';
import { OptionsTShapeTable } from './t-shape/OptionsTShapeTable';
import { TShapeViewTabs } from './t-shape/TShapeViewTabs';

/** All options of one underlying and one expiry. */
export function OptionsChainTab() {
  const tableType = useMarketsStore(marketsTableTypeSelector);
  const columnType = useMarketsStore(marketsColumnTypeSelector);
  const isActiveTab =
    useMarketsStore(marketsActiveMarketsTabIndexSelector) === MARKETS_TAB_INDEX.OPTIONS;
  const isMarketsActive = useAreMarketsInFront();
  const favorites = useHandleMarketsFavorites();
  // Kept above the tables, so the direction survives a change of form, even though
  // `key={tableType}` mounts the horizontal table anew between all, calls and puts.
  const [isAscending, setIsAscending] = useState(true);

  const order = { isAscending, toggleIsAscending: () => setIsAscending(!isAscending) };
  // The store hooks inside this literal run on every render in the same order, as hooks must; do
  // not move them into one of the branches below.
  const chain = {
    activeDate: useMarketsStore(marketsActiveDateSelector),
    activeUnderlying: useMarketsStore(marketsActiveUnderlyingSelector),
    isAscending,
    isFocused: isActiveTab && isMarketsActive,
  };

  // The table has gone back to where a contract was opened. From now on it opens where it always does.
  useEffect(() => {
    // React runs the effects of children before those of their parent, so the table's effects from
    // the same commit come first. When the markets go out of front nothing is forgotten, which
    // keeps the place until the return.
    if (isMarketsActive) forgetPlace();
  }, [isMarketsActive]);

  return (
    <View style={styles.tab}>
      <OptionsDateSetter />
      <OptionsChainFilters />
      {tableType === 't-shape' ? (
        <>
          <TShapeViewTabs />
          <OptionsTShapeHeader columnType={columnType} {...order} />
          <OptionsTShapeTable columnType={columnType} {...chain} />
        </>
      ) : (
        <OptionsHorizontalTable
          key={tableType}
          tableType={tableType}
          toggleIsAscending={order.toggleIsAscending}
          {...chain}
          {...favorites}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  tab: {
    backgroundColor: colors.main.bg.surfaceAlt,
    borderTopColor: colors.main.bg.primary,
    borderTopLeftRadius: radius.rd2,
    borderTopRightRadius: radius.rd2,
    borderTopWidth: 1,
    flex: 1,
    overflow: 'hidden',
  },
}));
