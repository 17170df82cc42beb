import type { Any, Fields, Work } from '../any';
import type { Host } from '../host';
import type { NativeTable } from '../nativeTable';

export interface Insets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

/** The Android versions that it can run, by their API levels. */
export const ANDROID_RELEASES = { 28: '9', 35: '15' };
export type ApiLevel = keyof typeof ANDROID_RELEASES;

/** What kind of phone it is, and what app runs on it. */
export interface Facts {
  table: NativeTable;
  apiLevel: ApiLevel;
  width: number;
  height: number;
  scale: number;
  insets: Insets;
  hasScreenReader: boolean;
  /** Whether the user has started the app, and not the system. */
  isOpened: boolean;
  /** Switches of React Native and of its animations, as a release sets them. */
  flags: Fields;
  animationFlags: Fields;
  expoConfig: Fields;
}

/** The native half, seen from the files of this folder. Each adds its part. */
export interface NativeHalf {
  host: Host;
  facts: Facts;
  isInFront: boolean;
  /** Work that the system has given to the app, with a window or without. */
  openTasks: number;
  fail(error: Any, isFatal?: boolean): void;
  /** Errors go where the engine would send them. */
  guarded(work: Work): Work;
  later(work: Work, ms?: number): number;
  /** An event of the native half, to whoever listens in the script. */
  emit(name: string, body: Any): void;
  setInFront(isInFront: boolean): void;
  /** Runs the timers that have waited for it. */
  wake(): void;
}

export const stateOf = ({ isInFront }: NativeHalf) => ({
  app_state: isInFront ? 'active' : 'background',
});

export const shortly = (value: unknown): string => {
  try {
    const withoutFunctions = (_key: string, part: unknown) =>
      typeof part === 'function' ? 'ƒ' : part;
    return (JSON.stringify(value, withoutFunctions) ?? '').slice(0, 2000);
  } catch {
    return '…';
  }
};

const KINDS = ['string', 'number', 'boolean', 'array', 'object', 'function'];
export const kindOf = (value: unknown) => (Array.isArray(value) ? 'array' : typeof value);
/** Whether a value is of another kind than a spec names. Of kinds without a check nothing is known. */
export const isOfOtherKind = (value: unknown, kind: string) =>
  KINDS.includes(kind) && kindOf(value) !== kind;
