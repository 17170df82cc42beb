/*
 * Passes log lines, errors and user data to Crashlytics. Each method goes through one helper,
 * which loads the library at the first call and does nothing in a build without Firebase.
 */
import type { Crashlytics } from '@react-native-firebase/crashlytics';
import { buildManifest } from '@/platform/build-manifest';
import type { CrashLogs } from './contract';

type Sdk = typeof import('@react-native-firebase/crashlytics');

let loading: Promise<Sdk> | undefined;

/** Calls keep their order. */
async function tell(call: (sdk: Sdk, client: Crashlytics) => unknown) {
  if (!buildManifest.hasFirebase) return;
  // The promise is shared, so calls made during loading wait for the same import and go on in the
  // order they came.
  loading ??= import('@react-native-firebase/crashlytics');
  const sdk = await loading;
  await call(sdk, sdk.getCrashlytics());
}

export const crashLogs: CrashLogs = {
  log(line) {
    // This method returns no promise, so a failure must end here; the setters leave theirs to the
    // caller.
    tell((sdk, client) => sdk.log(client, line)).catch(() => {});
  },
  recordError(error) {
    tell((sdk, client) => sdk.recordError(client, error)).catch(() => {});
  },
  setUserId: (id) => tell((sdk, client) => sdk.setUserId(client, id)),
  setAttribute: (name, value) => tell((sdk, client) => sdk.setAttribute(client, name, value)),
  setAttributes: (attributes) => tell((sdk, client) => sdk.setAttributes(client, attributes)),
  setCollectionEnabled: (isEnabled) =>
    tell((sdk, client) => sdk.setCrashlyticsCollectionEnabled(client, isEnabled)),
};
