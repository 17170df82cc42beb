/*
 * Draws the sortable labels for price, volume and 24-hour change, as two cells that a table header
 * puts behind its own first column. The sort state and its handler pass unchanged to the three
 * labels, and each adds its own sort key.
 */
import { useTranslation } from 'react-i18next';
import { MARKETS_SORT_KEY } from '@/data/api/markets/marketSortKeys';
import { Flex } from '@/design-system/layout/Flex';
import { COLUMNS } from './marketsStyles';
import { type MarketsTableHeaderProps, SortLabel } from './SortLabel';

/**
 * The test id is left out because it belongs to the whole header; the labels have fixed ones.
 */
interface MarketValueLabelsProps extends Omit<MarketsTableHeaderProps, 'testID'> {
  volumeLabel: string;
}

/** What stands over the prices and changes of every market list. */
export function MarketValueLabels({ volumeLabel, ...sort }: MarketValueLabelsProps) {
  const { t } = useTranslation();
  return (
    <>
      <Flex alignItems="center" style={END_OF_CENTER}>
        <SortLabel
          {...sort}
          sortKey={MARKETS_SORT_KEY.PRICE}
          label={t('homeAndAccount:price')}
          testID="markets_table_header_price"
        />
        <SortLabel
          {...sort}
          sortKey={MARKETS_SORT_KEY.VOLUME}
          label={` |  ${volumeLabel}`}
          testID="markets_table_header_volume"
        />
      </Flex>
      <Flex style={END_OF_RIGHT}>
        <SortLabel
          {...sort}
          sortKey={MARKETS_SORT_KEY.CHANGE}
          label="24h Chg."
          testID="markets_table_header_change"
        />
      </Flex>
    </>
  );
}

/**
 * The widths come from the COLUMNS that the cards use too, so labels and values share their right
 * edges. A width written here by hand would part them when the columns change.
 */
const END_OF_CENTER = { justifyContent: 'flex-end', width: COLUMNS.center.width } as const;
const END_OF_RIGHT = { justifyContent: 'flex-end', width: COLUMNS.right.width } as const;
