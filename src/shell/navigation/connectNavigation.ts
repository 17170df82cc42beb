import { StackActions } from '@react-navigation/native';
import { registerApiPorts } from '@/data/api/ports';
import { sendToPage } from '@/shell/bridge/mainWebView';
import { navigationRef } from './navigationRef';

/** Called at start-up: a logout begins in the data layer, and is seen here and on the hosted page. */
export function connectNavigation() {
  registerApiPorts({
    navigation: {
      popToTop() {
        if (navigationRef.isReady()) navigationRef.dispatch(StackActions.popToTop());
      },
    },
    hostedPage: { sendMessage: sendToPage },
  });
}
