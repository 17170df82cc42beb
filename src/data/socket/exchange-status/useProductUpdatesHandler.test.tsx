import type { Product } from '@/calculations/records';
import { useIsAppFocused } from '@/data/api/device/deviceDetailsStore';
import { ports } from '@/data/api/ports';
import { productsSelector } from '@/data/api/products/useProductsSelector';
import { renderWithApi, scriptedServer } from '@/data/api/testing/scriptedServer';
import { startScriptedSocket } from '../testing/scriptedSocket';
import { useTradeStore } from '../trade-screen/tradeStore';
import { useProductUpdatesHandler } from './useProductUpdatesHandler';

const product = (id: number, symbol: string, trading_status = 'operational'): Product => ({
  id,
  symbol,
  trading_status,
  contract_type: 'perpetual_futures',
  contract_unit_currency: symbol.slice(0, 3),
});
const BTC = product(27, 'BTCUSD');
const ETH = product(28, 'ETHUSD');

async function start() {
  const server = scriptedServer({
    'GET /v2/products/redacted': { result: [BTC, ETH] },
    'GET /web/options/info': { result: [] },
  });
  const socket = await startScriptedSocket();
  const hook = renderWithApi(() => useProductUpdatesHandler(useIsAppFocused()));
  await socket.settle();
  const fetches = () => server.requests.splice(0).map(({ route }) => route);
  const update = (message: object) => socket.push({ type: 'v2/product_updates', ...message });
  return { ...socket, ...hook, fetches, update };
}

const selection = () => useTradeStore.getState().symbol;

it('keeps its subscription while the client is away and asks again on return', async () => {
  const { follow, unmount, settle, takeFrames } = await start();
  await follow([
    ['background', 'subscribe v2/product_updates[all]'],
    ['return', 'subscribe v2/product_updates[all]'],
    ['lose'],
    ['connect', 'subscribe v2/product_updates[all]'],
  ]);
  unmount();
  await settle();
  expect(takeFrames()).toEqual(['unsubscribe v2/product_updates[all]']);
});

it('leaves a contract alone that a screen has chosen before the catalogue arrived', async () => {
  useTradeStore.getState().setProductId(212);
  await start();
  expect(useTradeStore.getState().productId).toBe(212);
});

it('moves the selection only when the selected contract expires', async () => {
  const toast = jest.spyOn(ports.toast, 'info');
  const { fetches, update } = await start();
  expect(selection()).toBe('BTCUSD');
  expect(fetches()).toEqual(['GET /v2/products/redacted', 'GET /web/options/info']);

  useTradeStore.getState().setInitialDetails({
    contractCurrency: 'ETH',
    contractType: 'perpetual_futures',
    productId: ETH.id,
    symbol: ETH.symbol,
  });
  await update({ event: 'expire_product', product: product(212, 'C-BTC-96000-300126') });
  expect(selection()).toBe('ETHUSD');
  expect(toast).not.toHaveBeenCalled();
  expect(fetches()).toEqual(['GET /v2/products/redacted', 'GET /web/options/info']);

  await update({ event: 'expire_product', product: ETH });
  expect(selection()).toBe('BTCUSD');
  expect(toast).toHaveBeenCalledWith({
    title: 'Product Expired',
    message: 'ETHUSD has expired. Resetting to default',
  });
});

it('reads the catalogue twice, not a hundred times, when a hundred contracts expire at noon', async () => {
  const { fetches, update, wait } = await start();
  fetches();
  for (let id = 100; id < 200; id++) {
    await update({ event: 'expire_product', product: product(id, `C-BTC-${id}-300126`) });
  }
  await wait(60_000);
  const lists = ['GET /v2/products/redacted', 'GET /web/options/info'];
  expect(fetches()).toEqual([...lists, ...lists]);
});

it('takes new listings and trading states over, and survives messages without sense', async () => {
  const { fetches, update } = await start();
  fetches();
  await update({ event: 'market_disruption', product: product(28, 'ETHUSD', 'disrupted') });
  expect(productsSelector.getProductTradingStatus(28)).toBe('disrupted');

  for (const nonsense of [{}, { event: 'start_auction' }, { event: 'start_auction', product: 7 }]) {
    await update(nonsense);
  }
  expect(fetches()).toEqual([]);
  await update({ event: 'add_product' });
  expect(fetches()).toEqual(['GET /v2/products/redacted', 'GET /web/options/info']);
  await update({ event: 'expire_product', product: null });
  expect(selection()).toBe('BTCUSD');
});
