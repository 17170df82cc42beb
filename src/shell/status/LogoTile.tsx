import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { VANTU_EXCHANGE_ICON as ExchangeIcon } from '@/config/brand/exchangeIcon';

interface LogoTileProps {
  style?: StyleProp<ViewStyle>;
  /** Drawn over the tile. */
  children?: ReactNode;
}

/** The logo of the exchange on a raised tile. The caller gives the colours. */
export const LogoTile = ({ style, children }: LogoTileProps) => (
  <View style={[styles.tile, style]}>
    <ExchangeIcon />
    {children}
  </View>
);

const styles = StyleSheet.create((theme) => ({
  tile: {
    alignSelf: 'center',
    borderRadius: 10,
    borderWidth: 1,
    elevation: 12,
    padding: theme.spacing.lg,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 6 },
    shadowOpacity: 0.37,
    shadowRadius: 7.49,
  },
}));
