import { View } from 'react-native';
import { LegacyText } from '@/design-system/text/LegacyText';
import { tradeStyles } from '../tradeStyles';

/** Holds the place of a chart. No tab leads here yet. */
export const Chart = () => (
  <View style={[tradeStyles.container, { alignItems: 'center', justifyContent: 'center' }]}>
    <LegacyText color="textPrimary">Chart</LegacyText>
  </View>
);
