import { usePreferencesSelectors } from '@/data/api/profile/usePreferencesSelectors';
import { useTradePreferencesMutation } from '@/data/api/trading/useTradePreferencesMutation';
import { SWITCH_WRITE, useSwitchWrite } from './useSwitchWrite';

type Channel = 'email_preferences' | 'notification_preferences';

/** How the exchange trades for the user, and what it tells them by which channel. */
export function useTradeSwitches() {
  const { tradePreferencesSelector } = usePreferencesSelectors();
  const { save, isBusy } = useSwitchWrite(useTradePreferencesMutation(SWITCH_WRITE));
  const isOn = (key: string, channel?: Channel) =>
    Boolean((channel ? tradePreferencesSelector?.[channel] : tradePreferencesSelector)?.[key]);

  function flip(key: string, channel?: Channel) {
    const change = { [key]: !isOn(key, channel) };
    return save(channel ? { [channel]: change } : change, { isTradePreference: true });
  }
  // Until the record is there every switch shows off, also one that is on at the exchange.
  return { isOn, flip, isBusy: isBusy || !tradePreferencesSelector };
}
