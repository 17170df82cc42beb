/*
 * Draws the options chain as a table with a fixed strike column and sliding value columns.
 * OptionsTable turns the chain data into rows and the stored settings into visible columns, then
 * shares columns and positions through TableContext and the slide through SlideContext. ChainRows
 * draws a StrikeBlock for a strike, which finds its strike with useStrike and draws a ContractRow
 * for each side that the chosen option type lets through. Header and blocks both wrap their
 * columns in SlidingColumns under the same SlideContext, so titles and values share one offset.
 */
import { useNavigation } from '@react-navigation/native';
import { createContext, memo, useContext, useMemo } from 'react';
import { Pressable, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { StyleSheet } from 'react-native-unistyles';
import { generateSpotRowWithOptions } from '@/calculations/options-chain/optionsChain';
import type { OptionsChainRow } from '@/calculations/records';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { scaleSize } from '@/config/layout/scaleSize';
import { MAIN_STACK } from '@/config/names/routeNames';
import type { OptionPosition } from '@/data/socket/account/accountLists';
import { SortIcons } from '@/design-system/icons/SortIcons';
import { testProps } from '@/design-system/layout/testProps';
import { LegacyText } from '@/design-system/text/LegacyText';
import { ChainRows } from '../options-chain/rows/ChainRows';
import { SlideContext, SlidingColumns } from '../options-chain/rows/SlidingColumns';
import { type SideName, useStrike } from '../options-chain/rows/StrikeContext';
import { useSlide } from '../options-chain/rows/useSlide';
import { useOptionsTableConfig, useOptionsTabStore } from './optionsTabStore';
import { TableCell } from './TableCell';
import { columnsConfig, type TableColumn } from './tableColumns';

/**
 * One fifth of the screen: at a width of 400 the strikes take 80 and leave 320 for the sliding
 * part.
 */
const STRIKE_PRICE_COLUMN_WIDTH = SCREEN_WIDTH / 5;
/**
 * Height of one contract. A strike block is given twice this, room for a call and a put.
 */
const ROW_HEIGHT = scaleSize(60, 'height');

interface OptionsTableProps {
  data: readonly OptionsChainRow[];
  posData: readonly OptionPosition[];
}

/**
 * Carries what ContractRow needs past ChainRows, which is handed StrikeBlock as a component and so
 * gives no place for extra props.
 */
const TableContext = createContext<
  { columns: readonly TableColumn[] } & Pick<OptionsTableProps, 'posData'>
>({
  columns: [],
  posData: [],
});

/** Call above put for every strike. The columns slide beside the strikes, which stay in sight. */
export function OptionsTable({ data, posData }: OptionsTableProps) {
  const { isColumnHidden } = useOptionsTableConfig();
  // isColumnHidden gets a new identity when the stored settings change, and that is what makes
  // this list follow the settings sheet.
  const columns = useMemo(
    () => columnsConfig(isColumnHidden).filter(({ hide }) => !hide),
    [isColumnHidden],
  );
  // The slide has to know both widths: what is visible beside the strikes and the sum of the shown
  // columns. Hiding a column shortens the second.
  const { gesture, slide } = useSlide({
    visibleWidth: SCREEN_WIDTH - STRIKE_PRICE_COLUMN_WIDTH,
    width: columns.reduce((total, { width }) => total + width, 0),
  });
  // Kept stable because a fresh object here would redraw each consumer of the context on each
  // render of the table.
  const table = useMemo(() => ({ columns, posData }), [columns, posData]);
  // Depends on the chain data alone, so new positions or another choice of columns do not rebuild
  // the rows.
  const rows = useMemo(() => generateSpotRowWithOptions(data, 0, true, null, true), [data]);

  return (
    <TableContext value={table}>
      <SlideContext value={slide}>
        <GestureDetector gesture={gesture} touchAction="pan-y">
          <View collapsable={false} style={styles.table}>
            <TableHeader columns={columns} />
            <ChainRows
              rows={rows}
              rowHeight={2 * ROW_HEIGHT}
              StrikeRow={StrikeBlock}
              rowsAboveSpot={() => rows.length}
              testID="options-table"
            />
          </View>
        </GestureDetector>
      </SlideContext>
    </TableContext>
  );
}

function TableHeader({ columns }: { columns: readonly TableColumn[] }) {
  // Subscribes to this one field. The press handler below is read with getState instead, which is
  // enough because the store never replaces its actions.
  const isAscending = useOptionsTabStore((state) => state.isAscending);
  return (
    <View style={styles.header}>
      <Pressable
        accessibilityRole="button"
        onPress={useOptionsTabStore.getState().toggleSortOrder}
        style={styles.strike}
        {...testProps('sort-strike-toggle')}
      >
        <LegacyText color="placeholder" align="center">
          Strike
        </LegacyText>
        <SortIcons ascending={isAscending} />
      </Pressable>
      <SlidingColumns>
        <View style={styles.titles}>
          {columns.map(({ key, title, width }) => (
            <View key={key} style={{ width }}>
              <LegacyText
                color="tabInactive"
                variant="b3Regular"
                align={key === 'type' ? 'center' : 'right'}
                truncate
              >
                {title}
              </LegacyText>
            </View>
          ))}
        </View>
      </SlidingColumns>
    </View>
  );
}

/**
 * The sides to draw for each option type, in order from top to bottom. The keys must cover
 * OptionType, since StrikeBlock indexes with it directly.
 */
const SIDES = { all: ['call', 'put'], call: ['call'], put: ['put'] } as const;

/**
 * Takes no props, so memo keeps it from redrawing with its parent; it changes through the store
 * and the contexts it reads. The block fills the full row height even for one side, and
 * styles.rows centres the single contract in it.
 */
const StrikeBlock = memo(function StrikeBlock() {
  const optionType = useOptionsTabStore((state) => state.optionType);
  return (
    <View style={styles.block}>
      <View style={styles.strike}>
        <LegacyText color="textPrimary">{useStrike().strike_price}</LegacyText>
      </View>
      <SlidingColumns>
        <View style={styles.rows}>
          {SIDES[optionType].map((side) => (
            <ContractRow key={side} side={side} />
          ))}
        </View>
      </SlidingColumns>
    </View>
  );
});

function ContractRow({ side }: { side: SideName }) {
  const navigation = useNavigation<{ navigate(route: string, params: object): void }>();
  const { columns, posData } = useContext(TableContext);
  // A strike may lack one side. The empty record keeps the row in place, and its cells then show
  // "-".
  const record = useStrike()[side] ?? {};
  const { contract_type: contractType, product_id: productId, symbol } = record;
  // Positions are matched by product id; without a match the cells get undefined and show no
  // position.
  const position = posData.find(({ id }) => id === productId);
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() =>
        navigation.navigate(MAIN_STACK.OPTIONS_TRADE, { contractType, productId, symbol })
      }
      style={styles.row}
      {...testProps(`${side}-row`)}
    >
      {columns.map((column) => (
        <TableCell
          key={column.key}
          column={column}
          side={side}
          record={{ ...record }}
          position={position}
        />
      ))}
    </Pressable>
  );
}

/**
 * The strike style serves the header and the blocks alike, so the sort button stays exactly as
 * wide as the strikes under it.
 */
const styles = StyleSheet.create(({ legacy: { colors } }) => ({
  table: { flex: 1 },
  header: {
    backgroundColor: colors.appBackground,
    flexDirection: 'row',
    height: scaleSize(36, 'height'),
  },
  titles: { alignItems: 'center', flexDirection: 'row', height: '100%' },
  strike: {
    alignItems: 'center',
    backgroundColor: colors.componentBackground,
    flexDirection: 'row',
    justifyContent: 'center',
    width: STRIKE_PRICE_COLUMN_WIDTH,
  },
  block: {
    borderTopColor: colors.infoBackground,
    borderTopWidth: 1,
    flexDirection: 'row',
    height: '100%',
  },
  rows: { height: '100%', justifyContent: 'center' },
  row: { alignItems: 'center', flexDirection: 'row', height: ROW_HEIGHT },
}));
