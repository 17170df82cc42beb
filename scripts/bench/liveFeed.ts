import { createElement } from 'react';
import { create } from 'react-test-renderer';
import { SOCKET_URLS } from '../../src/config/environment/addresses';
import { ENV } from '../../src/config/environment/environment';
import { MAIN_STACK } from '../../src/config/names/routeNames';
import { QueryCacheProviderWrapper } from '../../src/data/api/cache/QueryCacheProvider';
import { useDeviceDetailsStore } from '../../src/data/api/device/deviceDetailsStore';
import { EnvironmentProviderWrapper } from '../../src/data/api/environment/EnvironmentProvider';
import { usePrivateChannelActions } from '../../src/data/socket/account/usePrivateChannelActions';
import { usePrivateChannelsSubscription } from '../../src/data/socket/account/usePrivateChannelsSubscription';
import { WebSocketManager } from '../../src/data/socket/connection/WebSocketManager';
import { MarkPriceHandlerComponent } from '../../src/data/socket/mark-price/MarkPriceHandlerComponent';
import { TickerSocketHandlerComponent } from '../../src/data/socket/ticker/TickerSocketHandlerComponent';
import { useTradeStore } from '../../src/data/socket/trade-screen/tradeStore';
import { memorySocket } from './memorySocket';

/** The client's own handlers of these channels, as they run on the home screen of a logged-in user. */
function Handlers() {
  usePrivateChannelsSubscription({
    enabled: true,
    marginMode: 'isolated',
    updater: usePrivateChannelActions(),
    resetPrivateChannels: () => {},
  });
  return [MarkPriceHandlerComponent, TickerSocketHandlerComponent].map((handler) =>
    createElement(handler, { key: handler.name, isAppFocused: true }),
  );
}

let opened: Promise<(text: string) => void> | undefined;

/** Starts the live feed on a socket in memory, once, and returns the way to hand it a frame. */
export const openLiveFeed = () => {
  opened ??= open();
  return opened;
};

async function open() {
  const socket = memorySocket();
  useDeviceDetailsStore.getState().setActiveScreenName(MAIN_STACK.HOME);
  useTradeStore.getState().setSymbol('BTCUSD');
  WebSocketManager.init({ webSocketUrl: SOCKET_URLS[ENV] });
  create(
    createElement(
      EnvironmentProviderWrapper,
      null,
      createElement(QueryCacheProviderWrapper, null, createElement(Handlers)),
    ),
  );
  await socket.subscribed(['mark_price', 'v2/ticker', 'positions']);
  return socket.receive;
}
