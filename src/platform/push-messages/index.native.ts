/*
 * Connects the client to Firebase messaging. Each function loads the library only after the build
 * manifest has told that Firebase is there; otherwise the token is empty and the other two do
 * nothing.
 */
import type { RemoteMessage } from '@react-native-firebase/messaging';
import { buildManifest } from '@/platform/build-manifest';
import type { HandlePush, PushMessage, PushMessages } from './contract';

export const pushMessages: PushMessages = {
  async readToken() {
    if (!buildManifest.hasFirebase) return '';
    const sdk = await import('@react-native-firebase/messaging');
    return sdk.getToken(sdk.getMessaging());
  },
  async deleteToken() {
    if (!buildManifest.hasFirebase) return;
    const sdk = await import('@react-native-firebase/messaging');
    await sdk.deleteToken(sdk.getMessaging());
  },
  listen(handlers) {
    // Inside the method this name means the function below, not the method itself. Nobody waits
    // for it, so a failed import ends here.
    if (buildManifest.hasFirebase) listen(handlers).catch(() => {});
  },
};

async function listen({ onForeground, onBackground }: Parameters<PushMessages['listen']>[0]) {
  const sdk = await import('@react-native-firebase/messaging');
  const messaging = sdk.getMessaging();
  if (!sdk.isDeviceRegisteredForRemoteMessages(messaging)) {
    // Not awaited, so that the handlers are set without delay, even if registering fails.
    sdk.registerDeviceForRemoteMessages(messaging).catch(() => {});
  }
  sdk.setBackgroundMessageHandler(messaging, received(onBackground));
  sdk.onMessage(messaging, received(onForeground));
}

/** The service sends texts only, though the library's type allows for records. */
const received = (handle: HandlePush) => (message: RemoteMessage) => handle(message as PushMessage);
