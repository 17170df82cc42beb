/*
 * Turns an environment name and two tokens into one context value that components read through
 * `useEnvironment`. The wrapper feeds the provider from the build's environment and the stored
 * login, so a token written to or removed from storage flows down to every reader of the context.
 */
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { baseUrl, socketUrl } from '@/config/environment/addresses';
import { ENV } from '@/config/environment/environment';
import { useAuthToken } from './useAuthToken';

export interface AppEnvironment {
  baseApiUrl: string | undefined;
  baseSocketUrl: string | undefined;
  env: string;
  /**
   * Derived from `token` alone: an empty text, which is the default of the stored token, counts as
   * logged out.
   */
  isAuthenticated: boolean;
  mainAccountToken: string | undefined;
  token: string | undefined;
}

/**
 * Has no usable default, which is how `useEnvironment` notices that no provider is above it.
 */
const EnvironmentContext = createContext<AppEnvironment | undefined>(undefined);

interface EnvironmentProviderProps {
  environment: string;
  token: string | undefined;
  mainAccountToken: string | undefined;
  children: ReactNode;
}

export function EnvironmentProvider(props: EnvironmentProviderProps) {
  const { environment: env, token, mainAccountToken, children } = props;
  // Keeps the same object until one of the three inputs changes; a new one on each render would
  // redraw all readers of the context.
  const value = useMemo(
    () => ({
      baseApiUrl: baseUrl(env),
      baseSocketUrl: socketUrl(env),
      env,
      isAuthenticated: Boolean(token),
      mainAccountToken,
      token,
    }),
    [env, token, mainAccountToken],
  );
  return <EnvironmentContext value={value}>{children}</EnvironmentContext>;
}

/** The environment of this build and the stored login, for the root. */
export function EnvironmentProviderWrapper({ children }: { children: ReactNode }) {
  const { authToken, mainAccountToken } = useAuthToken();
  return (
    <EnvironmentProvider environment={ENV} token={authToken} mainAccountToken={mainAccountToken}>
      {children}
    </EnvironmentProvider>
  );
}

export function useEnvironment(): AppEnvironment {
  const value = useContext(EnvironmentContext);
  if (!value) throw new Error('useEnvContext must be inside a Provider with a value');
  return value;
}
