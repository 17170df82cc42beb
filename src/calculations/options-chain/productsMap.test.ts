/*
 * Builds a small map from four options and checks the grouping, the strike order and the open
 * interest lists. Asset symbols and open interest come from stub callbacks.
 */
import { createOptionsProductsMap } from './productsMap';

it('groups calls and puts by underlying, expiry and strike', () => {
  const settlement_time = '2026-01-30T12:00:00Z';
  const option = (id: number, contract_type: string, strike_price: string, asset = 3) => ({
    id,
    symbol: `${id}`,
    contract_type,
    strike_price,
    settlement_time,
    underlying_asset_id: asset,
  });
  const call = option(1, 'call_options', '96000');
  const put = option(2, 'put_options', '96000');
  const lower = option(3, 'put_options', '9000');
  const unknownAsset = option(4, 'put_options', '95000', 99);
  const map = createOptionsProductsMap(
    [call, put, lower, unknownAsset],
    (assetId) => (assetId === 3 ? 'BTC' : undefined),
    (productId) => productId * 10,
  );

  // The option of asset 99 gets no symbol, so it leaves no key.
  expect([...map.keys()]).toEqual(['BTC']);
  const entry = map.get('BTC')?.get(Date.parse(settlement_time) / 1000);
  expect(entry?.strikePrices).toEqual([9000, 96000]);
  expect(entry?.[96000]).toEqual({ callOptions: call, putOptions: put });
  expect(entry?.[9000]).toEqual({ putOptions: lower });
  // In order of arrival, 10 came with strike 96000 by product 1 and 30 with strike 9000 by product
  // 3. Product 2 adds nothing, as its strike was already there.
  expect(entry?.callOiValues).toEqual([10, 30]);
});
