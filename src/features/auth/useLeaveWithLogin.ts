import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { MAIN_STACK } from '@/config/names/routeNames';
import { presentLogin } from '@/data/api/session/presentLogin';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';

/**
 * For a screen that tells or asks something of one user alone: it closes when that login ends or gives
 * way to another user's.
 */
export function useLeaveWithLogin() {
  const { navigate } = useAppNavigation();
  const login = presentLogin();
  const [loginAtOpening] = useState(login);
  const isOver = login !== loginAtOpening;
  useFocusEffect(
    useCallback(() => {
      if (isOver) navigate(MAIN_STACK.HOME);
    }, [isOver, navigate]),
  );
}
