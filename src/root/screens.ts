/** The screens that code from outside may register; some have no route of their own here. */
export { CountrySelector } from '@/features/auth/CountrySelector';
export { ForgotPassword } from '@/features/auth/ForgotPassword';
export { Login } from '@/features/auth/Login';
export { NewPassword } from '@/features/auth/NewPassword';
export { ResetPasswordSuccess } from '@/features/auth/ResetPasswordSuccess';
export { SecurityVerification } from '@/features/auth/SecurityVerification';
export { SignUp } from '@/features/auth/SignUp';
export { SignUpSuccess as SignupSuccess } from '@/features/auth/SignUpSuccess';
export { HomeTab } from '@/features/home/HomeTab';
export { OptionsTabScreen as OptionsTab } from '@/features/markets/OptionsTabScreen';
export { Search } from '@/features/markets/Search';
export { TradeTab } from '@/features/trade/TradeTab';
export { PrivacyPolicy } from '@/features/web-host/PrivacyPolicy';
export { TermsOfUse } from '@/features/web-host/TermsOfUse';
export { DegradedModeNotifyScreen } from '@/shell/status/degraded-mode/DegradedModeNotifyScreen';
