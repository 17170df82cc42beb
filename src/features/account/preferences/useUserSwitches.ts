import { useUserPreferencesMutation } from '@/data/api/profile/profileWrites';
import { usePreferencesSelectors } from '@/data/api/profile/usePreferencesSelectors';
import { useSwitchWrite } from './useSwitchWrite';

/** How the web application looks and behaves for the user. */
export function useUserSwitches() {
  const { userPreferencesSelector } = usePreferencesSelectors();
  const { save, isBusy } = useSwitchWrite(useUserPreferencesMutation());
  const isOn = (key: string) => Boolean(userPreferencesSelector?.[key]);

  function flip(key: string) {
    const preferences = { [key]: !isOn(key) };
    return save({ preferences }, preferences);
  }
  return { isOn, flip, isBusy };
}
