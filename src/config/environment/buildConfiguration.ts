import { STORAGE_KEYS } from '../names/storageKeys';
import { keyValueStore } from '../storage/keyValueStorage';
import { buildSettings } from './buildSettings';
import {
  DEFAULT_ENV,
  type EnvironmentName,
  isEnvironmentName,
  isValidEnv,
} from './environmentNames';

/** What a build fixes about itself, and what the menu of a development build can change. */
export interface BuildConfiguration {
  ENV: EnvironmentName;
  ENABLE_NETWORK_LOGGER: boolean;
  SHOW_QUERY_INSPECTOR: boolean;
  ENABLE_DESKTOP_DEBUGGER: boolean;
  /** Start address of the web application; absent for that of the environment. */
  WEBVIEW_URL?: string;
}

export const buildConfiguration: BuildConfiguration = {
  ENV: builtEnvironment(),
  ENABLE_NETWORK_LOGGER: buildSettings.networkLogger,
  SHOW_QUERY_INSPECTOR: buildSettings.queryInspector,
  ENABLE_DESKTOP_DEBUGGER: buildSettings.desktopDebugger,
  ...(buildSettings.isProductionBuild ? undefined : readDeveloperOptions()),
};

function builtEnvironment(): EnvironmentName {
  const name = buildSettings.environment || DEFAULT_ENV;
  // A misspelt test environment must not end up on the real exchange.
  if (!isEnvironmentName(name)) throw new Error(`EXPO_PUBLIC_ENV: no environment "${name}"`);
  return name;
}

/** The choices of the developer menu, as it stored them before it restarted the client. */
function readDeveloperOptions(): BuildConfiguration | undefined {
  try {
    const stored = keyValueStore.getString(STORAGE_KEYS.DEVELOPER_OPTIONS);
    const options: Record<string, unknown> = JSON.parse(stored ?? '{}');
    if (!isValidEnv(options.ENV)) return undefined;
    return {
      ENV: options.ENV,
      ENABLE_NETWORK_LOGGER: options.ENABLE_NETWORK_LOGGER === true,
      SHOW_QUERY_INSPECTOR: options.SHOW_QUERY_DEVTOOLS === true,
      ENABLE_DESKTOP_DEBUGGER: options.ENABLE_DESKTOP_DEBUGGER === true,
      // The login goes into the page at this address.
      WEBVIEW_URL: isWebAddress(options.WEBVIEW_URL) ? options.WEBVIEW_URL : undefined,
    };
  } catch {
    return undefined;
  }
}

function isWebAddress(value: unknown): value is string {
  return typeof value === 'string' && /^https?:\/\//i.test(value);
}
