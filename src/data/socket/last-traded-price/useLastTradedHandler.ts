/*
 * Ties the last-traded subscription to the app's state and to the price store. Focus and the
 * active screen decide whether the channel is followed, and a change of either renders the hook
 * again with a new `enabled`. Prices that arrive are handed to the burst, which passes them to the
 * store's `write`.
 */
import { SOCKET_V2_URLS } from '@/config/environment/addresses';
import { ENV } from '@/config/environment/environment';
import { SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import { log } from '@/config/reporting/log';
import { shouldSubscribeToSocket } from '@/config/web-app/socketScreens';
import { activeScreenSelector, useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { lastTradedPriceBurst } from './lastTradedPriceStore';
import { useLastTradedSubscription } from './useLastTradedSubscription';

/** The exchange chooses which four contracts these are. */
const HEADLINES = ['top4'];

/** Keeps the headline prices of the home screen, during maintenance too. */
export function useLastTradedHandler(isAppFocused: boolean) {
  const activeScreen = useDeviceDetailsStore(activeScreenSelector);
  useLastTradedSubscription({
    symbols: HEADLINES,
    enabled: isAppFocused && !!shouldSubscribeToSocket(SOCKET_CHANNEL.LAST_TRADED, activeScreen),
    logs: false,
    logger: log.socket,
    url: SOCKET_V2_URLS[ENV],
    // The burst takes one argument per entry, hence the pair; when a symbol occurs twice in one
    // batch, `write` keeps the later price.
    updater: (symbol, price) => lastTradedPriceBurst.add([symbol, price]),
  });
}
