import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Card } from '@/design-system/cards/Card';
import { gutters } from '@/design-system/layout/gutters';
import { useIsDegradedMode } from '@/shell/status/degraded-mode/useIsDegradedMode';
import { homeStyles } from '../homeStyles';
import { EquitySection } from './EquitySection';
import { HeaderSection } from './HeaderSection';
import { PositionOrderSection } from './PositionOrderSection';
import { TransactionStatus } from './transactions/TransactionStatus';
import { UPNLSection } from './UPNLSection';

interface AccountEquityCardProps {
  formattedInrEquity(short?: boolean): string;
  formattedUsdEquity(short?: boolean): string;
  /** Values that rest on missing prices are not shown. */
  isDataAvailable: boolean;
  positionsCount: number;
  /** Absent until it is known. */
  openOrdersCount: number | undefined;
  /** In USD; absent while it can't be told. */
  totalUnrealizedPnl: number | undefined;
  refreshAccountBalanceAPIs(): void;
  isAccountBalanceAPIsRefreshing: boolean;
}

/** The account at a glance, with the ways to its pages. */
export const AccountEquityCard = memo(function AccountEquityCard({
  formattedInrEquity,
  formattedUsdEquity,
  isDataAvailable,
  positionsCount,
  openOrdersCount,
  totalUnrealizedPnl,
  refreshAccountBalanceAPIs,
  isAccountBalanceAPIsRefreshing,
}: AccountEquityCardProps) {
  const isDegraded = useIsDegradedMode();
  return (
    <View style={[homeStyles.sideMargin, gutters.md1BMargin]}>
      <Card style={styles.card} testID="account-equity-card">
        <HeaderSection
          isDegraded={isDegraded}
          isRefreshing={isAccountBalanceAPIsRefreshing}
          onRefresh={refreshAccountBalanceAPIs}
        />
        <EquitySection
          inrEquity={formattedInrEquity()}
          isDataAvailable={isDataAvailable}
          usdEquity={formattedUsdEquity(true)}
        />
        <View style={styles.bottom}>
          <UPNLSection isDataAvailable={isDataAvailable} totalUnrealizedPnl={totalUnrealizedPnl} />
          <View style={styles.divider} />
          <PositionOrderSection openOrdersCount={openOrdersCount} positionsCount={positionsCount} />
        </View>
        <TransactionStatus />
      </Card>
    </View>
  );
});

const styles = StyleSheet.create(({ colors, cornerRadius, spacing }) => ({
  card: { borderRadius: cornerRadius.xl, overflow: 'hidden', padding: 0 },
  bottom: {
    backgroundColor: colors.main.bg.secondary,
    flexDirection: 'row',
    paddingVertical: spacing.md,
  },
  divider: { backgroundColor: colors.divider.primary, width: 1 },
}));
