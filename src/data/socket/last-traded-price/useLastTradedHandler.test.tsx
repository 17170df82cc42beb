/*
 * Plays screen, network and focus changes against a scripted socket and expects the frames listed
 * beside each step. Messages pushed afterwards run through the handler into the price store, which
 * must end up with the readable prices alone.
 */
import { renderHook } from '@testing-library/react-native';
import { useDeviceDetailsStore, useIsAppFocused } from '@/data/api/device/deviceDetailsStore';
import { startScriptedSocket } from '../testing/scriptedSocket';
import { useLastTradedPriceStore } from './lastTradedPriceStore';
import { useLastTradedHandler } from './useLastTradedHandler';

/**
 * Returns a function, so that it can serve as a step of `follow` as well as be called at once.
 */
const show = (screen: string) => () => useDeviceDetailsStore.getState().setActiveScreenName(screen);

it('follows the headline prices on the second socket, on Home alone', async () => {
  const { follow, push, wait } = await startScriptedSocket();
  // Starting on another screen is why the `start` step expects no frame.
  show('WEBVIEW')();
  renderHook(() => useLastTradedHandler(useIsAppFocused()));

  await follow(
    [
      ['start'],
      ['open Home', 'second: subscribe web_ltp[top4]'],
      ['lose'],
      ['connect', 'second: subscribe web_ltp[top4]'],
      ['background', 'second: unsubscribe web_ltp[top4]'],
      ['return', 'second: subscribe web_ltp[top4]'],
    ],
    { start: () => {}, 'open Home': show('Home') },
  );

  // `'2.50'` goes through Number and String and is stored as `'2.5'`; the null is skipped without
  // losing its neighbours.
  await push({ type: 'web_ltp', data: { BTCUSD: '2.50', ETHUSD: null, SOLUSD: 185 } });
  for (const data of [null, 'BTCUSD', { BTCUSD: 'x' }, undefined])
    await push({ type: 'web_ltp', data });
  await wait(100);
  expect(useLastTradedPriceStore.getState().lastTradedPrice).toEqual({
    BTCUSD: '2.5',
    SOLUSD: '185',
  });
});
