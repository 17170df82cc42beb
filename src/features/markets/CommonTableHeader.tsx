/*
 * Draws the header row over a list of markets, with the contract on the left and the value labels
 * beside it. All props but `testID` go on to `MarketValueLabels`. Because of `memo` it renders
 * again for new props only if one of them differs by identity.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Flex } from '@/design-system/layout/Flex';
import { testProps } from '@/design-system/layout/testProps';
import { SmR } from '@/design-system/text/Text';
import { MarketValueLabels } from './MarketValueLabels';
import { COLUMNS } from './marketsStyles';
import type { MarketsTableHeaderProps } from './SortLabel';

/** Over lists whose contracts are not sorted by name. */
export const CommonTableHeader = memo(function CommonTableHeader({
  testID,
  ...sort
}: MarketsTableHeaderProps) {
  // The contract label is plain text without a press handler, so it offers no sorting.
  const { t } = useTranslation();
  return (
    <Flex block alignItems="center" {...testProps(testID)}>
      <Flex style={COLUMNS.left}>
        <SmR color="main.text.tertiary">{t('homeAndAccount:contract')}</SmR>
      </Flex>
      <MarketValueLabels {...sort} volumeLabel={t('homeAndAccount:vol')} />
    </Flex>
  );
});
CommonTableHeader.displayName = 'CommonTableHeader';
