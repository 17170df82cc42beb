import { useEffect } from 'react';
import { SEND_MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { type MainWebViewRef, sendToPage } from '@/shell/bridge/mainWebView';
import { useAutoDetectMobileOTP } from '@/shell/device/useAutoDetectMobileOTP';

/** Reads codes out of text messages for the page, which gets each code once. */
export function useSmsCodes(webView: MainWebViewRef) {
  const { hashCode, otp, ...reader } = useAutoDetectMobileOTP();
  useEffect(() => {
    if (hashCode) sendToPage(SEND_MESSAGE_TYPE.MOBILE_OTP_HASH_CODE, { hashCode }, webView);
  }, [hashCode, webView]);
  useEffect(() => {
    if (otp) sendToPage(SEND_MESSAGE_TYPE.MOBILE_OTP_RECEIVED, { otp }, webView);
  }, [otp, webView]);
  return reader;
}
