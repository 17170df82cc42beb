/*
 * Draws the header of the horizontal table: the strike title, which stays in place and takes the
 * sort order, and the column titles inside SlidingColumns. The strike rows use the same wrapper
 * and the same column configuration, which is what keeps titles and cells in line.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { testProps } from '@/design-system/layout/testProps';
import { SmR } from '@/design-system/text/Text';
import { columnHeaderHeight } from '../chainSizes';
import { optionsColumnsConfig } from '../optionsColumns';
import { SlidingColumns } from '../rows/SlidingColumns';
import { StrikeHeader } from '../StrikeHeader';

interface HorizontalHeaderProps {
  isAscending: boolean;
  toggleIsAscending: () => void;
}

/**
 * Built once as the module loads. The rows call the same function, so a column added or resized
 * there changes header and cells together.
 */
const COLUMNS = optionsColumnsConfig();

/**
 * Redrawn only when a prop changes, so the parent should pass a stable toggle function. Both props
 * go on to StrikeHeader untouched.
 */
export const HorizontalHeader = memo(function HorizontalHeader(order: HorizontalHeaderProps) {
  return (
    <View style={styles.header}>
      <StrikeHeader {...order} />
      <SlidingColumns>
        <View style={styles.titles} {...testProps('options-horizontal-headers')}>
          {COLUMNS.map(({ key, title, width }) => (
            <View key={key} style={styles.title(width)} {...testProps(key)}>
              <SmR color="main.text.secondary" {...testProps('column-header-text')}>
                {title}
              </SmR>
            </View>
          ))}
        </View>
      </SlidingColumns>
    </View>
  );
});

const styles = StyleSheet.create(({ colors }) => ({
  header: {
    backgroundColor: colors.main.bg.surfaceAlt,
    flexDirection: 'row',
    height: columnHeaderHeight,
  },
  titles: {
    borderBottomWidth: 1,
    borderColor: colors.divider.primary,
    flexDirection: 'row',
    height: '100%',
  },
  title: (width: number) => ({ alignItems: 'center', justifyContent: 'center', width }),
}));
