/*
 * Draws the titles above the T-shape table, mirrored around the strike title. The titles and
 * colours come from the same T_SHAPE_CELLS entries that the rows read, so a new column type needs
 * only an entry there to get both.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { testProps } from '@/design-system/layout/testProps';
import { XSmPlusR } from '@/design-system/text/Text';
import { columnHeaderHeight } from '../chainSizes';
import type { ColumnType } from '../chainTables';
import { StrikeHeader } from '../StrikeHeader';
import { T_SHAPE_CELLS, type TShapeCellContent } from './tShapeCells';

interface OptionsTShapeHeaderProps {
  columnType: ColumnType;
  isAscending: boolean;
  toggleIsAscending: () => void;
}

/**
 * Everything but the column type goes on to the strike title, which gets the sort order and its
 * toggle.
 */
export const OptionsTShapeHeader = memo(function OptionsTShapeHeader({
  columnType,
  ...order
}: OptionsTShapeHeaderProps) {
  // This order must match that of SideCells in the rows: for "price" it gives BID, Mark, strike,
  // Mark, BID.
  const { inner, outer } = T_SHAPE_CELLS[columnType];
  return (
    <View style={styles.header}>
      <OptionsTShapeColumn {...outer} />
      <OptionsTShapeColumn {...inner} />
      <StrikeHeader {...order} horizontalTable={false} />
      <OptionsTShapeColumn {...inner} />
      <OptionsTShapeColumn {...outer} />
    </View>
  );
});

/**
 * Without colours of their own, the titles fall back to grades of the theme's text colours. A
 * single title, such as "OI", draws no second line.
 */
const OptionsTShapeColumn = ({ titles, primaryColor, secondaryColor }: TShapeCellContent) => (
  <View style={styles.column} {...testProps('column')}>
    <XSmPlusR color={primaryColor ?? 'main.text.secondary'} {...testProps('column-primary-text')}>
      {titles[0]}
    </XSmPlusR>
    {titles[1] && (
      <XSmPlusR
        color={secondaryColor ?? 'main.text.tertiary'}
        {...testProps('column-secondary-text')}
      >
        {titles[1]}
      </XSmPlusR>
    )}
  </View>
);

const styles = StyleSheet.create(({ colors }) => ({
  header: {
    borderBottomWidth: 1,
    borderColor: colors.divider.primary,
    flexDirection: 'row',
    height: columnHeaderHeight,
  },
  column: { alignItems: 'center', flex: 1, justifyContent: 'center' },
}));
