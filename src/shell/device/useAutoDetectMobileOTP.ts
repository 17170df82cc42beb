import { useCallback, useEffect, useRef, useState } from 'react';
import { log } from '@/config/reporting/log';
import { smsCodes } from '@/platform/sms-codes';

export const OTP_RETIEVAL_REGEX = /\d{6}/;

/** Takes one-time codes out of the text messages that the phone hands to the client. */
export function useAutoDetectMobileOTP() {
  const [otp, setOtp] = useState('');
  const [hashCode, setHashCode] = useState('');
  const stop = useRef<() => void>(undefined);

  const removeSMSListener = useCallback(() => {
    stop.current?.();
    stop.current = undefined;
  }, []);

  const listenToOTPSMS = useCallback(() => {
    removeSMSListener();
    stop.current = smsCodes.listen((message) => {
      const code = OTP_RETIEVAL_REGEX.exec(message)?.[0];
      if (code) setOtp(code);
    });
  }, [removeSMSListener]);

  /** What the server must end its message with for the phone to hand it over. */
  const generateAppHashCodeForOTP = useCallback(async () => {
    try {
      const [first] = await smsCodes.readAppHashes();
      if (first) setHashCode(first);
    } catch (error) {
      log.info('generateAppHashCodeForOTP', error);
    }
  }, []);

  useEffect(() => removeSMSListener, [removeSMSListener]);

  return { generateAppHashCodeForOTP, hashCode, listenToOTPSMS, otp, removeSMSListener };
}
