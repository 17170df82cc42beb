/*
 * Shows the other half of the account card's foot: a link to the account analytics page above the
 * unrealised total in rupees and dollars. It hands its props on unchanged, so the skeleton and the
 * formatting are left to `TotalUnPnl`.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { routes } from '@/config/web-app/routes';
import { AccountPageLink } from './AccountPageLink';
import { halfStyles } from './halfStyles';
import { TotalUnPnl } from './TotalUnPnl';

interface UPNLSectionProps {
  /** In USD; absent while it can't be told. */
  totalUnrealizedPnl: number | undefined;
  isDataAvailable: boolean;
}

export const UPNLSection = memo(function UPNLSection(props: UPNLSectionProps) {
  return (
    <View style={halfStyles.half}>
      <AccountPageLink
        action="analyze"
        label="UPNL"
        route={routes.account.accountAnalytics.default}
        testID="upnl"
      />
      <TotalUnPnl showValueWithInr {...props} />
    </View>
  );
});
