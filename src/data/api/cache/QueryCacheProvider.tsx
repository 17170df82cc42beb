/*
 * Puts the query client and the HTTP client around the component tree. The HTTP provider sits
 * inside the query provider, so it and what lies below can reach the cache. The wrapper fills in
 * the shared client, the environment and the session's tokens.
 */
import { type QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { enableMapSet } from 'immer';
import type { ReactNode } from 'react';
import { ENV, SHOW_QUERY_INSPECTOR } from '@/config/environment/environment';
import { HttpClientProvider } from '../http/HttpClientProvider';
import type { TokenMap } from '../http/httpClient';
import { authTokenMap } from '../session/authTokenMap';
import { QueryInspector } from './QueryInspector';
import { queryClient as sharedClient } from './queryClient';
import { useOnlineManager } from './useOnlineManager';

// Lets every store that updates through drafts hold maps and sets.
enableMapSet();

/**
 * Everything comes from outside, so a tree can be given a client and tokens of its own.
 */
interface QueryCacheProviderProps {
  queryClient: QueryClient;
  env: string;
  authTokenMap: TokenMap;
  children: ReactNode;
}

export function QueryCacheProvider(props: QueryCacheProviderProps) {
  const { queryClient, env, authTokenMap, children } = props;
  return (
    <QueryClientProvider client={queryClient}>
      <HttpClientProvider env={env} authTokenMap={authTokenMap}>
        {children}
      </HttpClientProvider>
    </QueryClientProvider>
  );
}

/** The shared cache and the tokens of the session, for the root. */
export function QueryCacheProviderWrapper({ children }: { children: ReactNode }) {
  // Runs above the provider that this component draws, so it cannot take the query client from
  // that context. The inspector does need it and is therefore drawn inside.
  useOnlineManager();
  return (
    <QueryCacheProvider queryClient={sharedClient} env={ENV} authTokenMap={authTokenMap}>
      {children}
      {SHOW_QUERY_INSPECTOR && <QueryInspector />}
    </QueryCacheProvider>
  );
}
