/*
 * Subscribes to the spot price channel and hands each usable message to `updater`, its price as a
 * number.
 */
import { SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import { isNaNum, isString } from '@/config/values/valueTests';
import { type SymbolSubscription, useSymbolChannel } from '../market-channels/useSymbolChannel';

interface SpotPriceSubscription extends SymbolSubscription {
  updater: (symbol: string, price: number) => void;
}

export function useSpotPriceSubscription({ updater, ...options }: SpotPriceSubscription) {
  useSymbolChannel({
    ...options,
    name: SOCKET_CHANNEL.SPOT_PRICE,
    onMessage({ s: symbol, p: price }) {
      // The test must precede the conversion: `Number(null)` is 0 and would pass for a price.
      if (isString(symbol) && !isNaNum(price)) updater(symbol, Number(price));
    },
  });
}
