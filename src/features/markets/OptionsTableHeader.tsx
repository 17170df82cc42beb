/*
 * Draws the header of a market list whose first column can be sorted in two ways, by contract or
 * by open interest. Both labels share the width of the left column, and MarketValueLabels adds
 * price, volume and change. The header holds no sort state; it hands on what it gets.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { MARKETS_SORT_KEY } from '@/data/api/markets/marketSortKeys';
import { Flex } from '@/design-system/layout/Flex';
import { testProps } from '@/design-system/layout/testProps';
import { MarketValueLabels } from './MarketValueLabels';
import { COLUMNS } from './marketsStyles';
import { type MarketsTableHeaderProps, SortLabel } from './SortLabel';

/** Over lists that tell the open interest below the name. */
export const OptionsTableHeader = memo(function OptionsTableHeader({
  testID,
  ...sort
}: MarketsTableHeaderProps) {
  // The dot after the volume label is added here, as the translation is used without one.
  const { t } = useTranslation();
  return (
    <Flex block alignItems="center" {...testProps(testID)}>
      <Flex flexGap="xs2" style={COLUMNS.left}>
        <SortLabel
          {...sort}
          sortKey={MARKETS_SORT_KEY.CONTRACT}
          label={t('homeAndAccount:contract')}
          testID="markets_table_header_contract"
        />
        <SortLabel
          {...sort}
          sortKey={MARKETS_SORT_KEY.OI}
          label="/ OI"
          testID="markets_table_header_oi"
        />
      </Flex>
      <MarketValueLabels {...sort} volumeLabel={`${t('homeAndAccount:vol')}.`} />
    </Flex>
  );
});
OptionsTableHeader.displayName = 'OptionsTableHeader';
