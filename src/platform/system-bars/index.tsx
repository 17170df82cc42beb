import { UnistylesRuntime } from 'react-native-unistyles';
import type { SystemBars as Contract, ImitateSystemBars } from './contract';

/** A browser's bars are its own. */
export const SystemBars: Contract = () => null;

/** What phones keep free for their bars, in points. The page around the client draws the bars. */
const IMITATED_PHONES: Partial<Record<string, { top: number; bottom: number }>> = {
  'cut-out': { top: 59, bottom: 34 },
  android: { top: 24, bottom: 48 },
};

/** `?bars=cut-out` or `?bars=android` in the address lays the client out as on such a phone. */
export const imitateSystemBars: ImitateSystemBars = () => {
  const name = new URLSearchParams(globalThis.location?.search).get('bars') ?? '';
  const bars = IMITATED_PHONES[name];
  if (!bars) return;
  const insets = { ...bars, left: 0, right: 0, ime: 0 };
  Object.defineProperty(UnistylesRuntime, 'insets', { get: () => insets });
};
