/*
 * Reads the user's on/off preferences and flips them: a flip sends the opposite of the current
 * state through the shared switch write, whose busy flag goes on to the caller.
 */
import { useUserPreferencesMutation } from '@/data/api/profile/profileWrites';
import { usePreferencesSelectors } from '@/data/api/profile/usePreferencesSelectors';
import type { UserPreferenceId } from '@/data/api/profile/userProfile';
import { SWITCH_WRITE, useSwitchWrite } from './useSwitchWrite';

/** How the web application looks and behaves for the user. */
export function useUserSwitches() {
  const { userPreferencesSelector } = usePreferencesSelectors();
  const { save, isBusy } = useSwitchWrite(useUserPreferencesMutation(SWITCH_WRITE));
  // An absent key counts as off, so its first flip sends true.
  const isOn = (key: UserPreferenceId) => Boolean(userPreferencesSelector?.[key]);

  function flip(key: UserPreferenceId) {
    const preferences = { [key]: !isOn(key) };
    return save({ preferences }, preferences);
  }
  return { isOn, flip, isBusy };
}
