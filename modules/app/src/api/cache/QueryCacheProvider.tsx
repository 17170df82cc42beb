/*
 * Puts the query cache and the HTTP client within reach of everything rendered below, and turns on
 * immer's support for maps and sets as soon as the module loads.
 */
import { type QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { enableMapSet } from 'immer';
import type { ReactNode } from 'react';
import { HttpClientProvider } from '../http/HttpClientProvider';
import type { TokenMap } from '../http/httpClient';

// Lets every store that updates through drafts hold maps and sets.
enableMapSet();

interface QueryCacheProviderProps {
  /**
   * Comes from the caller, so cached replies survive a remount as long as the same client is
   * passed.
   */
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
