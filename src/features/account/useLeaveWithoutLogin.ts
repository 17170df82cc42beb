import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';

/** A login also ends by itself, or on a page opened from here. The screen would then be nobody's. */
export function useLeaveWithoutLogin() {
  const { isAuthenticated } = useAuthToken();
  const { navigate } = useAppNavigation();
  useFocusEffect(
    useCallback(() => {
      if (!isAuthenticated) navigate(MAIN_STACK.HOME);
    }, [isAuthenticated, navigate]),
  );
}
