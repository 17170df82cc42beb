/** The writes that sign-in, account and trade screens send. */
export {
  useUpdateProfileRequestMutation,
  useVerifyProfileUpdateMutation,
} from '@app/api/profile/contactWrites';
export {
  useReKycFaceAuthEnroll,
  useSourceIncomeMutation,
  useUpdateAddressConfig,
} from '@app/api/profile/kycWrites';
export { useUserPreferencesMutation, useUserProfileMutation } from '@app/api/profile/profileWrites';
export { useSaveSearchMutation } from '@app/api/profile/useSaveSearchMutation';
export {
  useConsentLoginMutate,
  useEmailVerification,
  useIpDetails,
  useLoginMutate,
  useMfaVerification,
  useResendEmailVerification,
  useSendVerificationCodeOnPhone,
} from '@app/api/sign-in/login';
export { useLogoutMutation } from '@app/api/sign-in/logout';
export { useForgotPassword, useResetPasswordMutation } from '@app/api/sign-in/passwords';
export {
  useRegisterEmailCodeResend,
  useSignUpMutation,
  useSignupEmailVerification,
} from '@app/api/sign-in/signUp';
export {
  useGoogleUserInfo,
  useLinkAccount,
  useSocialAuthentication,
} from '@app/api/sign-in/socialSignIn';
export {
  useCancelAllOrdersMutation,
  useCancelOrderMutation,
  useEstimateMarginForOrderMutation as useEstimateMarginForOrder,
  usePlaceOrderMutation,
  useUpdateOrderMutation,
} from '@app/api/trading/orders';
export {
  useAutoMarginTopUpMutation,
  useChangeMarginMutation,
  useClosePositionMutation,
} from '@app/api/trading/positions';
export { useLeverageMutation } from '@app/api/trading/useLeverageMutation';
export { useTradePreferencesMutation } from '@app/api/trading/useTradePreferencesMutation';
