import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

export interface AppNavigation {
  /**
   * Returns to the screen when it is open, closing what lies over it, and opens it otherwise. Reaches
   * the main tabs from everywhere. A name that no navigator has changes nothing.
   */
  navigate(screen: string, params?: object): void;
  /** Opens the screen anew, over all others. */
  push(screen: string, params?: object): void;
  goBack(): void;
  /** Back to the main tabs. */
  popToTop(): void;
  /** Whether the calling screen is the one in front. */
  isFocused(): boolean;
}

/** The way between screens. The object stays the same as long as the calling screen does. */
export function useAppNavigation(): AppNavigation {
  const navigation = useNavigation();
  return useMemo(
    () => ({
      navigate: (name, params) =>
        navigation.dispatch(CommonActions.navigate(name, params, { pop: true })),
      push: (name, params) => navigation.dispatch(StackActions.push(name, params)),
      goBack: () => navigation.goBack(),
      popToTop: () => navigation.dispatch(StackActions.popToTop()),
      isFocused: () => navigation.isFocused(),
    }),
    [navigation],
  );
}
