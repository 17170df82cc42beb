/*
 * Draws the account menu as a stack of cards: profile, main rows, details, security, then the
 * logout button and the version label. The outer screen mounts at once with its title, and the
 * menu is mounted inside a lazy wrapper. Rows come ready-made from the menu hook, while the
 * profile data decides what the heading of the main section says and whether it offers a switch of
 * account.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { MAIN_STACK } from '@/config/names/routeNames';
import { routes } from '@/config/web-app/routes';
import { useLogout } from '@/data/api/session/useLogout';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { LazyHOC } from '@/design-system/rendering/LazyHOC';
import { BsSB } from '@/design-system/text/Text';
import { VersionLabel } from '@/features/auth/VersionLabel';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { AccountPage } from './AccountPage';
import { AccountSection } from './AccountSection';
import { accountStyles } from './accountStyles';
import { MenuRows } from './MenuRows';
import { ProfileCard } from './menu/ProfileCard';
import { useAccountMenu } from './menu/useAccountMenu';
import { useProfile } from './useProfile';

/** Pages of the web application that are opened from here lead back here. */
const noteWayBack = () => webViewObjects.setIsFromNonHomeScreen(true, MAIN_STACK.ACCOUNT);

/** The menu of the logged-in user. */
export function Account() {
  const { t } = useTranslation();
  // The callback is defined outside the component so that its identity stays the same. A new
  // function on each render would make the effect run again on each render while the screen has
  // focus.
  useFocusEffect(noteWayBack);

  return (
    <AccountPage
      contentStyle={gutters.md2BPadding}
      testID="account-screen"
      title={t('homeAndAccount:myAccount')}
    >
      {/* The tap is answered before the menu is built. */}
      <LazyHOC showLoader={false}>
        <AccountMenu />
      </LazyHOC>
    </AccountPage>
  );
}
Account.displayName = 'Account';

/**
 * A component of its own, so that its hooks run when the lazy wrapper mounts it and not with the
 * first render of the screen.
 */
function AccountMenu() {
  const { t } = useTranslation();
  const heading = useAccountHeading();
  const menu = useAccountMenu();
  const { handleLogout } = useLogout();

  return (
    <>
      <AccountSection>
        <ProfileCard />
      </AccountSection>
      <AccountSection {...heading}>
        <MenuRows rows={menu.accountMainSection} />
      </AccountSection>
      <AccountSection>
        <MenuRows rows={menu.accountDetailsSection} />
      </AccountSection>
      <AccountSection>
        <MenuRows rows={menu.accountSecuritySection} />
      </AccountSection>
      <View style={[accountStyles.sectionContent, gutters.xs3VMargin]}>
        <Pressable
          accessibilityRole="button"
          onPress={handleLogout}
          style={[accountStyles.accountItem, accountStyles.logoutButton]}
          {...testProps('logout')}
        >
          <BsSB color="negative.text.primary">{t('homeAndAccount:logout')}</BsSB>
        </Pressable>
      </View>
      <VersionLabel style={accountStyles.versionLabel} />
    </>
  );
}

/** Which account is in use, and the way to another one for those who have several. */
function useAccountHeading() {
  // The returned keys are spread onto AccountSection, so they must keep the names of its props.
  const { t } = useTranslation();
  const { customNavigate } = useCustomNavigation();
  const { accountName, hasSubAccounts, isSubAccountLogin, isSubAccountUser } = useProfile();
  // A sub-account login is never offered the switch, whatever the other two flags say. Otherwise
  // either flag is enough: a main account with sub-accounts gets the button, one without any does
  // not.
  const canSwitch = !isSubAccountLogin && Boolean(hasSubAccounts || isSubAccountUser);
  return {
    title: t('homeAndAccount:accounts.account'),
    subTitle: isSubAccountUser ? accountName : t('homeAndAccount:accounts.accountMain'),
    actionButtonTitle: canSwitch ? t('homeAndAccount:accounts.switch') : undefined,
    // Always returned, even when there is no switch. The section draws its button only when the
    // title is there as well, so an undefined title is what hides it.
    handleActionButtonPress: () =>
      customNavigate({ route: `${routes.account.subAccounts}?openSwitchModal=true` }),
  };
}
