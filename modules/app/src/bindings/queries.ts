/** Queries, writes and live channels, as features take them. */
export {
  useGetKycStatusFromGlobal,
  useProfileKycDetailsQuery,
  useRekycFlow,
} from '@app/api/account/kycQueries';
export { useAllActiveLoginsQuery, useTokenRefreshQuery } from '@app/api/account/sessionQueries';
export { useChartHistoryQuery } from '@app/api/account/useChartHistoryQuery';
export { useLeverageQuery } from '@app/api/account/useLeverageQuery';
export { useReferralCodeVerificationQuery } from '@app/api/account/useReferralCodeVerificationQuery';
export { useStatsQuery } from '@app/api/account/useStatsQuery';
export {
  useBankAccountQuery,
  useEquityChangeQuery,
  useFiatDepositsQuery,
  useFundsQuery,
  useSubAccountsEquityQuery,
  useWithdrawalLimitQuery,
  useWithdrawalsQuery,
  useWithdrawalTradingCreditsQuery,
} from '@app/api/account/walletQueries';
export { useAssetsQuery } from '@app/api/balances/useAssetsQuery';
export { useBalancesQuery } from '@app/api/balances/useBalancesQuery';
export { useBalancesQueryUpdater } from '@app/api/balances/useBalancesQueryUpdater';
export { useAppliedOffersQuery, useOffersQuery } from '@app/api/content/offers';
export { useStoriesMutation, useStoriesQuery } from '@app/api/content/stories';
export { useBannersQuery } from '@app/api/content/useBannersQuery';
export { useBellAlertsQuery } from '@app/api/content/useBellAlertsQuery';
export { useEventSummary } from '@app/api/content/useEventSummary';
export {
  useCombosMarketQuery,
  useFuturesMarketQuery,
  useMoveOptionsMarketQuery,
  useOptionsMarketQuery,
} from '@app/api/markets/marketQueries';
export { useRecentSearchQuery, useSearchQuery } from '@app/api/markets/searchQueries';
export {
  useOptionsChainFormattedQuery,
  usePrefetchOptionsChainFormatted,
} from '@app/api/options-chain/useOptionsChainFormattedQuery';
export { useOptionsChainQuery } from '@app/api/options-chain/useOptionsChainQuery';
export { useOptionsExpiryInfoQuery } from '@app/api/options-chain/useOptionsExpiryInfoQuery';
export {
  useProductQueryUpdater,
  useProductsRedactedQuery,
} from '@app/api/products/useProductsRedactedQuery';
export {
  useDeleteAccountMutation,
  useDeleteAccountViaFreshdeskMutation,
} from '@app/api/profile/accountDeletion';
export {
  useResendOtpMutation,
  useSendOtpMutation,
  useVerifyOtpMutation,
} from '@app/api/profile/contactWrites';
export {
  useKycImportFromGlobalMutation,
  useReKycFaceAuthEnroll,
  useSourceIncomeMutation,
  useUpdateAddressConfig,
} from '@app/api/profile/kycWrites';
export {
  useUpdateUserProfile,
  useUserPreferencesMutation,
  useUserProfileMutation,
} from '@app/api/profile/profileWrites';
export { useProfileQuery, useUsersProfileQuery } from '@app/api/profile/useProfileQuery';
export { useSaveSearchMutation } from '@app/api/profile/useSaveSearchMutation';
export { useTradePreferencesQuery } from '@app/api/profile/useTradePreferencesQuery';
export { useRemoveLogoutQueries } from '@app/api/session/removeLogoutQueries';
export { useSettingsQuery } from '@app/api/settings/useSettingsQuery';
export { useSpotIndicesQuery } from '@app/api/settings/useSpotIndicesQuery';
export {
  useEmailVerification,
  useIpDetails,
  useLoginMutate,
  useMfaVerification,
  useOtpVerification,
  useResendEmailVerification,
  useSendVerificationCodeOnPhone,
} from '@app/api/sign-in/login';
export { useLogoutFromAllSessionsMutation, useLogoutMutation } from '@app/api/sign-in/logout';
export { useForgotPassword, useResetPasswordMutation } from '@app/api/sign-in/passwords';
export {
  useRegisterEmailCodeResend,
  useSignUpMutation,
  useSignupEmailVerification,
} from '@app/api/sign-in/signUp';
export { useGoogleUserInfo, useSocialAuthentication } from '@app/api/sign-in/socialSignIn';
export { useProductsRedactedTickerQuery as useProductsTickerRedactedQuery } from '@app/api/tickers/useProductsRedactedTickerQuery';
export { useSingleTickerQuery, useTickerQuery } from '@app/api/tickers/useTickerQuery';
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
  useCloseAllPositionsMutation,
  useClosePositionMutation,
} from '@app/api/trading/positions';
export { useLeverageMutation } from '@app/api/trading/useLeverageMutation';
export { useTradePreferencesMutation } from '@app/api/trading/useTradePreferencesMutation';
export { usePrivateChannelsSubscription } from '@app/socket/account/usePrivateChannelsSubscription';
export { useAuthTokenSubscription } from '@app/socket/authentication/useAuthTokenSubscription';
export { useLastTradedSubscription } from '@app/socket/last-traded-price/useLastTradedSubscription';
export { useMarkPriceSubscription } from '@app/socket/mark-price/useMarkPriceSubscription';
export {
  useAllTradesSubscription,
  useFundingRateSubscription,
  useL2OrderBookSubscription,
  useOrderBookSubscription,
} from '@app/socket/market-channels/marketSubscriptions';
export { useNotionalValue } from '@app/socket/selectors/useNotionalValue';
export { useSpotPriceSubscription as useSpotSubscription } from '@app/socket/spot-price/useSpotPriceSubscription';
export { useTickerSubscription } from '@app/socket/ticker/useTickerSubscription';
export { useNotificationsPrivateChannelsSubscription } from '@app/socket/trade-notices/useNotificationsPrivateChannelsSubscription';
