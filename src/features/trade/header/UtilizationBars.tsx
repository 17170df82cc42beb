/*
 * Draws two adjoining bars that split one track into the used and the free share of a portfolio
 * account's margin. The share is computed from the socket's margin aggregate and the settling
 * asset's balance, then each bar animates to its own width.
 */
import { clamp } from 'es-toolkit/math/clamp';
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { numberOf } from '@/calculations/numeric';
import { calculatePercentageForIMAndMM } from '@/calculations/positions/equity';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { useBalancesSelectors } from '@/data/api/balances/useBalancesSelectors';
import { usePortfolioMarginSocketSelectors } from '@/data/socket/selectors/usePortfolioMarginSocketSelectors';
import { typedMemo } from '@/design-system/rendering/typedMemo';

/**
 * In milliseconds. Both bars share it, so they move in step when the share changes.
 */
const MOVE = { duration: 900 };

/** How much of a portfolio account's equity its margin takes, and what it leaves. */
export function UtilizationBars() {
  const { colors } = useUnistyles().theme.legacy;
  const { portfolioMarginAggregate: margin } = usePortfolioMarginSocketSelectors();
  const balance = useBalancesSelectors().getBalanceBySymbol(VANILLA_SETTLING_ASSET);
  // Held between 0 and 100 so that the two widths add up to the full track and neither is
  // negative: 30 gives 30 and 70, while 130 gives 100 and 0.
  const used = clamp(
    numberOf(calculatePercentageForIMAndMM(margin?.im_wo_ucf, balance, margin?.positions_upl)),
    0,
    100,
  );
  return (
    <View style={styles.bars}>
      <UtilizationBar color={colors.warning} width={used} />
      <UtilizationBar color={colors.componentBackground} width={100 - used} />
    </View>
  );
}

interface UtilizationBarProps {
  color: string;
  /** In percent of the room for both. */
  width: number;
}

const UtilizationBar = typedMemo(({ color, width }: UtilizationBarProps) => {
  // Starts at 0, so a bar grows from nothing when it is mounted. Later changes run from the width
  // reached so far to the new one.
  const shown = useSharedValue(0);
  useEffect(() => shown.set(withTiming(width, MOVE)), [shown, width]);
  // Follows the shared value on the UI thread, so the frames of the animation need no React
  // render.
  const growing = useAnimatedStyle(() => ({ width: `${shown.get()}%` }));
  return <Animated.View style={[styles.bar, { backgroundColor: color }, growing]} />;
});

const styles = StyleSheet.create({
  bars: { flexDirection: 'row', width: '50%' },
  bar: { borderRadius: 1, height: 6 },
});
