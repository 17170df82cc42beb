/*
 * Renders the search box, and on the home screen hangs the account button on its left and the QR
 * login, wallet and alerts on its right. The box receives these sides as components, and each
 * button fetches its own actions from hooks, so nothing but `isHomeScreen` has to be passed down.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { IconButton } from '@/design-system/buttons/IconButton';
import { SearchBox } from '@/design-system/header/SearchBox';
import { NotificationBellActive } from '@/design-system/icons/NotificationBellActive';
import { NotificationThreeLineIcon } from '@/design-system/icons/NotificationThreeLineIcon';
import { Flex } from '@/design-system/layout/Flex';
import { useAccountActions } from '@/features/account/useAccountActions';
import { homeStyles } from '../homeStyles';
import { AccountCircleLineIcon } from './AccountCircleLineIcon';
import { QrLoginButton } from './QrLoginButton';
import { useAlertsOfUser } from './useAlertsOfUser';
import { WalletThreeLineIcon } from './WalletThreeLineIcon';

/** The search, on the home screen between the ways to account, wallet and alerts. */
export const SearchHeader = memo(({ isHomeScreen = false }: { isHomeScreen?: boolean }) =>
  isHomeScreen ? (
    <SearchBox accessoryLeft={AccountButton} accessoryRight={HomeButtons} />
  ) : (
    <SearchBox />
  ),
);
// The arrow function inside `memo` has no name of its own, so developer tools need this one.
SearchHeader.displayName = 'SearchHeader';

/**
 * Declared outside `SearchHeader` because the component itself is handed over: one created during
 * a render would be a new type each time, and React would mount it afresh.
 */
function AccountButton() {
  const { t } = useTranslation();
  const { navigateToAccount } = useAccountActions();
  return (
    <IconButton
      accessibilityLabel={t('homeAndAccount:myAccount')}
      icon={<AccountCircleLineIcon />}
      onPress={navigateToAccount}
      style={homeStyles.headerIcon}
      testID="my-account"
    />
  );
}

function HomeButtons() {
  const { t } = useTranslation();
  const { navigateToWallet } = useAccountActions();
  return (
    <Flex alignItems="center" flexGap="sm1">
      <QrLoginButton />
      <IconButton
        accessibilityLabel={t('common:wallet')}
        icon={<WalletThreeLineIcon />}
        onPress={navigateToWallet}
        style={homeStyles.headerIcon}
        testID="wallet"
      />
      <BellButton />
    </Flex>
  );
}

/**
 * Apart from `HomeButtons`, so that a change of the alerts redraws the bell and not its
 * neighbours.
 */
function BellButton() {
  const { t } = useTranslation();
  const { navigateToNotifications } = useAccountActions();
  const { isNewBellAlerts, markAlertsAsRead } = useAlertsOfUser();

  // Marking stores the present time as the last look, so alerts that began before it stop counting
  // as new and the bell goes back to its plain icon.
  function openAlerts() {
    markAlertsAsRead();
    navigateToNotifications();
  }

  return (
    <IconButton
      accessibilityLabel={t('common:notifications')}
      icon={isNewBellAlerts ? <NotificationBellActive /> : <NotificationThreeLineIcon />}
      onPress={openAlerts}
      style={homeStyles.headerIcon}
      testID="notifications"
    />
  );
}
