/*
 * Shared body of the home market lists: it shows placeholders, an empty state or recycled rows,
 * depending on what the caller's query has delivered. The caller supplies the rows and the
 * component that draws one. Each row receives a callback that turns its contract into a product
 * route and navigates there.
 */
import { type ComponentType, memo, useCallback } from 'react';
import { getProductUrlByContractType } from '@/calculations/products/productUrl';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { scaleSize } from '@/config/layout/scaleSize';
import type { MarketListRow } from '@/data/api/markets/marketRows';
import type { MarketsSort } from '@/data/api/markets/marketsStore';
import { Empty } from '@/design-system/feedback/Empty';
import { images } from '@/design-system/feedback/images';
import { Skeleton } from '@/design-system/feedback/Skeleton';
import { RecycledRows } from '@/design-system/lists/RecycledRows';
import { useIsDark } from '@/design-system/theme/useIsDark';
import { CARD_HEIGHT, CARD_TEXT_HEIGHT } from '@/features/markets/marketsStyles';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { scrollMoves } from '../scrollMoves';

export interface MarketItemProps {
  item: MarketListRow;
  gotoTradesTab: (symbol: string, unitCurrency: string, contractType: string) => void;
}

/** What the user has chosen above the list. */
export interface MarketsChoice {
  /**
   * One of the `HOME_MARKETS_SORT_OPTIONS` values set by the filter chips: it ranks the list,
   * while `sortConfig` carries the column chosen in the table header.
   */
  filterBy: string;
  /** The underlying of options. */
  symbol: string;
  sortConfig: MarketsSort;
}

interface MarketListProps {
  /**
   * `undefined` means there is no data, which is not the same as an empty list: only the former
   * can lead to placeholders.
   */
  rows: readonly MarketListRow[] | undefined;
  /** The server has answered, be it with a refusal. */
  isFetched: boolean;
  /** Draws one row. */
  Item: ComponentType<MarketItemProps>;
  testID: string;
}

const PLACEHOLDERS = 12;

/** The contracts of one tab. They stay as they are while another screen is in front. */
export const MarketList = memo(function MarketList({
  rows,
  isFetched,
  Item,
  testID,
}: MarketListProps) {
  const { customNavigate } = useCustomNavigation();
  const isDark = useIsDark();

  // Kept stable so that the memoised row components can skip a render when their item is
  // unchanged. Mind the order of arguments: the row gives symbol, currency, type, but the route
  // builder takes type, currency, symbol.
  const gotoTradesTab = useCallback<MarketItemProps['gotoTradesTab']>(
    (symbol, unitCurrency, contractType) =>
      customNavigate({ route: getProductUrlByContractType(contractType, unitCurrency, symbol) }),
    [customNavigate],
  );

  // Rows that are already there win over `isFetched`, so they are shown even when it is false.
  if (!rows && !isFetched) return <MarketListPlaceholder testID={testID} />;
  // Reached with an empty list, and also without rows once the query is done, as after a refusal.
  // Placeholders would then stand forever.
  if (!rows?.length) {
    return (
      <Empty
        imgSource={isDark ? images.EmptySearchResultsDark : images.EmptySearchResultsLight}
        containerProps={{ backgroundColor: 'transparent' }}
        testID={testID}
      />
    );
  }
  // The row height is fixed, so a card that draws itself at another height would no longer fit its
  // place.
  return (
    <RecycledRows
      rows={rows}
      keyOf={({ product_id }) => product_id}
      renderRow={(item) => <Item item={item} gotoTradesTab={gotoTradesTab} />}
      rowHeight={CARD_HEIGHT}
      moves={scrollMoves}
    />
  );
});

const MarketListPlaceholder = ({ testID }: { testID: string }) => (
  <Skeleton.CardLight
    count={PLACEHOLDERS}
    width={SCREEN_WIDTH - scaleSize(24)}
    height={CARD_TEXT_HEIGHT}
    testID={testID}
  />
);
