/** The writes that sign-in, account and trade screens send. */
export {
  useUpdateProfileRequestMutation,
  useVerifyProfileUpdateMutation,
} from '@/data/api/profile/contactWrites';
export {
  useReKycFaceAuthEnroll,
  useSourceIncomeMutation,
  useUpdateAddressConfig,
} from '@/data/api/profile/kycWrites';
export {
  useUserPreferencesMutation,
  useUserProfileMutation,
} from '@/data/api/profile/profileWrites';
export { useSaveSearchMutation } from '@/data/api/profile/useSaveSearchMutation';
export {
  useConsentLoginMutate,
  useEmailVerification,
  useIpDetails,
  useLoginMutate,
  useMfaVerification,
  useResendEmailVerification,
  useSendVerificationCodeOnPhone,
} from '@/data/api/sign-in/login';
export { useLogoutMutation } from '@/data/api/sign-in/logout';
export { useForgotPassword, useResetPasswordMutation } from '@/data/api/sign-in/passwords';
export {
  useRegisterEmailCodeResend,
  useSignUpMutation,
  useSignupEmailVerification,
} from '@/data/api/sign-in/signUp';
export {
  useGoogleUserInfo,
  useLinkAccount,
  useSocialAuthentication,
} from '@/data/api/sign-in/socialSignIn';
export {
  useCancelAllOrdersMutation,
  useCancelOrderMutation,
  useEstimateMarginForOrderMutation as useEstimateMarginForOrder,
  usePlaceOrderMutation,
  useUpdateOrderMutation,
} from '@/data/api/trading/orders';
export {
  useAutoMarginTopUpMutation,
  useChangeMarginMutation,
  useClosePositionMutation,
} from '@/data/api/trading/positions';
export { useLeverageMutation } from '@/data/api/trading/useLeverageMutation';
export { useTradePreferencesMutation } from '@/data/api/trading/useTradePreferencesMutation';
