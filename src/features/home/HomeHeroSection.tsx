import { useState } from 'react';
import { STEPS_ENUM } from '@/config/constants/compliance';
import { useUserNRIStatusLogs } from '@/data/api/account/residencyLogs';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useUserStore } from '@/data/api/session/userStore';
import { useIsPositionSnapshotReceived } from '@/data/socket/account/positionsAndOrdersStore';
import { Card } from '@/design-system/cards/Card';
import { Skeleton } from '@/design-system/feedback/Skeleton';
import { gutters } from '@/design-system/layout/gutters';
import { KYCCardStepper } from '@/features/kyc/KYCCardStepper';
import { NRIBannerRoot } from '@/features/kyc/NRIBannerRoot';
import { RenewKYC } from '@/features/kyc/RenewKYC';
import { getNriViewToShow, shouldEnableUserNRIStatusLogs } from '@/features/kyc/residencyStatus';
import { useKycStatus } from '@/features/kyc/useKycStatus';
import { AccountStatusStrip } from './account-status/AccountStatusStrip';
import { BannerCards } from './banners/BannerCards';
import { KycBanners } from './compliance-strips/KycBanners';
import { AccountEquityCardWrapper } from './equity-card/AccountEquityCardWrapper';
import { homeStyles } from './homeStyles';
import { IndexPrices } from './index-prices/IndexPrices';
import { PriceChangeDistribution } from './price-changes/PriceChangeDistribution';
import { ResourcesSection } from './resources/ResourcesSection';

/** What stands above the markets. */
export const HomeHeroSection = () => (
  <>
    <KycBanners />
    {useAuthToken().isAuthenticated && <TopSection />}
    <ResourcesSection />
    <BannerCards />
    <IndexPrices />
    <PriceChangeDistribution />
  </>
);
HomeHeroSection.displayName = 'HomeHeroSection';

/**
 * The state of the account, once everything that it is worked out from is there. From then on it
 * stays, though the app was out of sight, the network is gone or something is asked for again.
 */
function TopSection() {
  const { isErrorBalances, nriStatus, ...kyc } = useKycStatus();
  const needsLogs = shouldEnableUserNRIStatusLogs(nriStatus);
  const logs = useUserNRIStatusLogs({ enabled: needsLogs });
  const isLoading = kyc.isLoading || (needsLogs && logs.isLoading);
  const hasPositions = useIsPositionSnapshotReceived();
  const userId = useUserStore(({ user }) => user.id);
  const [shown, setShown] = useState<{ userId: typeof userId }>();

  const isComplete = !isLoading && !isErrorBalances && hasPositions;
  if (isComplete && (!shown || shown.userId !== userId)) setShown({ userId });
  // After a start the login is known before its user.
  const isShown = shown && (shown.userId === undefined || shown.userId === userId);
  if (!isComplete && !isShown) return <AccountPlaceholder />;

  const nriView = getNriViewToShow(nriStatus, logs.data);
  const isRenewalDue = !kyc.isSubAccountUser && kyc.kycStep === STEPS_ENUM.REKYC;
  if (!nriView && !isRenewalDue && kyc.showKycStepper && kyc.isProfileKnown) {
    return <KYCCardStepper kycStep={kyc.kycStep} />;
  }
  return (
    <>
      <AccountEquityCardWrapper />
      <AccountStatusStrip />
      {nriView ? (
        <NRIBannerRoot nriViewToShow={nriView} statusLogData={logs.data} />
      ) : (
        isRenewalDue && <RenewKYC graceDate={kyc.gracePeriodExpiryDate} />
      )}
    </>
  );
}

const AccountPlaceholder = () => (
  <Card
    style={[homeStyles.sideMargin, gutters.md1BMargin, PLACEHOLDER]}
    testID="account-placeholder"
  >
    <Skeleton width="40%" height={BAR_HEIGHT} />
    <Skeleton.SkeletonSpacer height={BAR_GAP} />
    <Skeleton width="100%" height={BAR_HEIGHT} />
    <Skeleton.SkeletonSpacer height={BAR_GAP} />
    <Skeleton width="100%" height={BAR_HEIGHT} />
  </Card>
);

const BAR_HEIGHT = 26;
const BAR_GAP = 20;
/** As high as the card with the account, which would push the markets down otherwise. */
const PLACEHOLDER = {
  height: 180 + 2 * gutters.xs3VPadding.paddingVertical,
  justifyContent: 'center',
} as const;
