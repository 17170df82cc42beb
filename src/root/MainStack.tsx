/*
 * Declares the native screens of the client in one table and turns each entry into a screen of a
 * native stack. The bottom tabs are the first screen, and the others are pushed over them. While
 * the stack is mounted it also listens for deep links and for degraded mode, so neither hook runs
 * when another view takes the stack's place. Adding a screen means adding an entry to the table
 * under its route name.
 */
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { type ComponentType, Suspense } from 'react';
import { isAndroid } from '@/config/layout/platformValues';
import { MAIN_STACK } from '@/config/names/routeNames';
import { loadedLater } from '@/design-system/rendering/loadedLater';
import { Account } from '@/features/account/Account';
import { AlgoHub } from '@/features/account/AlgoHub';
import { Confirmation } from '@/features/account/Confirmation';
import { EditProfileFlow } from '@/features/account/EditProfileFlow';
import { NotificationPreferences } from '@/features/account/NotificationPreferences';
import { Preferences } from '@/features/account/Preferences';
import { Profile } from '@/features/account/Profile';
import { Resources } from '@/features/account/Resources';
import { ForgotPassword } from '@/features/auth/ForgotPassword';
import { LinkAccount } from '@/features/auth/LinkAccount';
import { Login } from '@/features/auth/Login';
import { NewPassword } from '@/features/auth/NewPassword';
import { OtpRequestForm } from '@/features/auth/OtpRequestForm';
import { OtpRequestVerification } from '@/features/auth/OtpRequestVerification';
import { QrLogin, scanQrScreenOptions } from '@/features/auth/QrLogin';
import { ResetPasswordSuccess } from '@/features/auth/ResetPasswordSuccess';
import { SecurityVerification } from '@/features/auth/SecurityVerification';
import { SignUp } from '@/features/auth/SignUp';
import { SignUpSuccess } from '@/features/auth/SignUpSuccess';
import { DetailsVerification } from '@/features/kyc/DetailsVerification';
import { IdfyWebView } from '@/features/kyc/IdfyWebView';
import { IncomeSource } from '@/features/kyc/IncomeSource';
import { NriNotice } from '@/features/kyc/NriNotice';
import { RekycSelfieFailed } from '@/features/kyc/RekycSelfieFailed';
import { RekycSuccessful } from '@/features/kyc/RekycSuccessful';
import { LandingPageWebView } from '@/features/web-host/LandingPageWebView';
import { PrivacyPolicy } from '@/features/web-host/PrivacyPolicy';
import { TermsOfUse } from '@/features/web-host/TermsOfUse';
import { useDeepLinks } from '@/shell/navigation/useDeepLinks';
import { DegradedModeNotifyScreen } from '@/shell/status/degraded-mode/DegradedModeNotifyScreen';
import { MainBottomTabNavigator } from './BottomTabs';
import { useDegradedModeRedirect } from './useDegradedModeRedirect';

// Its code waits until somebody searches.
const SearchScreen = loadedLater(async () => (await import('@/features/markets/Search')).Search);
/**
 * Suspense has no fallback here, so the screen stays blank until its code has arrived.
 */
const Search = () => (
  <Suspense>
    <SearchScreen />
  </Suspense>
);

/**
 * One entry of the table, spread as it is onto Stack.Screen, so its field names must be props of
 * that component. The route name is the key: two constants with the same value would collapse into
 * one entry, and the later one would win.
 */
interface StackScreen {
  /**
   * Typed without required props, so a screen has to take its parameters from the navigation hooks
   * or do without.
   */
  component: ComponentType;
  /**
   * Merged over the navigator's screenOptions, which hide the header. An entry without options
   * keeps that and gets the platform's own animation.
   */
  options?: NativeStackNavigationOptions;
  /**
   * Parameters passed on navigating are merged over these. INCOME_SOURCE thus opens at step
   * 'accountOperator' unless the caller names another step.
   */
  initialParams?: object;
}

/**
 * Android gets a slide from the right; other platforms get 'simple_push'.
 */
const slideIn: NativeStackNavigationOptions = {
  animation: isAndroid ? 'slide_from_right' : 'simple_push',
};
const riseIn: NativeStackNavigationOptions = { animation: 'fade_from_bottom' };

/** Every native screen. None depends on the login or the state of the exchange. */
const SCREENS: Readonly<Record<string, StackScreen>> = {
  // Never frozen: the web view works on while other screens lie over it.
  [MAIN_STACK.MAIN]: { component: MainBottomTabNavigator, options: { freezeOnBlur: false } },
  [MAIN_STACK.LANDING_PAGE_WEBVIEW]: { component: LandingPageWebView },
  [MAIN_STACK.IDFY_KYC_WEBVIEW]: { component: IdfyWebView },
  [MAIN_STACK.LOGIN_VIA_QR]: { component: QrLogin, options: scanQrScreenOptions },
  [MAIN_STACK.RESOURCES]: { component: Resources },
  [MAIN_STACK.ALGO_HUB]: { component: AlgoHub },
  [MAIN_STACK.DEGRADED_MODE_NOTIFY_SCREEN]: {
    component: DegradedModeNotifyScreen,
    options: { animation: 'none', gestureEnabled: false },
  },
  [MAIN_STACK.SEARCH]: { component: Search, options: { animation: 'fade' } },

  [MAIN_STACK.ACCOUNT]: { component: Account, options: slideIn },
  [MAIN_STACK.PREFERENCES]: { component: Preferences, options: slideIn },
  [MAIN_STACK.CONFIRMATION]: { component: Confirmation, options: slideIn },
  [MAIN_STACK.NOTIFICATIONS_PREFERENCES]: { component: NotificationPreferences, options: slideIn },
  [MAIN_STACK.PROFILE]: { component: Profile, options: slideIn },

  [MAIN_STACK.SECURITY]: { component: SecurityVerification },
  [MAIN_STACK.SIGN_UP_SUCCESS]: { component: SignUpSuccess },
  [MAIN_STACK.REKYC_DETAILS_VERIFICATION]: { component: DetailsVerification, options: riseIn },
  [MAIN_STACK.REKYC_SELFIE_VERIFICATION_FAILED]: { component: RekycSelfieFailed, options: riseIn },
  [MAIN_STACK.REKYC_SUCCESSFUL]: { component: RekycSuccessful, options: riseIn },
  [MAIN_STACK.PASSWORD_RESET_SUCCESS]: { component: ResetPasswordSuccess },
  [MAIN_STACK.NEW_PASSWORD]: { component: NewPassword },
  [MAIN_STACK.SIGN_UP]: { component: SignUp, options: riseIn },
  [MAIN_STACK.LOGIN]: { component: Login, options: riseIn },
  [MAIN_STACK.TOS]: { component: TermsOfUse },
  [MAIN_STACK.PRIVACY]: { component: PrivacyPolicy },
  [MAIN_STACK.FORGOT_PASSWORD]: { component: ForgotPassword },
  [MAIN_STACK.LINK_ACCOUNT]: { component: LinkAccount },
  [MAIN_STACK.EDIT_PROFILE]: { component: EditProfileFlow },
  [MAIN_STACK.INCOME_SOURCE]: {
    component: IncomeSource,
    initialParams: { step: 'accountOperator' },
  },
  [MAIN_STACK.FORGOT_EMAIL]: { component: OtpRequestForm },
  [MAIN_STACK.FORGOT_EMAIL_VERIFICATION]: { component: OtpRequestVerification },
  [MAIN_STACK.NRI_NOTICE]: { component: NriNotice },
};

/**
 * Made once at module level. Created while drawing, it would be a new component type each time,
 * and React would mount all screens anew.
 */
const Stack = createNativeStackNavigator();

export function MainStack() {
  // Both hooks sit above the navigator and draw nothing. They stop when the stack is unmounted,
  // for example while AppNavigator shows the maintenance screen.
  useDeepLinks();
  useDegradedModeRedirect();
  // The order of the entries does not decide what opens first; initialRouteName does. The route
  // name doubles as the React key, which is unique because object keys are.
  return (
    <Stack.Navigator initialRouteName={MAIN_STACK.MAIN} screenOptions={{ headerShown: false }}>
      {Object.entries(SCREENS).map(([name, screen]) => (
        <Stack.Screen key={name} name={name} {...screen} />
      ))}
    </Stack.Navigator>
  );
}
