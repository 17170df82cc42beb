import { DeviceEventEmitter, NativeModules } from 'react-native';
import type { SmsCodes } from './contract';

interface OtpVerify {
  getHash(): Promise<string[]>;
  /** Waits for one message, five minutes at most. */
  getOtp(): Promise<boolean>;
}

const RECEIVED = 'com.faizalshap.otpVerify:otpReceived';

/** Absent on iOS, which offers codes above the keyboard, and in builds without the library. */
const otpVerify: OtpVerify | undefined = NativeModules.OtpVerify ?? undefined;

export const smsCodes: SmsCodes = {
  readAppHashes: async () => (await otpVerify?.getHash()) ?? [],
  listen(onMessage) {
    const waitForNext = () => otpVerify?.getOtp().catch(() => {});
    // The end of the five minutes is reported like a message.
    const subscription = DeviceEventEmitter.addListener(RECEIVED, (text: string) => {
      onMessage(text);
      waitForNext();
    });
    waitForNext();
    return () => subscription.remove();
  },
};
