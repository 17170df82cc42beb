import { MAIN_STACK } from '@/config/names/routeNames';
import { activeScreenSelector, useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';

/** Whether the user looks at the markets, as a screen of their own or to pick a contract to trade. */
export function useAreMarketsInFront() {
  const isOwnScreen = useDeviceDetailsStore(activeScreenSelector) === MAIN_STACK.MARKETS;
  const isPicker = useTradeStore((trade) => trade.isShowTradeSelection);
  return isOwnScreen || isPicker;
}
