import { EMPTY_ARRAY } from '@/calculations/values/empty';

const EMPTY_BOOK = {
  getL2OrderBookAsks: EMPTY_ARRAY,
  getL2OrderBookBids: EMPTY_ARRAY,
  l2OrderBook: EMPTY_ARRAY,
};

/** No store keeps an order book: screens that show one subscribe to it themselves. */
export const useL2OrderBookSocketSelectors = () => EMPTY_BOOK;
