import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** For a query's `notifyOnChangeProps`: its updates do not redraw a screen that is out of sight. */
export function useFocusNotifyOnChangeProps() {
  const isFocused = useRef(true);
  useFocusEffect(
    useCallback(() => {
      isFocused.current = true;
      return () => {
        isFocused.current = false;
      };
    }, []),
  );
  return useCallback(() => (isFocused.current ? undefined : []), []);
}
