import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { routes } from '@/config/web-app/routes';
import { IconButton } from '@/design-system/buttons/IconButton';
import { VantuButton } from '@/design-system/buttons/VantuButton';
import { RefreshIcon } from '@/design-system/icons/RefreshIcon';
import { useProfile } from '@/features/account/useProfile';
import { useKycStatus } from '@/features/kyc/useKycStatus';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { AccountPageLink } from './AccountPageLink';

interface HeaderSectionProps {
  isDegraded: boolean;
  isRefreshing: boolean;
  onRefresh(): void;
}

export const HeaderSection = memo(function HeaderSection({
  isDegraded,
  isRefreshing,
  onRefresh,
}: HeaderSectionProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      {isDegraded && <RefreshButton isRefreshing={isRefreshing} onPress={onRefresh} />}
      <AccountPageLink
        action="expand"
        label={t('homeAndAccount:accountValue')}
        route={routes.account.balances}
        testID="account-value"
      />
      <FundingButton />
    </View>
  );
});

function RefreshButton({ isRefreshing, onPress }: { isRefreshing: boolean; onPress(): void }) {
  const { t } = useTranslation();
  const color = useUnistyles().theme.colors.main.text.secondary;
  return (
    <IconButton
      accessibilityLabel={t('common:refresh')}
      disabled={isRefreshing}
      icon={
        isRefreshing ? (
          <ActivityIndicator color={color} size="small" />
        ) : (
          <RefreshIcon color={color} height={18} width={18} />
        )
      }
      onPress={onPress}
      testID="refresh-account"
    />
  );
}

/** Brings money into the account, or the bank account that it must come from. */
function FundingButton() {
  const { customNavigate } = useCustomNavigation();
  const { isBankAccountAdded } = useKycStatus();
  const { title, route } = useFunding(isBankAccountAdded);

  function openFunding() {
    trackEventOfUser(
      isBankAccountAdded
        ? MixPanelEventNames.ADD_FUND_CLICKED
        : MixPanelEventNames.ADD_BANK_ACCOUNT,
    );
    customNavigate({ route });
  }

  return (
    <VantuButton
      hitSlop={6}
      onPress={openFunding}
      size="small"
      style={styles.funding}
      testID="add-funds"
      title={title}
    />
  );
}

function useFunding(isBankAccountAdded: boolean) {
  const { t } = useTranslation();
  const { isSubAccountHasSameEmail, isSubAccountUser } = useProfile();

  if (isSubAccountHasSameEmail) {
    return { title: t('balances:transferFunds'), route: routes.account.transferFunds };
  }
  return isSubAccountUser || isBankAccountAdded
    ? { title: `+${t('balances:addFunds')}`, route: routes.account.deposit }
    : { title: t('balances:addBank'), route: routes.account.bankDetails };
}

const styles = StyleSheet.create(({ spacing }) => ({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.xs,
    paddingHorizontal: spacing.md,
    paddingTop: spacing.md,
  },
  funding: { marginLeft: 'auto', paddingHorizontal: spacing.md },
}));
