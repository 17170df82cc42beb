import type { HandleScriptErrors } from './contract';

interface GlobalErrors {
  setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void;
}

/** Takes the place of the handler that would end the app, in development builds too. */
export const handleScriptErrors: HandleScriptErrors = (onError) => {
  const { ErrorUtils } = globalThis as typeof globalThis & { ErrorUtils?: GlobalErrors };
  ErrorUtils?.setGlobalHandler((error) => onError(error));
};
