/*
 * Loads the chain of one underlying and expiry and shows it as a scrolling T-shape. The outer
 * component decides between loader, nothing and list; the inner one feeds the list, provides the
 * column type and the press handler through contexts, and remembers the place in the list when a
 * contract is opened. A return to the same chain can then start from that place.
 */
import { useDeferredValue, useMemo, useRef, useState } from 'react';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import type { OptionsChainDisplayRow } from '@/calculations/options-chain/optionsChain';
import type { OptionsChainView } from '@/data/api/options-chain/optionsChainViews';
import { TShapeLoader } from '../ChainLoaders';
import { cellHeight } from '../chainSizes';
import { CONTRACT_TYPES, type ColumnType } from '../chainTables';
import { notePlace, takePlace } from '../returnPlace';
import { ChainRows, type ChainRowsHandle } from '../rows/ChainRows';
import { OpenContractContext } from '../rows/ContractPressArea';
import type { SideName } from '../rows/StrikeContext';
import { StickySpotPrice } from '../StickySpotPrice';
import { useChainNavigation } from '../useChainNavigation';
import { useChainQuery } from '../useChainQuery';
import { ColumnTypeContext, OptionsTShapeRow } from './OptionsTShapeRow';

interface OptionsTShapeTableProps {
  activeUnderlying: string;
  activeDate: string | undefined;
  columnType: ColumnType;
  isAscending: boolean;
  isFocused: boolean;
}

/** Calls at the left, strikes in the middle, puts at the right. */
export function OptionsTShapeTable({
  activeUnderlying,
  activeDate,
  columnType,
  isAscending,
  isFocused,
}: OptionsTShapeTableProps) {
  // It polls only while the screen is focused.
  const { chain, view, isOtherChain } = useChainQuery({
    assetSymbol: activeUnderlying,
    settleMentTime: activeDate,
    isAscending,
    isTShapeTable: true,
    pollApi: isFocused,
    view: columnType,
  });

  // This has to come before the look at the rows: until the new chain answers, the view still
  // holds the rows of another one, which would stand under the wrong name.
  if (isOtherChain) return <TShapeLoader />;
  // Covers both a missing answer and a chain without strikes.
  if (!view?.combinedData.length) return null;
  // The key mounts the list anew for another underlying or expiry, so neither its scroll place nor
  // its deferred values carry over.
  return (
    <Strikes
      key={chain}
      chain={chain}
      view={view}
      columnType={columnType}
      underlying={activeUnderlying}
    />
  );
}

/**
 * Counts whole rows only: where 11 fit, 5 go above the spot row.
 */
const halfOfVisibleRows = (height: number) => Math.floor(Math.floor(height / cellHeight) / 2);

interface StrikesProps {
  chain: string;
  view: OptionsChainView;
  columnType: ColumnType;
  underlying: string;
}

/**
 * The deferred value is compared by identity, hence the memo: a fresh object on every render would
 * count as a change every time. The chain and the underlying need no deferring, as they stay the
 * same for as long as this is mounted.
 */
function Strikes({ chain, underlying, ...newest }: StrikesProps) {
  // Each group of columns has values of its own, so both change together.
  const { view, columnType } = useDeferredValue(
    // biome-ignore lint/correctness/useExhaustiveDependencies: these are all of it
    useMemo(() => newest, [newest.view, newest.columnType]),
  );
  const { combinedData: rows, spotPrice } = view;
  const list = useRef<ChainRowsHandle>(null);
  // Held as state so that the place is taken on mounting and not again with each render.
  const [openAt] = useState(() => takePlace(chain));

  const openPage = useChainNavigation();
  const openContract = useLatestCallback((side: SideName, strike: OptionsChainDisplayRow) => {
    // Measured before the page opens, while the list still stands where the finger pressed.
    // Without a list it counts as 0.
    const distance = list.current?.distanceOf(strike.strike_price) ?? 0;
    notePlace({ table: chain, strike: strike.strike_price, distance });
    // A strike without a contract on this side has no symbol, and openPage then does nothing.
    openPage(CONTRACT_TYPES[side], underlying, strike[side]?.symbol);
  });

  return (
    <ColumnTypeContext value={columnType}>
      <OpenContractContext value={openContract}>
        <ChainRows
          ref={list}
          rows={rows}
          rowHeight={cellHeight}
          StrikeRow={OptionsTShapeRow}
          spotRow={<StickySpotPrice activeUnderlying={underlying} spotPrice={spotPrice} />}
          keepsSpotInSight
          rowsAboveSpot={halfOfVisibleRows}
          openAt={openAt}
          testID="options-t-shape-table"
        />
      </OpenContractContext>
    </ColumnTypeContext>
  );
}
