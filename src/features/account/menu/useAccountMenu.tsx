/*
 * Builds the rows of the account screen as data for AccountItem, in three lists that stand for
 * three cards. A row acts in one of three ways: `navigateTo` names a screen of the app, `link` a
 * route of the web application, and `onPress` a function to run here. The lists are made anew on
 * each render, because labels follow the language, the theme row follows `isDark`, and one row
 * depends on the kind of login.
 */
import { useTranslation } from 'react-i18next';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { MAIN_STACK } from '@/config/names/routeNames';
import { routes } from '@/config/web-app/routes';
import { ApiIcon } from '@/design-system/icons/ApiIcon';
import { BankLineIcon } from '@/design-system/icons/BankLineIcon';
import { ContrastDropLineIcon } from '@/design-system/icons/ContrastDropLineIcon';
import { DeleteBinLineIcon } from '@/design-system/icons/DeleteBinLineIcon';
import { FileListTwoLineIcon } from '@/design-system/icons/FileListTwoLineIcon';
import { PieChartLineIcon } from '@/design-system/icons/PieChartLineIcon';
import { RecordCircleLineIcon } from '@/design-system/icons/RecordCircleLineIcon';
import { ShareLineIcon } from '@/design-system/icons/ShareLineIcon';
import { ShieldCheckLineIcon } from '@/design-system/icons/ShieldCheckLineIcon';
import { UserStarLineIcon } from '@/design-system/icons/UserStarLineIcon';
import { useThemeToggle } from '@/design-system/theme/useThemeToggle';
import type { AccountItemProps } from '../AccountItem';
import { useProfile } from '../useProfile';
import { ClearLabel } from './ClearLabel';
import { clearCacheAndRestart } from './clearCacheAndRestart';
import { ThemePill } from './ThemePill';

// The same elements each time, so that their rows do not draw again without need.
const themePill = <ThemePill />;
const clearLabel = <ClearLabel />;

/** The rows of the account screen, card by card. */
export function useAccountMenu() {
  const { t } = useTranslation();
  const { isSubAccountLogin } = useProfile();
  const { isDark, toggleTheme } = useThemeToggle();

  // The event names the theme that the tap leads to, not the current one: when it is dark,
  // SWITCHED_TO_LIGHT_THEME is reported. The theme row switches in place, so the pill stands where
  // the right icon would be.
  const accountMainSection: AccountItemProps[] = [
    {
      id: 'account_main_1',
      testID: 'theme',
      label: t('homeAndAccount:accounts.theme'),
      icon: ContrastDropLineIcon,
      mixpanelEvent: isDark
        ? MixPanelEventNames.SWITCHED_TO_LIGHT_THEME
        : MixPanelEventNames.SWITCHED_TO_DARK_THEME,
      onPress: toggleTheme,
      showRightIcon: false,
      showRightComponent: true,
      rightComponent: themePill,
    },
    {
      id: 'account_main_2',
      testID: 'preferences',
      label: t('homeAndAccount:accounts.preferences'),
      icon: RecordCircleLineIcon,
      navigateTo: MAIN_STACK.PREFERENCES,
      mixpanelEvent: MixPanelEventNames.PREFERENCES_CLICKED,
      mixPanelParams: FROM_PROFILE,
    },
  ];

  // These rows lead to the web application by `link` alone and set no `mixpanelEvent`, unlike the
  // one for sub-accounts that may follow.
  const accountDetailsSection: AccountItemProps[] = [
    {
      id: 'account_main_3',
      testID: 'refer_earn',
      label: t('homeAndAccount:accounts.referEarn'),
      icon: ShareLineIcon,
      link: routes.referralProgram,
    },
    {
      id: 'account_main_4',
      testID: 'bank_details',
      label: t('homeAndAccount:accounts.bankDetails'),
      icon: BankLineIcon,
      link: routes.account.bankDetails,
    },
    {
      id: 'account_main_5',
      testID: 'pnl_analytics',
      label: t('homeAndAccount:accounts.pnlAnalytics'),
      icon: PieChartLineIcon,
      link: routes.account.accountAnalytics.default,
    },
    {
      id: 'account_main_6',
      testID: 'transaction_logs',
      label: t('homeAndAccount:accounts.transactionLogs'),
      icon: FileListTwoLineIcon,
      link: routes.account.transactionLog.asset_history,
    },
  ];
  // Only the main account may manage them.
  if (!isSubAccountLogin) {
    // Pushing is fine here because the array belongs to this render, so the row can't pile up. It
    // comes last in its card. In a sub-account the card has four rows and the ids go from
    // account_main_6 straight to account_main_8.
    accountDetailsSection.push({
      id: 'account_main_7',
      testID: 'sub_accounts',
      label: t('homeAndAccount:accounts.subAccounts'),
      icon: UserStarLineIcon,
      link: routes.account.subAccounts,
      mixpanelEvent: MixPanelEventNames.SUB_ACCOUNTS_CLICKED,
    });
  }

  // The row that clears the cache sets no `mixpanelEvent`, because clearCacheAndRestart reports
  // the tap itself, before it clears anything. Naming the event here as well could count one tap
  // twice.
  const accountSecuritySection: AccountItemProps[] = [
    {
      id: 'account_main_8',
      testID: 'security',
      label: t('homeAndAccount:accounts.security'),
      icon: ShieldCheckLineIcon,
      link: routes.account.security.default,
    },
    {
      id: 'account_main_9',
      testID: 'api_keys',
      label: t('homeAndAccount:accounts.apiKeys'),
      icon: ApiIcon,
      link: routes.account.manageapikeys,
    },
    {
      id: 'account_main_10',
      testID: 'clear_cache',
      label: t('homeAndAccount:accounts.clearCache'),
      icon: DeleteBinLineIcon,
      onPress: clearCacheAndRestart,
      showRightIcon: false,
      showRightComponent: true,
      rightComponent: clearLabel,
    },
  ];

  return { accountMainSection, accountDetailsSection, accountSecuritySection };
}

/**
 * Declared below the hook that uses it, which works because the hook runs only after the module
 * has loaded. Reading it while the module loads, as in a constant above, would throw. Outside the
 * hook it also stays the same object on each render.
 */
const FROM_PROFILE = { source: 'profile' };
