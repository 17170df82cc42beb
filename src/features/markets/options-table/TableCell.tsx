/*
 * Draws one cell of the options table for a given column and side. The type column is a case of
 * its own, with the side's name and a tag for an open position. Other cells get their text from
 * the position or from the record through cellValues, then a colour from colorOf, and a second
 * line where the column has one. The open interest cell also gets a bar.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import type { OptionPosition } from '@/data/socket/account/accountLists';
import { PlainView } from '@/design-system/layout/PlainView';
import { LegacyText, type LegacyTextColor } from '@/design-system/text/LegacyText';
import { radius } from '@/design-system/theme/sizes';
import { PositionIcon } from '../options-chain/horizontal/PositionTag';
import type { SideName } from '../options-chain/rows/StrikeContext';
import { getPrimaryValue, getSecondaryValue, type SideRecord, valueGetter } from './cellValues';
import type { TableColumn } from './tableColumns';

/**
 * Upper limit of the bar, in percent of the cell's width.
 */
const LONGEST_BAR = 90;

interface TableCellProps {
  column: TableColumn;
  side: SideName;
  record: SideRecord;
  position: OptionPosition | undefined;
}

export function TableCell({ column, side, record, position }: TableCellProps) {
  const { key, accessor, secondaryAccessor, width } = column;
  // Returns early, as this cell reads nothing from the record. The tag needs a position value
  // other than 0, and its absolute placement leaves the word centred.
  if (key === 'type') {
    return (
      <View style={styles.type(width)}>
        <LegacyText color={side === 'call' ? 'success' : 'error'}>
          {side === 'call' ? 'Call' : 'Put'}
        </LegacyText>
        {Boolean(position?.position_value) && (
          <View style={styles.tag}>
            <PositionIcon direction={position?.is_long ? 'B' : 'S'} />
          </View>
        )}
      </View>
    );
  }

  // The position uses ?? and so shows a value of 0 as "0". The other columns use ||, which turns
  // the NaN of a missing quantity into "-", as it does a numeric 0.
  const text =
    key === 'pos'
      ? String(position?.position_value ?? '-')
      : String(getPrimaryValue(record, key, accessor) || '-');
  // Undefined means a column of one line; a missing volatility is "-" and still takes its second
  // line.
  const secondary = getSecondaryValue(record, key, secondaryAccessor);
  return (
    <View style={styles.cell(width)}>
      {key === 'oi' && <InterestBar side={side} change={valueGetter(record, secondaryAccessor)} />}
      <LegacyText color={colorOf(key, text)} variant="b3Regular" align="right" truncate>
        {text}
      </LegacyText>
      {secondary !== undefined && (
        <LegacyText color="textSecondary" variant="b4Regular" align="right" truncate>
          {secondary}
        </LegacyText>
      )}
    </View>
  );
}

function colorOf(columnKey: string, text: string): LegacyTextColor {
  if (columnKey === 'askIV') return 'error';
  if (columnKey === 'bidIV') return 'success';
  if (columnKey !== '24HChange') return 'textPrimary';
  // parseFloat stops at the percent sign: "-25%" gives -25 and the error colour, "0%" the success
  // colour.
  return Number.parseFloat(text) < 0 ? 'error' : 'success';
}

/** By how many percent the open interest has grown. */
function InterestBar({ side, change }: { side: SideName; change: string }) {
  // A growth of "12.3" gives a bar of 12.3%, "120.0" is cut to 90%. A missing value "-" becomes
  // NaN, which the negated comparison below rejects together with zero and negative numbers.
  const percent = Math.min(Number(change), LONGEST_BAR);
  if (!(percent > 0)) return null;
  return (
    <PlainView style={[BAR, { width: `${percent}%` }]}>
      <View style={styles.ink(side)} />
    </PlainView>
  );
}

const BAR = { height: scaleSize(18, 'height'), position: 'absolute', right: 0 } as const;

const styles = StyleSheet.create(({ legacy: { colors } }) => ({
  type: (width: number) => ({
    alignItems: 'center',
    height: '100%',
    justifyContent: 'center',
    width,
  }),
  tag: { position: 'absolute', right: scaleSize(4) },
  cell: (width: number) => ({ height: '100%', justifyContent: 'center', width }),
  ink: (side: SideName) => ({
    backgroundColor: side === 'call' ? colors.errorIndicator : colors.successIndicator,
    borderBottomLeftRadius: radius.circle,
    borderTopLeftRadius: radius.circle,
    flex: 1,
  }),
}));
