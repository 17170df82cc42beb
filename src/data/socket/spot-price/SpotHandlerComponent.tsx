/*
 * Works out which spot indices the app needs and keeps them subscribed while the channel may be
 * open. The work is split in two: the outer component gathers symbols, and an inner one that draws
 * nothing holds the subscription for as long as it is mounted. Prices go from there through
 * `spotPriceBurst` into the store.
 */
import { uniq } from 'es-toolkit/array/uniq';
import { numberOf } from '@/calculations/numeric';
import { spotSymbolCreator } from '@/calculations/products/productSymbols';
import {
  VANILLA_SETTLING_ASSET,
  VANILLA_SETTLING_ASSET_INR,
} from '@/config/environment/appConstants';
import { SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import { log } from '@/config/reporting/log';
import { useBalancesSelectors } from '@/data/api/balances/useBalancesSelectors';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useIsMarketChannelOpen } from '../market-channels/useIsMarketChannelOpen';
import { useTradeStore } from '../trade-screen/tradeStore';
import { spotPriceBurst } from './spotPriceStore';
import { useSpotPriceSubscription } from './useSpotPriceSubscription';

/** Keeps the index of the selected contract in USD and those of all coins that the user owns in INR. */
export function SpotHandlerComponent({ isAppFocused }: { isAppFocused: boolean }) {
  const symbols = [...useSelectedIndex(), ...useOwnedIndices()];
  const isOpen = useIsMarketChannelOpen(SOCKET_CHANNEL.SPOT_PRICE, isAppFocused);
  // A hook cannot be called conditionally, so the condition decides whether the child is mounted.
  return isOpen && symbols.length > 0 ? <SpotPriceSubscription symbols={symbols} /> : null;
}

function SpotPriceSubscription({ symbols }: { symbols: readonly string[] }) {
  useSpotPriceSubscription({
    symbols,
    enabled: true,
    logs: false,
    logger: log.socket,
    // Within one burst the last price of a symbol wins, as `write` collects them in a map.
    updater: (symbol, price) => spotPriceBurst.add([symbol, price]),
  });
  return null;
}

function useSelectedIndex() {
  const productId = useTradeStore((state) => state.productId);
  const currency = useProductsSelector().getContractCurrencyById(productId);
  // An unknown product has no currency and adds no symbol.
  return currency ? [spotSymbolCreator(currency, VANILLA_SETTLING_ASSET)] : [];
}

function useOwnedIndices() {
  const { isAuthenticated } = useAuthToken();
  // "USDT" stands for every wallet.
  const { spotProductsWithBalances } = useBalancesSelectors({ vanillaSettlingAsset: 'USDT' });
  // Stands below the hooks, whose order must be the same in every draw.
  if (!isAuthenticated) return [];
  const owned = spotProductsWithBalances.filter(
    ({ assetSymbol, balance }) =>
      assetSymbol !== VANILLA_SETTLING_ASSET_INR && numberOf(balance) > 0,
  );
  // Entries that share an index would otherwise repeat its symbol in the subscription.
  return uniq(owned.map(({ index }) => index));
}
