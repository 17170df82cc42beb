import axios, {
  AxiosError,
  type AxiosInstance,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { baseUrl } from '@/config/environment/addresses';
import { OPEN_ENDPOINTS } from '@/config/environment/restPaths';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { buildManifest } from '@/platform/build-manifest';
import { hasNetwork } from '../cache/onlineFlag';
import { ApiError } from './ApiError';
import { requestEnded } from './failedRequests';
import { isNoAnswer } from './failureKind';
import { USUAL_LIMIT_MS } from './timeLimits';

/** Every failed request rejects with an `ApiError`. */
export type HttpClient = AxiosInstance;
/** Raw tokens by the storage key under which they also lie in the fast store. */
export type TokenMap = ReadonlyMap<string, string | undefined>;

const APP_SOURCE = 'mobile_app';
const APP_VERSION = buildManifest.jsVersion || 'unknown';
const METHODS_WITH_BODY = ['post', 'put', 'delete'];
const ABSOLUTE_ADDRESS = /^([a-z][a-z\d+.-]*:)?\/\//i;

/** They are sent all the same: the device may be wrong. */
const madeOffline = new WeakSet<InternalAxiosRequestConfig>();

/** Reads the map when a request leaves, so that a login or logout holds from the next request on. */
export function createHttpClient(env: string, tokens: TokenMap): HttpClient {
  const environmentUrl = baseUrl(env);
  const client = axios.create({
    baseURL: environmentUrl,
    timeout: USUAL_LIMIT_MS,
    // Otherwise a time limit goes by the code of a cancelled request.
    transitional: { clarifyTimeoutError: true },
    headers: { 'Content-Type': 'application/json; charset=utf-8' },
  });

  client.interceptors.request.use((request) => {
    const isForeign =
      request.baseURL !== environmentUrl || ABSOLUTE_ADDRESS.test(request.url ?? '');
    const { useMainAccountToken, ...params } = { ...request.params };
    const mainAccountToken = tokens.get(STORAGE_KEYS.MAIN_ACCOUNT_AUTH);

    if (isForeign) authorize(request, undefined);
    else if (useMainAccountToken && mainAccountToken) {
      authorize(request, mainAccountToken);
      request.params = params;
    } else {
      const isOpen = OPEN_ENDPOINTS.includes(request.url ?? '');
      authorize(request, isOpen ? undefined : tokens.get(STORAGE_KEYS.AUTH));
    }

    request.headers.set('X-App-Version', APP_VERSION);
    request.headers.set('X-App-Source', APP_SOURCE);
    if (METHODS_WITH_BODY.includes(request.method ?? '')) {
      request.data = { ...request.data, source: APP_SOURCE, version: APP_VERSION };
    }
    if (!hasNetwork()) madeOffline.add(request);
    return request;
  });

  const takeAnswer = (response: AxiosResponse) => {
    const { config, data, status } = response;
    if (isNoAnswer(data)) {
      const lost = new ApiError();
      requestEnded(lost);
      throw lost;
    }
    requestEnded();
    if (isRefusedWrite(response)) {
      throw new ApiError(data, status, { hadPresentToken: hadPresentToken(config, tokens) });
    }
    return response;
  };
  client.interceptors.response.use(takeAnswer, (failure: unknown) => {
    // A request that could not even be built is a fault of the client's own.
    if (!axios.isAxiosError(failure)) throw failure;
    const { code, config, response } = failure;
    const error = new ApiError(response?.data, response?.status, {
      hadPresentToken: hadPresentToken(config, tokens),
      isLate: code === AxiosError.ETIMEDOUT,
      wasOffline: !response && config !== undefined && madeOffline.has(config),
    });
    if (!axios.isCancel(failure)) requestEnded(error);
    throw error;
  });

  return client;
}

/** Nothing was written when the body says so, whatever the status says. */
const isRefusedWrite = ({ config, data }: AxiosResponse) =>
  METHODS_WITH_BODY.includes(config.method ?? '') && data?.success === false;

function authorize(request: InternalAxiosRequestConfig, token: string | undefined) {
  if (token) request.headers.set('Authorization', token);
  else request.headers.delete('Authorization');
}

/**
 * Not when it carried none, nor when its login has ended since or got another token. That of the main
 * account, which nobody renews, says nothing of the login.
 */
function hadPresentToken(request: InternalAxiosRequestConfig | undefined, tokens: TokenMap) {
  const sent = request?.headers.get('Authorization');
  return Boolean(sent) && sent === tokens.get(STORAGE_KEYS.AUTH);
}
