import type { HandleScriptErrors } from './contract';

export const handleScriptErrors: HandleScriptErrors = (onError) => {
  // An error without a value comes from another origin's script, or is the notice of a late layout.
  globalThis.addEventListener?.('error', ({ error }) => {
    if (error) onError(error);
  });
  globalThis.addEventListener?.('unhandledrejection', ({ reason }) => onError(reason));
};
