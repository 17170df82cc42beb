/*
 * Draws an options chain as strikes with columns that slide sideways, and remembers where a
 * contract was opened. The outer component fetches the chain and hands the slide and what the
 * cells need down by context. The inner list reports the pressed strike and its distance from the
 * upper edge; the outer one adds the slide and the table's key and notes the place before the page
 * opens. The next mount takes that place up again if its key matches.
 */
import { useDeferredValue, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import type { OptionsChainDisplayRow } from '@/calculations/options-chain/optionsChain';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import type { OptionsChainView } from '@/data/api/options-chain/optionsChainViews';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { HorizontalOptionsLoader } from '../ChainLoaders';
import { cellHeight, strikeWidth } from '../chainSizes';
import { CONTRACT_TYPES } from '../chainTables';
import { getTotalScrollWidthOfHorizontalTable } from '../optionsColumns';
import { notePlace, type ReturnPlace, takePlace } from '../returnPlace';
import { ChainRows, type ChainRowsHandle } from '../rows/ChainRows';
import { OpenContractContext } from '../rows/ContractPressArea';
import { SlideContext } from '../rows/SlidingColumns';
import type { SideName } from '../rows/StrikeContext';
import { useSlide } from '../rows/useSlide';
import { useChainNavigation } from '../useChainNavigation';
import { useChainQuery } from '../useChainQuery';
import { HorizontalHeader } from './HorizontalHeader';
import { HorizontalSpotRow } from './HorizontalSpotRow';
import { HorizontalStrikeRow } from './HorizontalStrikeRow';
import { HorizontalTableContext, type HorizontalTableType, SIDES } from './HorizontalTableContext';

const COLUMNS_WIDTH = getTotalScrollWidthOfHorizontalTable();

interface OptionsHorizontalTableProps {
  activeUnderlying: string;
  activeDate: string | undefined;
  tableType: HorizontalTableType;
  isAscending: boolean;
  toggleIsAscending: () => void;
  /**
   * Passed on as `pollApi`, so polling is tied to the focus.
   */
  isFocused: boolean;
  favoritesIds?: readonly number[];
  handleFavorite: (productId: number, symbol: string, contractType: string) => void;
}

/** Every column of the calls, the puts or both. The columns slide sideways beside the strikes. */
export function OptionsHorizontalTable({
  activeUnderlying,
  activeDate,
  tableType,
  isAscending,
  toggleIsAscending,
  isFocused,
  favoritesIds = [],
  handleFavorite,
}: OptionsHorizontalTableProps) {
  // The positions are read at render without a subscription, so a change of position alone does
  // not draw the table anew.
  const { chain, view, isOtherChain } = useChainQuery({
    assetSymbol: activeUnderlying,
    settleMentTime: activeDate,
    isAscending,
    openPositions: usePrivateChannelsStore.getState().positions,
    pollApi: isFocused,
    view: tableType,
  });
  // The table type is part of the key, so a place noted among the calls is not used for the puts
  // of the same chain.
  const table = `${tableType} ${chain}`;
  // Taken once, at mount. It is compared with the current key again below, so another chain opens
  // around its spot price instead.
  const [openAt] = useState(() => takePlace(table));
  const { gesture, slide } = useSlide({
    firstOffset: openAt?.slide,
    visibleWidth: SCREEN_WIDTH - strikeWidth,
    width: COLUMNS_WIDTH,
  });

  const toggleFavorite = useLatestCallback((side: SideName, strike: OptionsChainDisplayRow) => {
    // A strike may lack a contract on this side; the empty object then leaves both fields
    // undefined and nothing is toggled.
    const { product_id, symbol } = strike[side] ?? {};
    if (product_id && symbol) handleFavorite(product_id, symbol, CONTRACT_TYPES[side]);
  });
  // The context value stays the same object while its four parts do, which spares the cells that
  // read it a drawing.
  const forCells = useMemo(
    () => ({ favoritesIds, tableType, toggleFavorite, underlying: activeUnderlying }),
    [favoritesIds, tableType, toggleFavorite, activeUnderlying],
  );

  // Must stay below the hooks, which have to run in the same order at each render. The slide
  // outlives the loader, because its state belongs to this component.
  if (isOtherChain) return <HorizontalOptionsLoader allOptions={tableType === 'all'} />;
  return (
    <HorizontalTableContext value={forCells}>
      <SlideContext value={slide}>
        <GestureDetector gesture={gesture} touchAction="pan-y">
          <View collapsable={false} style={FILL}>
            <HorizontalHeader isAscending={isAscending} toggleIsAscending={toggleIsAscending} />
            {view && (
              <Strikes
                key={chain}
                view={view}
                tableType={tableType}
                underlying={activeUnderlying}
                openAt={openAt?.table === table ? openAt : undefined}
                onOpen={(place) => notePlace({ ...place, slide: slide.offset.get(), table })}
              />
            )}
          </View>
        </GestureDetector>
      </SlideContext>
    </HorizontalTableContext>
  );
}

interface StrikesProps {
  view: OptionsChainView;
  tableType: HorizontalTableType;
  underlying: string;
  openAt: ReturnPlace | undefined;
  /**
   * Only what the list knows; the slide and the table's key are added by the parent.
   */
  onOpen: (place: Pick<ReturnPlace, 'strike' | 'distance'>) => void;
}

function Strikes({ view, tableType, underlying, openAt, onOpen }: StrikesProps) {
  // New prices are drawn at lower priority, after a pass with the old ones. The parent's
  // `key={chain}` mounts a new list for another chain, so the deferred value cannot carry rows
  // over from the previous one.
  const { combinedData: rows, spotPrice } = useDeferredValue(view);
  const list = useRef<ChainRowsHandle>(null);
  const openPage = useChainNavigation();

  const openContract = useLatestCallback((side: SideName, strike: OptionsChainDisplayRow) => {
    const strikePrice = strike.strike_price;
    // Noted before the navigation, while the list is still mounted and can be measured. Without a
    // list the distance is 0, the upper edge.
    onOpen({ strike: strikePrice, distance: list.current?.distanceOf(strikePrice) ?? 0 });
    openPage(CONTRACT_TYPES[side], underlying, strike[side]?.symbol);
  });

  // A row is as many cells high as the table has sides. With 20 strikes above the spot row, the
  // table of both sides first aims at 20 - 3 = 17 rows down, and `ChainRows` then keeps that
  // within reach.
  return (
    <OpenContractContext value={openContract}>
      <ChainRows
        ref={list}
        rows={rows}
        rowHeight={cellHeight * SIDES[tableType].length}
        StrikeRow={HorizontalStrikeRow}
        spotRow={<HorizontalSpotRow activeUnderlying={underlying} spotPrice={spotPrice} />}
        rowsAboveSpot={() => (tableType === 'all' ? 3 : 5)}
        openAt={openAt}
        testID="options-horizontal-table"
      />
    </OpenContractContext>
  );
}

const FILL = { flex: 1 } as const;
