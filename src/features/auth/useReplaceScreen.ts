import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

/** Puts another screen in the place of the calling one; does nothing once that has been left. */
export function useReplaceScreen() {
  const navigation = useNavigation();
  return useCallback(
    (name: string, params?: object) =>
      navigation.dispatch((state) => ({
        ...StackActions.replace(name, params),
        target: state.key,
      })),
    [navigation],
  );
}
