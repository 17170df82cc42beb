import { memo, useState } from 'react';
import { View } from 'react-native';
import { STEPS_ENUM } from '@/config/constants/compliance';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useUserStore } from '@/data/api/session/userStore';
import { useIsPositionSnapshotReceived } from '@/data/socket/account/positionsAndOrdersStore';
import { Card } from '@/design-system/cards/Card';
import { Skeleton } from '@/design-system/feedback/Skeleton';
import { gutters } from '@/design-system/layout/gutters';
import { KYCCardStepper } from '@/features/kyc/KYCCardStepper';
import { NRIBannerRoot } from '@/features/kyc/NRIBannerRoot';
import { RenewKYC } from '@/features/kyc/RenewKYC';
import { useKycStatus } from '@/features/kyc/useKycStatus';
import { useResidencyWarning } from '@/features/kyc/useResidencyWarning';
import { AccountStatusStrip } from './account-status/AccountStatusStrip';
import { BannerCards } from './banners/BannerCards';
import { KycBanners } from './compliance-strips/KycBanners';
import { AccountEquityCardWrapper } from './equity-card/AccountEquityCardWrapper';
import { heightOfLastTime, keepHeight } from './heightOfLastTime';
import { homeStyles } from './homeStyles';
import { IndexPrices } from './index-prices/IndexPrices';
import { PriceChangeDistribution } from './price-changes/PriceChangeDistribution';
import { ResourcesSection } from './resources/ResourcesSection';

/** What stands above the markets. */
export const HomeHeroSection = memo(() => (
  <>
    <KycBanners />
    {useAuthToken().isAuthenticated && <TopSection />}
    <ResourcesSection />
    <BannerCards />
    <IndexPrices />
    <PriceChangeDistribution />
  </>
));
HomeHeroSection.displayName = 'HomeHeroSection';

/**
 * The state of the account, once everything that it is worked out from is there. From then on it
 * stays, though the app was out of sight, the network is gone or something is asked for again.
 */
function TopSection() {
  const { isErrorBalances, nriStatus, ...kyc } = useKycStatus();
  const { nriView, newestLog, ...residency } = useResidencyWarning(nriStatus);
  const isLoading = kyc.isLoading || residency.isLoading;
  const hasPositions = useIsPositionSnapshotReceived();
  const userId = useUserStore(({ user }) => user.id);
  const [shown, setShown] = useState<{ userId: typeof userId }>();

  const isComplete = !isLoading && !isErrorBalances && hasPositions;
  if (isComplete && (!shown || shown.userId !== userId)) setShown({ userId });
  // After a start the login is known before its user.
  const isShown = shown && (shown.userId === undefined || shown.userId === userId);
  if (!isComplete && !isShown) return <AccountPlaceholder />;

  const isRenewalDue = !kyc.isSubAccountUser && kyc.kycStep === STEPS_ENUM.REKYC;
  if (!nriView && !isRenewalDue && kyc.showKycStepper && kyc.isProfileKnown) {
    return (
      <View onLayout={keepAccountHeight}>
        <KYCCardStepper kycStep={kyc.kycStep} />
      </View>
    );
  }
  return (
    <View onLayout={keepAccountHeight}>
      <AccountEquityCardWrapper />
      <AccountStatusStrip />
      {nriView ? (
        <NRIBannerRoot nriViewToShow={nriView} statusLogData={newestLog} />
      ) : (
        isRenewalDue && <RenewKYC graceDate={kyc.gracePeriodExpiryDate} />
      )}
    </View>
  );
}

const keepAccountHeight = keepHeight(STORAGE_KEYS.ACCOUNT_HEIGHT);

/** As high as what stood in its place the last time, which would push the markets up or down otherwise. */
function AccountPlaceholder() {
  const [height] = useState(() => heightOfLastTime(STORAGE_KEYS.ACCOUNT_HEIGHT, CARD_HEIGHT));
  return (
    <View style={{ height }}>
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
    </View>
  );
}

const BAR_HEIGHT = 26;
const BAR_GAP = 20;
/** Of the card with the account, without notices at its foot, and of the gap below it. */
const CARD_HEIGHT = 180 + 2 * gutters.xs3VPadding.paddingVertical + gutters.md1BMargin.marginBottom;
const PLACEHOLDER = { flex: 1, justifyContent: 'center' } as const;
