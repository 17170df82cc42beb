/*
 * Shows the cells of a contract, or a coloured band with a label in their place when its trading
 * status calls for one. The status is read from the strike in context, so the band comes and goes
 * with the data.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { getTradingStatusText, TradingStatusType } from '@/config/web-app/tradingLabels';
import { HaltedLabel } from '../../HaltedLabel';
import { Unslid } from './SlidingColumns';
import { type SideName, useStrike } from './StrikeContext';

interface CellsOrDisruptionProps {
  side: SideName;
  labelDirection: 'horizontal' | 'vertical';
  children: ReactNode;
}

/** The values of a contract or, while it cannot be traded as usual, why. */
export function CellsOrDisruption({ side, labelDirection, children }: CellsOrDisruptionProps) {
  const disruption = getTradingStatusText(useStrike()[side]?.product_trading_status);
  // No status text, or one without a type, means ordinary cells.
  if (!disruption?.type) return children;
  const isHalted = disruption.type === TradingStatusType.CANCEL;
  const label = (
    <HaltedLabel
      isTradingHalted={isHalted}
      title={disruption.title}
      text={disruption.text}
      direction={labelDirection}
    />
  );
  // The band slides with the columns, but a horizontal label must stay in view. Slid by 120, the
  // columns move it by -120 and `Unslid` by +120, so it stands still.
  return (
    <View style={styles.label(isHalted, labelDirection)}>
      {labelDirection === 'horizontal' ? <Unslid>{label}</Unslid> : label}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  // Red for a halt, the warning colour for any other disruption.
  label: (isHalted: boolean, direction: CellsOrDisruptionProps['labelDirection']) => ({
    alignItems: 'center',
    backgroundColor: isHalted ? colors.negative.bg.muted : colors.warning.bg.muted,
    flex: 1,
    flexDirection: 'row',
    height: '100%',
    justifyContent: direction === 'vertical' ? 'center' : 'flex-start',
    ...(direction === 'horizontal' && { paddingLeft: spacing['2xl'] }),
  }),
}));
