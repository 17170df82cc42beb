/*
 * Renders the contracts of a tab as recycled rows in a scroll view that can be pulled to refresh.
 * Scrolling feeds two things: a ref with the current offset, and `moves`, through which the rows
 * learn that the view has moved. Opening a contract stores the offset outside the component under
 * `testID`; the next mount with that id reads it once, deletes it and starts there. A changed
 * sorting sends the list back to the top.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { RefreshControl, ScrollView } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import { getProductUrlByContractType } from '@/calculations/products/productUrl';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import type { MarketsSort } from '@/data/api/markets/marketsStore';
import { testProps } from '@/design-system/layout/testProps';
import { createScrollMoves } from '@/design-system/lists/createScrollMoves';
import { RecycledRows } from '@/design-system/lists/RecycledRows';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { CARD_HEIGHT } from '../marketsStyles';
import { useHandleMarketsFavorites } from '../useHandleMarketsFavorites';
import type { MarketListItem } from './marketListItems';
import { RenderMarketListItem } from './RenderMarketListItem';

interface MarketListTableProps {
  rows: readonly MarketListItem[];
  sort: MarketsSort;
  isRefreshing: boolean;
  onRefresh: () => void;
  /** What analytics call the opening of a contract. */
  openedEvent?: string;
  /**
   * Also the key under which the scroll position is kept, so two lists with the same id would take
   * each other's position.
   */
  testID: string;
}

/**
 * Milliseconds between scroll events, which allows about 60 of them a second.
 */
const FRAME_MS = 16;

/** Where each list stood when a contract was opened from it: Android builds the lists anew after that. */
const leftAt = new Map<string, number>();

/** The contracts of a tab. A press opens one in the web application, the star puts it on the watchlist. */
export function MarketListTable({
  rows,
  sort: { activeSortKey, sortDirection },
  isRefreshing,
  onRefresh,
  openedEvent = MixPanelEventNames.PRODUCT_ROW_CLICKED,
  testID,
}: MarketListTableProps) {
  const { main } = useUnistyles().theme.colors;
  const { favoritesIds, handleFavorite } = useHandleMarketsFavorites();
  const { customNavigate } = useCustomNavigation();
  const track = useTrackMixPanelEvent(openedEvent);
  // Created once for each mount and shared by the scroll handler and the rows. A new object on
  // each render would part the one that is notified from the one that the rows hold.
  const [moves] = useState(createScrollMoves);
  const scrollView = useRef<ScrollView>(null);
  // Read during the first render, before the layout effect deletes the entry, and fixed from then
  // on.
  const [firstOffset] = useState(() => leftAt.get(testID) ?? 0);
  // Begins at the restored offset, so opening a contract before any scroll stores that place again
  // instead of 0.
  const offset = useRef(firstOffset);

  // Browsers have no `contentOffset`.
  useLayoutEffect(() => {
    // The position serves one return only. A later mount with no contract opened in between starts
    // at the top.
    leftAt.delete(testID);
    if (firstOffset > 0) scrollView.current?.scrollTo({ y: firstOffset, animated: false });
  }, [firstOffset, testID]);

  const sorting = `${activeSortKey} ${sortDirection}`;
  // Holds the sorting of the first render, so the effect does nothing on mount. Otherwise it would
  // scroll a restored list to 0 straight away.
  const shownSorting = useRef(sorting);
  useEffect(() => {
    if (shownSorting.current === sorting) return;
    shownSorting.current = sorting;
    scrollView.current?.scrollTo({ y: 0, animated: false });
  }, [sorting]);

  const gotoTradesTab = useLatestCallback(
    (symbol: string, underlying: string | undefined, contractType: string) => {
      // Without an underlying no address is built: nothing opens, no position is kept and no event
      // is sent.
      if (!underlying) return;
      // Stored before navigating, because the list may be gone afterwards.
      leftAt.set(testID, offset.current);
      customNavigate({ route: getProductUrlByContractType(contractType, underlying, symbol) });
      track({ product_name: symbol, product_type: contractType, source: 'markets' });
    },
  );
  const toggleFavorite = useLatestCallback(handleFavorite);

  return (
    <ScrollView
      ref={scrollView}
      contentContainerStyle={styles.rows}
      contentOffset={{ x: 0, y: firstOffset }}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
        moves.notify();
      }}
      refreshControl={
        <RefreshControl
          colors={[main.text.primary]}
          onRefresh={onRefresh}
          progressBackgroundColor={main.bg.primary}
          refreshing={isRefreshing}
          tintColor={main.text.primary}
        />
      }
      scrollEventThrottle={FRAME_MS}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      {...testProps(testID)}
    >
      <RecycledRows
        rows={rows}
        keyOf={({ productId }) => productId}
        renderRow={(item) => (
          <RenderMarketListItem
            item={item}
            isFavorite={favoritesIds.includes(item.productId)}
            gotoTradesTab={gotoTradesTab}
            handleFavorite={toggleFavorite}
          />
        )}
        rowHeight={CARD_HEIGHT}
        moves={moves}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  rows: { alignItems: 'center' },
});
