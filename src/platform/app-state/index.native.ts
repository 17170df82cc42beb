import { AppState as PhoneAppState } from 'react-native';
import type { AppState, AppStateName } from './contract';

/** Just after the start iOS may not know the state yet. */
const nameOf = (state: string | null): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const appState: AppState = {
  current: () => nameOf(PhoneAppState.currentState),
  subscribe(onChange) {
    const subscription = PhoneAppState.addEventListener('change', (state) =>
      onChange(nameOf(state)),
    );
    return () => subscription.remove();
  },
};
