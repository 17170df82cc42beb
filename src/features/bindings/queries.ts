/** Queries, writes and live channels, as features take them. */
export {
  useGetKycStatusFromGlobal,
  useProfileKycDetailsQuery,
  useRekycFlow,
} from '@/data/api/account/kycQueries';
export { useAllActiveLoginsQuery, useTokenRefreshQuery } from '@/data/api/account/sessionQueries';
export { useChartHistoryQuery } from '@/data/api/account/useChartHistoryQuery';
export { useLeverageQuery } from '@/data/api/account/useLeverageQuery';
export { useReferralCodeVerificationQuery } from '@/data/api/account/useReferralCodeVerificationQuery';
export { useStatsQuery } from '@/data/api/account/useStatsQuery';
export {
  useBankAccountQuery,
  useEquityChangeQuery,
  useFiatDepositsQuery,
  useFundsQuery,
  useSubAccountsEquityQuery,
  useWithdrawalLimitQuery,
  useWithdrawalsQuery,
  useWithdrawalTradingCreditsQuery,
} from '@/data/api/account/walletQueries';
export { useAssetsQuery } from '@/data/api/balances/useAssetsQuery';
export { useBalancesQuery } from '@/data/api/balances/useBalancesQuery';
export { useBalancesQueryUpdater } from '@/data/api/balances/useBalancesQueryUpdater';
export { useAppliedOffersQuery, useOffersQuery } from '@/data/api/content/offers';
export { useStoriesMutation, useStoriesQuery } from '@/data/api/content/stories';
export { useBannersQuery } from '@/data/api/content/useBannersQuery';
export { useBellAlertsQuery } from '@/data/api/content/useBellAlertsQuery';
export { useEventSummary } from '@/data/api/content/useEventSummary';
export {
  useCombosMarketQuery,
  useFuturesMarketQuery,
  useMoveOptionsMarketQuery,
  useOptionsMarketQuery,
} from '@/data/api/markets/marketQueries';
export { useRecentSearchQuery, useSearchQuery } from '@/data/api/markets/searchQueries';
export {
  useOptionsChainFormattedQuery,
  usePrefetchOptionsChainFormatted,
} from '@/data/api/options-chain/useOptionsChainFormattedQuery';
export { useOptionsChainQuery } from '@/data/api/options-chain/useOptionsChainQuery';
export { useOptionsExpiryInfoQuery } from '@/data/api/options-chain/useOptionsExpiryInfoQuery';
export {
  useProductQueryUpdater,
  useProductsRedactedQuery,
} from '@/data/api/products/useProductsRedactedQuery';
export {
  useDeleteAccountMutation,
  useDeleteAccountViaFreshdeskMutation,
} from '@/data/api/profile/accountDeletion';
export {
  useResendOtpMutation,
  useSendOtpMutation,
  useVerifyOtpMutation,
} from '@/data/api/profile/contactWrites';
export {
  useKycImportFromGlobalMutation,
  useReKycFaceAuthEnroll,
  useSourceIncomeMutation,
  useUpdateAddressConfig,
} from '@/data/api/profile/kycWrites';
export {
  useUpdateUserProfile,
  useUserPreferencesMutation,
  useUserProfileMutation,
} from '@/data/api/profile/profileWrites';
export { useProfileQuery, useUsersProfileQuery } from '@/data/api/profile/useProfileQuery';
export { useSaveSearchMutation } from '@/data/api/profile/useSaveSearchMutation';
export { useTradePreferencesQuery } from '@/data/api/profile/useTradePreferencesQuery';
export { useRemoveLogoutQueries } from '@/data/api/session/removeLogoutQueries';
export { useSettingsQuery } from '@/data/api/settings/useSettingsQuery';
export { useSpotIndicesQuery } from '@/data/api/settings/useSpotIndicesQuery';
export {
  useEmailVerification,
  useIpDetails,
  useLoginMutate,
  useMfaVerification,
  useOtpVerification,
  useResendEmailVerification,
  useSendVerificationCodeOnPhone,
} from '@/data/api/sign-in/login';
export { useLogoutFromAllSessionsMutation, useLogoutMutation } from '@/data/api/sign-in/logout';
export { useForgotPassword, useResetPasswordMutation } from '@/data/api/sign-in/passwords';
export {
  useRegisterEmailCodeResend,
  useSignUpMutation,
  useSignupEmailVerification,
} from '@/data/api/sign-in/signUp';
export { useGoogleUserInfo, useSocialAuthentication } from '@/data/api/sign-in/socialSignIn';
export { useProductsRedactedTickerQuery as useProductsTickerRedactedQuery } from '@/data/api/tickers/useProductsRedactedTickerQuery';
export { useSingleTickerQuery, useTickerQuery } from '@/data/api/tickers/useTickerQuery';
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
  useCloseAllPositionsMutation,
  useClosePositionMutation,
} from '@/data/api/trading/positions';
export { useLeverageMutation } from '@/data/api/trading/useLeverageMutation';
export { useTradePreferencesMutation } from '@/data/api/trading/useTradePreferencesMutation';
export { usePrivateChannelsSubscription } from '@/data/socket/account/usePrivateChannelsSubscription';
export { useAuthTokenSubscription } from '@/data/socket/authentication/useAuthTokenSubscription';
export { useLastTradedSubscription } from '@/data/socket/last-traded-price/useLastTradedSubscription';
export { useMarkPriceSubscription } from '@/data/socket/mark-price/useMarkPriceSubscription';
export {
  useAllTradesSubscription,
  useFundingRateSubscription,
  useL2OrderBookSubscription,
  useOrderBookSubscription,
} from '@/data/socket/market-channels/marketSubscriptions';
export { useNotionalValue } from '@/data/socket/selectors/useNotionalValue';
export { useSpotPriceSubscription as useSpotSubscription } from '@/data/socket/spot-price/useSpotPriceSubscription';
export { useTickerSubscription } from '@/data/socket/ticker/useTickerSubscription';
export { useNotificationsPrivateChannelsSubscription } from '@/data/socket/trade-notices/useNotificationsPrivateChannelsSubscription';
