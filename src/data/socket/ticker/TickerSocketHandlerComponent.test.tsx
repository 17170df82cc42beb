/*
 * Mounts the handler against a scripted socket and checks which ticker frames go out as the
 * screen, the selection and the connection change. The script pairs each step with the frames it
 * must cause, and a step with none listed must send nothing. Afterwards one pushed message has to
 * reach the ticker store under its own symbol.
 */
import { render } from '@testing-library/react-native';
import { useDeviceDetailsStore, useIsAppFocused } from '@/data/api/device/deviceDetailsStore';
import { useTickerStore } from '@/data/api/tickers/tickerStore';
import { startScriptedSocket } from '../testing/scriptedSocket';
import { useTradeStore } from '../trade-screen/tradeStore';
import { TickerSocketHandlerComponent } from './TickerSocketHandlerComponent';

const show = (screen: string) => () => useDeviceDetailsStore.getState().setActiveScreenName(screen);

function Handler() {
  return <TickerSocketHandlerComponent isAppFocused={useIsAppFocused()} />;
}

it('follows the four headline contracts on Home, whatever is selected', async () => {
  // Search has no entry in the subscription map, so mounting there sends nothing and the later
  // step to Home accounts for the first subscribe.
  show('Search')();
  const { follow, push } = await startScriptedSocket();
  render(<Handler />);
  await follow(
    [
      ['start'],
      ['open Home', 'subscribe v2/ticker[ETHUSD BTCUSD XRPUSD SOLUSD]'],
      ['select a contract'],
      ['lose'],
      ['connect', 'subscribe v2/ticker[ETHUSD BTCUSD XRPUSD SOLUSD]'],
      ['open Search', 'unsubscribe v2/ticker[ETHUSD BTCUSD XRPUSD SOLUSD]'],
      ['open Home', 'subscribe v2/ticker[ETHUSD BTCUSD XRPUSD SOLUSD]'],
    ],
    {
      start: () => {},
      'open Home': show('Home'),
      'open Search': show('Search'),
      'select a contract': () => useTradeStore.getState().setSymbol('AVAXUSD'),
    },
  );

  const ticker = { type: 'v2/ticker', symbol: 'BTCUSD', product_id: 27, close: 96010 };
  await push(ticker);
  expect(useTickerStore.getState().tickerMessageBySymbol.get('BTCUSD')).toEqual(ticker);
});
