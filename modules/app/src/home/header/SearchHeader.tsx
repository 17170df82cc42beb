/*
 * Places the search box in a header and, on the home screen, surrounds it with buttons. Elsewhere
 * the box stands alone. Each button takes its way out from `useProfile`, and the bell also follows
 * the user's alerts.
 */
import { useProfile } from '@app/account/useProfile';
import { IconButton } from '@app/design-system/buttons/IconButton';
import { SearchBox } from '@app/design-system/header/SearchBox';
import { NotificationBellActive } from '@app/design-system/icons/NotificationBellActive';
import { NotificationThreeLineIcon } from '@app/design-system/icons/NotificationThreeLineIcon';
import { Flex } from '@app/design-system/layout/Flex';
import { AccountCircleLineIcon } from './AccountCircleLineIcon';
import { QrLoginButton } from './QrLoginButton';
import { useAlertsOfUser } from './useAlertsOfUser';
import { WalletThreeLineIcon } from './WalletThreeLineIcon';

/** The search, on the home screen between the ways to account, wallet and alerts. */
export const SearchHeader = ({ isHomeScreen = false }: { isHomeScreen?: boolean }) =>
  isHomeScreen ? (
    <SearchBox accessoryLeft={AccountButton} accessoryRight={HomeButtons} />
  ) : (
    <SearchBox />
  );
SearchHeader.displayName = 'SearchHeader';

/**
 * Handed to `SearchBox` as a function, not as an element, so the box decides when to call it.
 */
function AccountButton() {
  const { navigateToAccount } = useProfile();
  return (
    <IconButton icon={<AccountCircleLineIcon />} onPress={navigateToAccount} testID="my-account" />
  );
}

function HomeButtons() {
  const { navigateToWallet } = useProfile();
  return (
    <Flex alignItems="center" flexGap="sm1">
      <QrLoginButton />
      <IconButton icon={<WalletThreeLineIcon />} onPress={navigateToWallet} testID="wallet" />
      <BellButton />
    </Flex>
  );
}

/**
 * Reads the alerts here and not in `HomeButtons`, so new ones need not redraw the buttons beside
 * it.
 */
function BellButton() {
  const { navigateToNotifications } = useProfile();
  const { isNewBellAlerts, markAlertsAsRead } = useAlertsOfUser();

  // Alerts are marked as read by the press itself, before the notifications open, and even when
  // the bell shows nothing new.
  function openAlerts() {
    markAlertsAsRead();
    navigateToNotifications();
  }

  return (
    <IconButton
      icon={isNewBellAlerts ? <NotificationBellActive /> : <NotificationThreeLineIcon />}
      onPress={openAlerts}
      testID="notifications"
    />
  );
}
