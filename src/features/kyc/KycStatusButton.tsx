/*
 * Shows a small pressable badge for the user's KYC state and opens the page where that state can
 * be improved. The flags of useKycStatus go through badgeOf, which picks one key of BADGES, and
 * that entry supplies the text, the icon and the colours. Until the profile is known the button
 * keeps its place in the layout but is transparent, disabled and hidden from screen readers. Each
 * time the screen gains focus, a known profile without a verified badge is marked stale, so that a
 * change made elsewhere can show up.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { type ReactElement, useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { useLatest } from '@/calculations/hooks/useLatest';
import { MAIN_STACK } from '@/config/names/routeNames';
import { markProfilesStale } from '@/data/api/profile/markProfilesStale';
import { ChevronRightIcon } from '@/design-system/icons/ChevronRightIcon';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { XSmSB } from '@/design-system/text/Text';
import { radius } from '@/design-system/theme/sizes';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { KycRefreshIcon } from './icons/KycRefreshIcon';
import { VerifiedBadgeFillIcon } from './icons/VerifiedBadgeFillIcon';
import { VerifiedIcon } from './icons/VerifiedIcon';
import { useKycStatus } from './useKycStatus';

interface Badge {
  /** The name of its text among those of the KYC status. */
  text: string;
  icon: ReactElement;
  /**
   * Left out counts as not verified: the badge takes the warning colours, and a return to the
   * screen marks the profiles stale.
   */
  isVerified?: boolean;
  /** The icon follows the text. */
  invertIcon?: boolean;
}

const BADGES = {
  done: { text: 'verified', icon: <VerifiedBadgeFillIcon />, isVerified: true },
  refresh: { text: 'kycRefreshRqd', icon: <KycRefreshIcon /> },
  getVerified: { text: 'getVerified', icon: <Chevron />, invertIcon: true },
  upgrade: { text: 'kycUpgradeRqd', icon: <KycRefreshIcon /> },
  levelTwo: { text: 'verified', icon: <VerifiedIcon />, isVerified: true },
  provisional: { text: 'provVerified', icon: <VerifiedIcon type="warning" /> },
} satisfies Record<string, Badge>;

interface KycStatusButtonProps {
  /** Called before the page of the verification opens. */
  handleIdentityVerificationClick?: () => void;
}

/** Tells how far the user is verified, and leads to the next step. */
export function KycStatusButton({ handleIdentityVerificationClick }: KycStatusButtonProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const status = useKycStatus();
  const queryClient = useQueryClient();
  const badge: Badge = BADGES[badgeOf(status)];
  // An unknown profile counts as neither, so the first focus before it arrives marks nothing. The
  // value is read through a ref at the moment of focus; as a plain dependency it would run the
  // effect again whenever the status changed on a focused screen.
  const isUnverified = useLatest(status.isProfileKnown && !badge.isVerified);
  // The user may come back from the page that verifies them.
  useFocusEffect(
    useCallback(() => {
      if (isUnverified.current) markProfilesStale(queryClient);
    }, [isUnverified, queryClient]),
  );
  // Has to run before styles.badge is read below, as it selects the variant for this render.
  // Boolean turns a missing flag into false, which is one of the two variant keys.
  styles.useVariants({ isVerified: Boolean(badge.isVerified) });

  function openNextStep() {
    // The press looks at the flag itself and not at the badge. A renewal stays inside the app and
    // skips the callback of the parent; the other states call it and then open the verification
    // site.
    if (status.isKycRefreshRequired) return navigate(MAIN_STACK.REKYC_DETAILS_VERIFICATION);
    handleIdentityVerificationClick?.();
    status.openIdentityVerifySite();
  }

  return (
    <Pressable
      accessibilityRole="button"
      aria-hidden={!status.isProfileKnown}
      disabled={!status.isProfileKnown}
      hitSlop={10}
      onPress={openNextStep}
      style={[styles.badge, !status.isProfileKnown && styles.awaited]}
      {...testProps('kycStatusButton')}
    >
      {!badge.invertIcon && badge.icon}
      <XSmSB
        color={badge.isVerified ? 'positive.text.primary' : 'warning.text.onPrimary'}
        {...testProps('kycStatusButtonText')}
      >
        {t(`homeAndAccount:kycStatus.${badge.text}`)}
      </XSmSB>
      {badge.invertIcon && badge.icon}
    </Pressable>
  );
}

/** The first test that holds decides. */
function badgeOf(status: ReturnType<typeof useKycStatus>): keyof typeof BADGES {
  // The order matters because several flags can hold together: with isKycProvisioned and
  // isKycRefreshRequired both set the result is 'provisional', not 'refresh'. With no flag set it
  // is 'levelTwo', which counts as verified.
  if (status.isKycDone) return 'done';
  if (status.isKycProvisioned) return 'provisional';
  if (status.isKycRefreshRequired) return 'refresh';
  if (status.showGetVerifiedButton) return 'getVerified';
  return status.isKycUpgradeRequired ? 'upgrade' : 'levelTwo';
}

function Chevron() {
  // A component of its own because BADGES is built once when the module loads, where no hook can
  // read the theme. The colour is looked up when the icon renders.
  const color = useUnistyles().theme.colors.warning.text.onPrimary;
  return <ChevronRightIcon color={color} height={14} size="xs" width={14} />;
}

const styles = StyleSheet.create(({ colors }) => ({
  // Until the profile is there everybody looks unverified.
  awaited: { opacity: 0 },
  badge: {
    ...gutters.xs1Gap,
    ...gutters.xs1VPadding,
    ...gutters.sm1HPadding,
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderRadius: radius.rd1,
    flexDirection: 'row',
    variants: {
      isVerified: {
        true: { backgroundColor: colors.positive.bg.muted },
        false: { backgroundColor: colors.warning.bg.primary },
      },
    },
  },
}));
