/*
 * Shows the futures lists: a strip of tags, a sortable header and below it the table or a
 * placeholder while loading. The chosen strip item lives in the markets store, the sort order in a
 * hook for this list, and both go into `useFuturesRedacted`, which gives back the rows. The whole
 * page is frozen unless `isTabEnabled` accepts the futures tab for the active index.
 */
import { useTranslation } from 'react-i18next';
import {
  MARKETS_TAB_INDEX,
  marketsActiveMarketsTabIndexSelector,
  useMarketsStore,
} from '@/data/api/markets/marketsStore';
import { Freeze } from '@/design-system/rendering/Freeze';
import { CommonTableHeader } from '../CommonTableHeader';
import { FUTURES_TABS } from '../futuresTags';
import { isTabEnabled } from '../market-lists/isTabEnabled';
import { MarketListPage } from '../market-lists/MarketListPage';
import { MarketListPlaceholder } from '../market-lists/MarketListPlaceholder';
import { MarketListTable } from '../market-lists/MarketListTable';
import { useMarketsSortOrder } from '../market-lists/useMarketsSortOrder';
import { FuturesTabStrip } from './FuturesTabStrip';
import { useFuturesRedacted } from './useFuturesRedacted';

export function FuturesTab() {
  // The wrapper reads nothing but the active tab; the page's data hooks are called inside Freeze,
  // in FuturesPage.
  const activeIndex = useMarketsStore(marketsActiveMarketsTabIndexSelector);
  return (
    <Freeze isFrozen={!isTabEnabled(MARKETS_TAB_INDEX.FUTURES, activeIndex)}>
      <FuturesPage />
    </Freeze>
  );
}

function FuturesPage() {
  const { t } = useTranslation();
  const activeStripItem = useMarketsStore((state) => state.activeStripItem);
  const setActiveStripItem = useMarketsStore((state) => state.setActiveStripItem);
  // The same object drives the header, the data and the table, so the arrows shown match the order
  // asked for.
  const sort = useMarketsSortOrder('futures');
  const futures = useFuturesRedacted({ activeStripItem, sort });

  // The table is keyed by the strip item: choosing another tag mounts a new table, which drops the
  // scroll position and other state of the old list. The strip and the header stay mounted
  // meanwhile.
  return (
    <MarketListPage
      strip={
        <FuturesTabStrip
          activeStripItem={activeStripItem}
          handleStripItemSelect={setActiveStripItem}
          tabList={FUTURES_TABS(t, futures.futureTags)}
        />
      }
      header={<CommonTableHeader {...sort} />}
    >
      {futures.showLoader ? (
        <MarketListPlaceholder testID="futures-table-loading" />
      ) : (
        <MarketListTable
          key={activeStripItem}
          rows={futures.futuresTableData}
          sort={sort}
          isRefreshing={futures.isRefetching}
          onRefresh={futures.refetchProducts}
          testID="futures-table"
        />
      )}
    </MarketListPage>
  );
}
