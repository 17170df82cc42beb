/*
 * Checks the path builders of `restPaths`: a symbol must remain a single path segment whatever
 * characters it holds, and the history pages must fall back to their default size and number.
 */
import { PRODUCTS_API, TICKERS_API, TRANSACTION_LOGS_API } from './restPaths';

it.each([
  [
    'a symbol as it is',
    TICKERS_API.singleTicker('C-BTC-90000-300126'),
    '/v2/tickers/C-BTC-90000-300126',
  ],
  [
    'a symbol that would leave its place',
    TICKERS_API.singleTicker('../orders?x=1'),
    '/v2/tickers/..%2Forders%3Fx%3D1',
  ],
  ['a product id', PRODUCTS_API.leverage(27), '/v2/products/27/orders/leverage'],
  [
    'the first page of ten',
    TRANSACTION_LOGS_API.getFillsHistory(),
    '/v2/fills?page_size=10&page_num=1',
  ],
])('builds a path with %s', (_name, path, expected) => {
  expect(path).toBe(expected);
});
