import { mapValues } from 'es-toolkit/object/mapValues';
import { pickBy } from 'es-toolkit/object/pickBy';
import { buildSettings } from './buildSettings';
import type { EnvironmentName } from './environmentNames';
import { SERVERS, sandboxOrigin } from './servers';

type AddressTable = Readonly<Record<EnvironmentName, string>>;

export const API_URLS: AddressTable = mapValues(SERVERS, ({ api }) => api);
export const SOCKET_URLS: AddressTable = mapValues(SERVERS, ({ socket }) => socket);
/** Environments without a row use the main socket for everything. */
export const SOCKET_V2_URLS: Partial<AddressTable> = pickBy(
  mapValues(SERVERS, ({ socketV2 }) => socketV2 ?? ''),
  Boolean,
);

/** Pictures: banners and coin icons. */
export const STATIC_URL = sandboxOrigin || buildSettings.sites.staticFiles;
/** The copy of the exchange's settings. */
export const STATIC_PAGES_URL = sandboxOrigin || buildSettings.sites.staticPages;

const SIGN_IN_URLS: AddressTable = mapValues(SERVERS, ({ signIn }) => signIn);

export const baseUrl = (env: string) => rowOf(API_URLS, env);
export const socketUrl = (env: string) => rowOf(SOCKET_URLS, env);
/** Where a social sign-in returns to. */
export const webAppBaseUrl = (env: string) => rowOf(SIGN_IN_URLS, env);

function rowOf(table: Readonly<Record<string, string>>, env: string): string | undefined {
  return table[env];
}
