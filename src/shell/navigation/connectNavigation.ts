import { StackActions } from '@react-navigation/native';
import { registerApiPorts } from '@/data/api/ports';
import { navigationRef } from './navigationRef';

/** Called at start-up: a logout begins in the data layer, and is seen here. */
export function connectNavigation() {
  registerApiPorts({
    navigation: {
      popToTop() {
        if (navigationRef.isReady()) navigationRef.dispatch(StackActions.popToTop());
      },
    },
  });
}
