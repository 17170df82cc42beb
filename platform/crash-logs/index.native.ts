import {
  type Crashlytics,
  getCrashlytics,
  log,
  setAttribute,
  setCrashlyticsCollectionEnabled,
} from '@react-native-firebase/crashlytics';
import type { CrashLogs } from './contract';

let client: Crashlytics | undefined;

/** Throws in a build without the files of a Firebase project. */
function service(): Crashlytics {
  client ??= getCrashlytics();
  return client;
}

export const crashLogs: CrashLogs = {
  log(line) {
    try {
      log(service(), line);
    } catch {
      // The service is off.
    }
  },
  async setAttribute(name, value) {
    await setAttribute(service(), name, value);
  },
  async setCollectionEnabled(isEnabled) {
    await setCrashlyticsCollectionEnabled(service(), isEnabled);
  },
};
