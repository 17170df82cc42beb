import {
  type ComponentType,
  memo,
  type ReactElement,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type Numeric, numberOf } from '@/calculations/numeric';
import type { OptionsChainDisplayRow } from '@/calculations/options-chain/optionsChain';
import { PlainView } from '@/design-system/layout/PlainView';
import { testProps } from '@/design-system/layout/testProps';
import { spotRowHeight } from '../chainSizes';
import {
  edgeHidingSpot,
  heightOfRows,
  type RowPlaces,
  reachableOffset,
  strikesToDraw,
  topOfStrike,
} from './rowPlaces';
import { StrikeContext, type StrikeRowProps } from './StrikeContext';

export interface ChainRowsHandle {
  /** How far below the upper edge of the list a strike lies. */
  distanceOf(strike: Numeric): number;
}

interface ChainRowsProps {
  rows: readonly OptionsChainDisplayRow[];
  rowHeight: number;
  StrikeRow: ComponentType<StrikeRowProps>;
  /** For rows that hold the place of the spot price. */
  spotRow?: ReactElement;
  /** Never lets the spot row out of sight: it stays at the edge behind which it would lie. */
  keepsSpotInSight?: boolean;
  /** How many rows to show above the spot row at first. */
  rowsAboveSpot: (height: number) => number;
  /** Opens with this strike at this distance from the upper edge instead. */
  openAt?: { strike: Numeric; distance: number };
  testID: string;
  ref?: Ref<ChainRowsHandle>;
}

/** The strikes of a chain below each other. Only those near the screen are drawn. */
export function ChainRows(props: ChainRowsProps) {
  const [height, setHeight] = useState(0);
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.place}
      testID="chain-rows"
    >
      {height > 0 && <ScrolledRows {...props} height={height} />}
    </View>
  );
}

function ScrolledRows({
  rows,
  rowHeight,
  StrikeRow,
  spotRow,
  keepsSpotInSight = false,
  rowsAboveSpot,
  openAt,
  testID,
  ref,
  height,
}: ChainRowsProps & { height: number }) {
  const strikes = useMemo(() => rows.filter(({ isSpotRow }) => !isSpotRow), [rows]);
  const spotIndex = rows.findIndex(({ isSpotRow }) => isSpotRow);
  const strikesAboveSpot = spotIndex === -1 ? undefined : spotIndex;
  const places: RowPlaces = { strikeCount: strikes.length, rowHeight, strikesAboveSpot };

  const spotOffset = () =>
    ((strikesAboveSpot ?? strikes.length) - rowsAboveSpot(height)) * rowHeight;
  const distanceOf = (strike: Numeric) =>
    topOfStrike(
      strikes.findIndex(({ strike_price }) => strike_price === strike),
      places,
    ) - offset.current;

  const scrollView = useRef<ScrollView>(null);
  const [firstOffset] = useState(() => {
    const index = strikes.findIndex(({ strike_price }) => strike_price === openAt?.strike);
    const wanted =
      openAt && index !== -1 ? topOfStrike(index, places) - openAt.distance : spotOffset();
    return reachableOffset(wanted, height, places);
  });
  const offset = useRef(firstOffset);
  const [first, setFirst] = useState(() => strikesToDraw(firstOffset, height, places).first);
  const [hiddenAt, setHiddenAt] = useState(() => edgeHidingSpot(firstOffset, height, places));

  function follow(newOffset: number) {
    offset.current = reachableOffset(newOffset, height, places);
    setFirst(strikesToDraw(offset.current, height, places).first);
    setHiddenAt(edgeHidingSpot(offset.current, height, places));
  }

  // Browsers have no `contentOffset`.
  useLayoutEffect(() => {
    scrollView.current?.scrollTo({ y: firstOffset, animated: false });
  }, [firstOffset]);
  useImperativeHandle(ref, () => ({ distanceOf }));

  const isRising = numberOf(strikes[0]?.strike_price) <= numberOf(strikes.at(-1)?.strike_price);
  const wasRising = useRef(isRising);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rows have moved, not the finger
  useLayoutEffect(() => {
    follow(offset.current);
    // Who looks at the price goes on seeing it among its strikes. Who reads others is left alone.
    const hasLeft = !hiddenAt && edgeHidingSpot(offset.current, height, places);
    if (keepsSpotInSight && (hasLeft || isRising !== wasRising.current)) {
      scrollView.current?.scrollTo({ y: Math.max(0, spotOffset()) });
    }
    wasRising.current = isRising;
  }, [height, strikes.length, strikesAboveSpot, isRising]);

  const { count } = strikesToDraw(offset.current, height, places);
  return (
    <>
      <ScrollView
        ref={scrollView}
        contentOffset={{ x: 0, y: firstOffset }}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={!keepsSpotInSight}
        style={styles.list}
        {...testProps(testID)}
      >
        <PlainView style={{ height: heightOfRows(places) + 1 }}>
          {Array.from({ length: count }, (_, view) => {
            // The rows in reach are as many as the views, so each takes one in every round.
            const index = first + ((((view - first) % count) + count) % count);
            const strike = strikes[index];
            return (
              strike && (
                <StrikeView
                  // biome-ignore lint/suspicious/noArrayIndexKey: the views stay, the strikes change
                  key={view}
                  strike={strike}
                  top={topOfStrike(index, places)}
                  height={rowHeight}
                  StrikeRow={StrikeRow}
                  isBelowPrice={isRising === index < (strikesAboveSpot ?? strikes.length)}
                  isNearestStrike={index === strikesAboveSpot}
                />
              )
            );
          })}
          {strikesAboveSpot !== undefined && (
            <PlainView style={[ROW, { height: spotRowHeight, top: strikesAboveSpot * rowHeight }]}>
              {spotRow}
            </PlainView>
          )}
        </PlainView>
      </ScrollView>
      {keepsSpotInSight && hiddenAt && (
        <View style={[styles.pinned, { [hiddenAt]: 0 }]}>{spotRow}</View>
      )}
    </>
  );
}

interface StrikeViewProps extends Omit<StrikeRowProps, 'drawn'> {
  strike: OptionsChainDisplayRow;
  top: number;
  height: number;
  StrikeRow: ComponentType<StrikeRowProps>;
}

const StrikeView = memo(function StrikeView({
  strike,
  top,
  height,
  StrikeRow,
  ...place
}: StrikeViewProps) {
  const drawn = useRef(strike);
  useLayoutEffect(() => {
    drawn.current = strike;
  });
  return (
    <PlainView style={[ROW, { height, top }]}>
      <StrikeContext value={strike}>
        <StrikeRow drawn={drawn} {...place} />
      </StrikeContext>
    </PlainView>
  );
});

const ROW = { left: 0, position: 'absolute', right: 0 } as const;

const styles = StyleSheet.create({
  place: { flex: 1, overflow: 'hidden' },
  list: { flex: 1 },
  pinned: { left: 0, position: 'absolute', right: 0 },
});
