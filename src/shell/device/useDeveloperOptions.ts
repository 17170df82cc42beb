import { isValidEnv } from '@/config/environment/environment';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { keyValueStore } from '@/config/storage/keyValueStorage';
import { buildManifest } from '@/platform/build-manifest';

export interface DeveloperOptions {
  env?: string;
  enableNetworkLogger: boolean;
  showQueryDevTools: boolean;
  enableDesktopDebugger: boolean;
  webviewUrl: string;
}

export const useDeveloperOptions = () => ({ updateDeveloperOptions });

/** Stores what the next start of a development build takes in place of its build settings. */
function updateDeveloperOptions(options: DeveloperOptions) {
  if (options.env && !isValidEnv(options.env)) return;
  const record = {
    ENABLE_NETWORK_LOGGER: options.enableNetworkLogger,
    ENABLE_DESKTOP_DEBUGGER: options.enableDesktopDebugger,
    ENV: options.env,
    SHOW_QUERY_DEVTOOLS: options.showQueryDevTools,
    WEBVIEW_URL: options.webviewUrl,
    version: buildManifest.jsVersion,
  };
  try {
    keyValueStore.set(STORAGE_KEYS.DEVELOPER_OPTIONS, JSON.stringify(record));
  } catch {
    // The next start is then like this one.
  }
}
