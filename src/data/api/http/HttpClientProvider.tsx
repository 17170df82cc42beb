import axios from 'axios';
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { createHttpClient, type HttpClient, type TokenMap } from './httpClient';

const HttpClientContext = createContext<HttpClient>(axios.create());

interface HttpClientProviderProps {
  env: string;
  authTokenMap: TokenMap;
  children: ReactNode;
}

export function HttpClientProvider({ env, authTokenMap, children }: HttpClientProviderProps) {
  const client = useMemo(() => createHttpClient(env, authTokenMap), [env, authTokenMap]);
  return <HttpClientContext value={client}>{children}</HttpClientContext>;
}

/** The exchange's client; outside a provider a bare one that knows neither address nor token. */
export const useHttpClient = () => useContext(HttpClientContext);
