/*
 * Subscribes to the socket channels of the contract chosen in the trade store and writes what
 * arrives into the stores that the trade screen reads. The outer component decides whether there
 * is a contract and whether the feed may run; the inner one holds the subscriptions for exactly
 * one symbol. Book and trades go to the public market store, prices and ticker through their own
 * updaters. Funding takes a detour through local state, so that it can be written again each
 * second.
 */
import { compact } from 'es-toolkit/array/compact';
import { uniq } from 'es-toolkit/array/uniq';
import { useState } from 'react';
import { useInterval } from '@/calculations/hooks/useInterval';
import type { RawBookLevel } from '@/calculations/order-book/orderBook';
import type { PublicTrade } from '@/calculations/order-book/recentTrades';
import { spotSymbolCreator } from '@/calculations/products/productSymbols';
import { ContractType } from '@/config/constants/trading';
import { SOCKET_URLS } from '@/config/environment/addresses';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { ENV } from '@/config/environment/environment';
import { SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import { isObject } from '@/config/values/valueTests';
import { useIsAppFocused } from '@/data/api/device/deviceDetailsStore';
import { productsSelector } from '@/data/api/products/useProductsSelector';
import { useSpotIndexSymbol } from '@/data/api/settings/useSpotIndexSymbol';
import { READY_STATE, useSocketConnectionStore } from '@/data/socket/connection/connectionStore';
import type { SocketMessage } from '@/data/socket/connection/socketFrames';
import { markPriceBurst } from '@/data/socket/mark-price/markPriceStore';
import { useMarkPriceSubscription } from '@/data/socket/mark-price/useMarkPriceSubscription';
import { useFundingStore } from '@/data/socket/market-channels/fundingStore';
import {
  useAllTradesSubscription,
  useFundingRateSubscription,
  useL2OrderBookSubscription,
} from '@/data/socket/market-channels/marketSubscriptions';
import { spotPriceBurst } from '@/data/socket/spot-price/spotPriceStore';
import { useSpotPriceSubscription } from '@/data/socket/spot-price/useSpotPriceSubscription';
import { tickerQueryCacheUpdater } from '@/data/socket/ticker/tickerBurst';
import { useTickerSubscription } from '@/data/socket/ticker/useTickerSubscription';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { forgetPublicMarket, usePublicMarketStore } from '@/features/trade/publicMarketStore';

/**
 * With 100 trades held, a new one makes 101 and the cut drops the oldest, which is last.
 */
const TRADES_KEPT = 100;

/** Keeps the selected contract live. The client itself follows no prices while a trade screen is in front. */
export function MarketFeed() {
  const symbol = useTradeStore((state) => state.symbol);
  const productId = useTradeStore((state) => state.productId);
  const isAppFocused = useIsAppFocused();
  // A status that is missing counts as not connected, just like one that is closed or still
  // opening.
  const isConnected = useSocketConnectionStore(
    ({ connectionStatuses }) => connectionStatuses[SOCKET_URLS[ENV]] === READY_STATE.OPEN,
  );
  // Stands after the hooks, which must run in the same order at each drawing.
  if (!symbol || !productId) return null;
  // The key makes a change of symbol a new mount, so the funding message of the former contract
  // cannot be written for the next one.
  return (
    <ContractFeed
      key={symbol}
      symbol={symbol}
      productId={productId}
      isOn={isAppFocused && isConnected}
    />
  );
}

interface ContractFeedProps {
  symbol: string;
  productId: number;
  isOn: boolean;
}

function ContractFeed({ symbol, productId, isOn }: ContractFeedProps) {
  // The market channels take focus and enablement apart, while the price hooks know only one
  // switch. For that reason isOn goes in as isAppFocused here and as enabled below.
  const contract = { symbols: [symbol], enabled: true, isAppFocused: isOn };
  const prices = { symbols: [symbol], enabled: isOn };

  useL2OrderBookSubscription({ ...contract, updater: writeBook, reset: forgetPublicMarket });
  useAllTradesSubscription({ ...contract, updater: writeTrades });
  useTickerSubscription({ ...contract, updater: tickerQueryCacheUpdater });
  useMarkPriceSubscription({ ...prices, updater: markPriceBurst.add });

  // Sizes are converted at the price of the contract's unit. An inverse contract's unit is money, so its
  // index is another one.
  const unit = productsSelector.getContractCurrencyById(productId);
  // Stays undefined when the product has no known unit. Below, compact drops missing names and
  // uniq leaves a single subscription when both indexes are the same.
  const unitIndex = unit && spotSymbolCreator(unit, VANILLA_SETTLING_ASSET);
  const spotIndex = useSpotIndexSymbol(productId);
  useSpotPriceSubscription({
    symbols: uniq(compact([unitIndex, spotIndex])),
    enabled: isOn,
    updater: (index, price) => spotPriceBurst.add([index, price]),
  });

  // Overrides the enabled: true of the shared settings below, so other kinds of contract ask for
  // no funding. The focus and connection still count through isAppFocused.
  const isPerpetual =
    productsSelector.getProductContractType(productId) === ContractType.PERPETUAL_FUTURES;
  // Read without subscribing: only the actions are needed, and the feed should not redraw at its
  // own writes.
  const { setFundingRateMessage, resetFundingDetails } = useFundingStore.getState();
  // The last message, kept to be repeated. It reaches the store only through the interval, which
  // does nothing until a first message has come.
  const [funding, setFunding] = useState<Parameters<typeof setFundingRateMessage>[0]>();
  useFundingRateSubscription({
    ...contract,
    enabled: isPerpetual,
    updater: (message) => setFunding(message as typeof funding),
    reset: resetFundingDetails,
  });
  // The text counts down to the next payment.
  useInterval(() => funding && setFundingRateMessage(funding), 1_000);
  return null;
}

/**
 * Each message replaces both sides of the book; a side that is missing becomes an empty list. The
 * trades in the same store are left alone, since setState merges.
 */
function writeBook(message: SocketMessage) {
  usePublicMarketStore.setState({
    buyLevels: listOf<RawBookLevel>(message.buy),
    sellLevels: listOf<RawBookLevel>(message.sell),
  });
}

/**
 * A snapshot replaces the whole list. Any other message is taken as a single trade and put in
 * front, so the newest comes first.
 */
function writeTrades(message: SocketMessage) {
  if (message.type === SOCKET_CHANNEL.ALL_TRADES_SNAPSHOT) {
    usePublicMarketStore.setState({ trades: listOf<PublicTrade>(message.trades) });
    return;
  }
  // The function form starts from the trades held at that moment, so messages in quick succession
  // do not overwrite one another.
  usePublicMarketStore.setState(({ trades }) => ({
    trades: [message as unknown as PublicTrade, ...trades].slice(0, TRADES_KEPT),
  }));
}

/** A list that is missing, or a gap in it, must not take the screen down. */
const listOf = <Row extends object>(value: unknown) =>
  Array.isArray(value) ? (value.filter(isObject) as Row[]) : [];
