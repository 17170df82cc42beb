/*
 * Renders the selector hooks against the real stores and checks what they return after a write.
 * Prices and margins are written through the stores' own setters inside `act`, so that the redraw
 * is finished before `result.current` is read. Only the first test needs a server, because a price
 * by product also depends on the product list and the spot indices.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { renderWithApi, scriptedServer } from '@/data/api/testing/scriptedServer';
import { usePrivateChannelsStore } from '../account/positionsAndOrdersStore';
import { useMarkPriceStore } from '../mark-price/markPriceStore';
import { useSpotPriceStore } from '../spot-price/spotPriceStore';
import { useCrossMarginSocketSelectors } from './useCrossMarginSocketSelectors';
import { useMarkPriceSocketSelectors } from './useMarkPriceSocketSelectors';
import { useSpotPriceFromSocketByProductId } from './useSpotPriceFromSocketByProductId';
import { useSpotPriceFromSocketBySymbol } from './useSpotPriceFromSocketBySymbol';
import { useUSDTConversion } from './useUSDTConversion';

const spotPriceReceived = (symbol: string, price: number) =>
  act(() => useSpotPriceStore.getState().setSpotPrice(symbol, price));

it('finds the live price of a product and of an asset, and follows it', async () => {
  scriptedServer({
    'GET /v2/spot_indices': { result: [{ id: 51, symbol: '.QVXBTUSD' }] },
    'GET /v2/products/redacted': {
      result: [
        { id: 27, symbol: 'BTCUSD', contract_type: 'perpetual_futures', spot_index_id: 51 },
        { id: 28, symbol: 'NEWUSD', contract_type: 'perpetual_futures', spot_index_id: 99 },
      ],
    },
  });
  // Mounting the products query beside the two lookups is what loads the products in this test.
  const { result } = renderWithApi(() => {
    useProductsRedactedQuery();
    return {
      ofProduct: useSpotPriceFromSocketByProductId(),
      ofAsset: useSpotPriceFromSocketBySymbol(),
    };
  });
  spotPriceReceived('.QVXBTUSD', 96000);
  // Products and indices arrive asynchronously, so the first lookup has to wait. Later ones need
  // no waiting, since only the price changes.
  await waitFor(() => expect(result.current.ofProduct(27)).toBe('96000'));
  spotPriceReceived('.QVXBTUSD', 96001.5);
  expect([result.current.ofProduct(27), result.current.ofAsset('BTC')]).toEqual([
    '96001.5',
    '96001.5',
  ]);
  // Product 28 points to index 99, which the server does not list, and no price of SOL was ever
  // written.
  expect([result.current.ofProduct(28), result.current.ofAsset('SOL')]).toEqual([
    undefined,
    undefined,
  ]);
});

// Only ETH gets a price below. 0.333 × 2499.5 is 832.3335, cut to 832.33, while USDT counts as one
// dollar without any price. An empty amount gives the text "0.00" in one field and the number 0 in
// another.
it.each([
  ['a dollar coin', 'USDT', 2, 2, '2', 2],
  ['a priced coin, cut to cents', 'ETH', '0.333', 832.33, '832.33', 832.33],
  ['a coin without a price', 'XRP', 5, 0, '0', 0],
  ['no amount', 'ETH', '', '0.00', '0', 0],
])('converts to dollars: %s', (_name, symbol, amount, btcToUsdValue, formatted, usdtValue) => {
  spotPriceReceived('.QVETHUSD', 2499.5);
  const { result } = renderHook(() => useUSDTConversion(symbol, amount));
  expect(result.current).toEqual({
    btcToUsdValue,
    formattedBtcToUsdValue: formatted,
    usdtValue,
  });
});

it('gives 0 for a mark price that is unknown or no number', () => {
  const prices = { best_ask: undefined, best_bid: undefined };
  const { result } = renderHook(useMarkPriceSocketSelectors);
  act(() =>
    useMarkPriceStore.getState().setMarkPrice({ product_id: 1, mark_price: NaN, ...prices }),
  );
  act(() =>
    useMarkPriceStore.getState().setMarkPrice({ product_id: 2, mark_price: 5.5, ...prices }),
  );
  // A known price comes back as text, the fallback as the number 0. Product 3 was never written.
  expect([1, 2, 3].map(result.current.getMarkPriceByProductId)).toEqual([0, '5.5', 0]);
});

it('draws cross margin again only when a field of it changed', () => {
  let draws = 0;
  const { result } = renderHook(() => {
    draws += 1;
    return useCrossMarginSocketSelectors();
  });
  const { setCrossMarginData } = usePrivateChannelsStore.getState();
  act(() => setCrossMarginData({ action: 'snapshot', im_margins: '42.3' }));
  // A new object with equal fields: one draw for the mount and one for the first snapshot make 2.
  act(() => setCrossMarginData({ action: 'snapshot', im_margins: '42.3' }));
  expect(draws).toBe(2);
  act(() => setCrossMarginData({ action: 'snapshot', im_margins: '100' }));
  expect(result.current.crossMargin.im_margins).toBe('100');
});
