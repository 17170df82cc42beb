import type { AppState } from './contract';

/** A browser's client is in the background while its tab or window is out of sight. */
const current = () => (globalThis.document?.hidden ? 'background' : 'active');

export const appState: AppState = {
  current,
  subscribe(onChange) {
    const report = () => onChange(current());
    globalThis.document?.addEventListener('visibilitychange', report);
    return () => globalThis.document?.removeEventListener('visibilitychange', report);
  },
};
