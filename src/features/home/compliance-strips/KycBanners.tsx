import { View } from 'react-native';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useHomeMarketsStore } from '@/data/api/home/homeMarketsStore';
import { gutters } from '@/design-system/layout/gutters';
import { homeStyles } from '../homeStyles';
import { KycUpgrade } from './KycUpgrade';
import { TradingRevokedStrip } from './TradingRevokedStrip';

/** What the rules of the user's country demand or forbid. */
export function KycBanners() {
  const { isAuthenticated } = useAuthToken();
  const hasStrip = useHomeMarketsStore(
    (state) => state.kycUpgradeCountdownBannerVisible || state.tradingRevokedBannerVisible,
  );
  if (!isAuthenticated) return null;
  return (
    <View
      style={hasStrip && [homeStyles.sideMargin, gutters.md1BMargin]}
      testID="kyc-banners-container"
    >
      <KycUpgrade />
      <TradingRevokedStrip />
    </View>
  );
}
KycBanners.displayName = 'KycBanners';
