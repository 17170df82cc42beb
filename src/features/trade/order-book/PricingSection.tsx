/*
 * Stacks the last price on top of the index and mark prices, and leaves those two out for spot
 * contracts.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { gutters } from '@/design-system/layout/gutters';
import { LastPrice } from '../LastPrice';
import { Pricing } from './Pricing';

interface PricingSectionProps {
  isSpotContract: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** The prices between the two sides of the book. */
export function PricingSection({ isSpotContract, wrapperStyle }: PricingSectionProps) {
  // Also the `key` of `LastPrice`: another symbol mounts a new one, so no state of the previous
  // contract is carried over.
  const symbol = useTradeStore((trade) => trade.symbol);
  return (
    <View style={[gutters.xs2VPadding, wrapperStyle]}>
      <View style={{ alignItems: 'center' }}>
        <LastPrice key={symbol} symbol={symbol} />
      </View>
      {!isSpotContract && <Pricing />}
    </View>
  );
}
