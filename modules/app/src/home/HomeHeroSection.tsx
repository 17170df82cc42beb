/*
 * Chooses what the top of the home screen shows: nothing without a signed-in user, grey bars while
 * the account is incomplete, then the equity card. The account hooks sit in `TopSection`, so they
 * run only for a signed-in user.
 */
import { useAuthToken } from '@app/bindings/hooks';
import { Card } from '@app/design-system/cards/Card';
import { Skeleton } from '@app/design-system/feedback/Skeleton';
import { gutters } from '@app/design-system/layout/gutters';
import { useKycStatus } from '@app/kyc/useKycStatus';
import { useIsPositionSnapshotReceived } from '@app/socket/account/positionsAndOrdersStore';
import { AccountEquityCardWrapper } from './equity-card/AccountEquityCardWrapper';

/** What stands above the markets. */
export const HomeHeroSection = () => (useAuthToken().isAuthenticated ? <TopSection /> : null);
HomeHeroSection.displayName = 'HomeHeroSection';

/** The state of the account, once everything that it is worked out from is there. */
function TopSection() {
  const { isLoading, isErrorBalances } = useKycStatus();
  const hasPositions = useIsPositionSnapshotReceived();
  // Failed balances keep the placeholder up as well, so the card is not mounted without them.
  if (isLoading || isErrorBalances || !hasPositions) return <AccountPlaceholder />;
  return <AccountEquityCardWrapper />;
}

const AccountPlaceholder = () => (
  <Card style={[gutters.sm2HMargin, gutters.md1BMargin]} testID="account-placeholder">
    <Skeleton width="40%" height={BAR_HEIGHT} />
    <Skeleton.SkeletonSpacer height={BAR_GAP} />
    <Skeleton width="100%" height={BAR_HEIGHT} />
    <Skeleton.SkeletonSpacer height={BAR_GAP} />
    <Skeleton width="100%" height={BAR_HEIGHT} />
  </Card>
);

/**
 * Three bars and two gaps make 3 × 26 + 2 × 20 = 118 points of content.
 */
const BAR_HEIGHT = 26;
const BAR_GAP = 20;
