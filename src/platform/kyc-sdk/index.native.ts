import { NativeModules } from 'react-native';
import type { KycSdk } from './contract';

/** Absent when the build lacks the vendor's native half. */
export const kycSdk: KycSdk | undefined = NativeModules.Hyperkyc ?? undefined;
