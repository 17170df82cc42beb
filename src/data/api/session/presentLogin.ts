import { create } from 'zustand';

/**
 * Stands for whoever is logged in now, or for nobody: another number after each logout and whenever
 * another user logs in. A renewed token leaves it as it is.
 */
export const presentLogin = create(() => 0);

export const presentLoginChanged = () => presentLogin.setState((login) => login + 1);

/** For what takes time: the function returned tells whether the login of this moment still holds. */
export function holdPresentLogin(): () => boolean {
  const login = presentLogin.getState();
  return () => presentLogin.getState() === login;
}
