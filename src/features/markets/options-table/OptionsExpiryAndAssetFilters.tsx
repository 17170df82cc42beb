/*
 * Shows the coins and, below them, the expiry dates of the chosen coin, both drawn from one query.
 * Presses write to the options store, whose asset comes back through a selector and whose expiry
 * comes back as a prop. Once dates are listed, the first coin and its first date are chosen; an
 * expiry that has passed asks for a fresh list.
 */
import { useEffect, useRef } from 'react';
import { FlatList } from 'react-native';
import { useOptionsExpiryInfoQuery } from '@/data/api/options-chain/useOptionsExpiryInfoQuery';
import { Skeleton } from '@/design-system/feedback/Skeleton';
import { Flex } from '@/design-system/layout/Flex';
import { gutters } from '@/design-system/layout/gutters';
import { TabButton } from '@/design-system/selection/TabButton';
import { AssetSymbolButton } from './AssetSymbolButton';
import {
  dateFilterFormatter,
  getAssetsFromExpiryApi,
  getSettlementTimesFromExpiryApi,
} from './expiryInfo';
import { useOptionsTabStore } from './optionsTabStore';

/**
 * One shared array, so that a coin without dates gives the list the same data on each render.
 */
const NO_TIMES: readonly string[] = [];

interface OptionsExpiryAndAssetFiltersProps {
  selectedExpirationFilter: string;
}

/** Chooses the coin and the expiry. */
export function OptionsExpiryAndAssetFilters({
  selectedExpirationFilter: expiry,
}: OptionsExpiryAndAssetFiltersProps) {
  const { data, isLoading, refetch } = useOptionsExpiryInfoQuery();
  const asset = useOptionsTabStore((state) => state.asset);
  const { setAsset, setExpiry } = useOptionsTabStore.getState();
  const list = useRef<FlatList<string>>(null);

  const assets = getAssetsFromExpiryApi(data?.result);
  // Takes the coin as an argument because the effect below needs the dates of the first coin,
  // which need not be the chosen one.
  const timesOf = (coin: string) =>
    getSettlementTimesFromExpiryApi(data?.result, coin)?.settlement_time ?? NO_TIMES;
  const times = timesOf(asset);

  const [firstAsset] = assets;
  const isListed = times.length > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: later lists leave the choice alone
  useEffect(() => {
    // Runs when dates become available, not with each new answer, so a refetch does not undo what
    // the user picked.
    if (!isListed || !firstAsset) return;
    const frame = requestAnimationFrame(() => {
      setAsset(firstAsset);
      setExpiry(timesOf(firstAsset)[0] ?? '');
    });
    // Drops the pending choice if the filters go away before the next frame.
    return () => cancelAnimationFrame(frame);
  }, [isListed]);

  // Negated on purpose of the odd cases: an expiry that cannot be parsed gives NaN, every
  // comparison with it is false, and so it counts as expired. Written as "<=", it would count as
  // still valid.
  const hasExpired = !(Date.parse(expiry) > Date.now());
  useEffect(() => {
    // With cancelRefetch off, a request already under way is joined instead of being cancelled and
    // started again.
    if (hasExpired) void refetch({ cancelRefetch: false });
  }, [hasExpired, refetch]);

  function chooseExpiry(time: string) {
    requestAnimationFrame(() => {
      setExpiry(time);
      // Scrolls to the date before the chosen one, so that an earlier neighbour stays in reach:
      // the date at index 3 scrolls to 2. The first date gives -1, which is raised to 0.
      const index = Math.max(0, times.indexOf(time) - 1);
      list.current?.scrollToIndex({ animated: true, index });
    });
  }

  if (isLoading) return <Placeholders />;
  // The list redraws its items only when its own props change, so the expiry is passed as
  // extraData too. The empty failure handler is needed as well: without it, scrolling to an item
  // that has not been measured yet throws.
  return (
    <>
      <Flex accessibilityRole="tablist" alignItems="center" flexGap="md1" style={ROW}>
        {assets.map((coin) => (
          <AssetSymbolButton
            key={coin}
            item={coin}
            isActive={coin === asset}
            handleSymbolSelect={(symbol) => requestAnimationFrame(() => setAsset(symbol))}
          />
        ))}
      </Flex>
      <FlatList
        ref={list}
        horizontal
        data={times}
        extraData={expiry}
        keyExtractor={(time) => time}
        contentContainerStyle={gutters.sm1Gap}
        onScrollToIndexFailed={() => {}}
        showsHorizontalScrollIndicator={false}
        style={LIST}
        renderItem={({ item: time }) => (
          <TabButton
            size="xs"
            active={time === expiry}
            transparentBg={time !== expiry}
            label={dateFilterFormatter(time)}
            labelProps={CAPITALIZED}
            onPress={() => chooseExpiry(time)}
            testID={`${asset}-${time}-expiry`}
          />
        )}
      />
    </>
  );
}

/**
 * Two blocks stand in for the row of coins and four for the dates; the counts also serve as keys.
 */
const Placeholders = () =>
  [2, 4].map((count) => (
    <Flex key={count} flexGap="sm1" style={ROW}>
      {Array.from({ length: count }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
        <Skeleton key={index} height={25} width={50} />
      ))}
    </Flex>
  ));

const CAPITALIZED = { transform: 'capitalize' } as const;
/**
 * A scroll view grows by default and would take up free height in a column; this keeps the row as
 * high as its tabs.
 */
const LIST = { flexGrow: 0 } as const;
const ROW = gutters.sm1VPadding;
