/*
 * Renders an `OrderBook` beside a form store and checks the order of its levels, which texts are
 * drawn again and what a press writes into the form; the last tests call `levelTexts` directly.
 * `show` lists the products, fills both sides of the market store, renders and waits for the
 * replies, so it has to come before any further `fill`. The market and trade stores live outside
 * the rendered tree, and `show` sets them anew for each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { RawBookLevel } from '@/calculations/order-book/orderBook';
import { PLACE_ORDER_TYPE, SIDE, type Side } from '@/config/constants/trading';
import { productsListed } from '@/data/api/products/productCatalogue';
import { ApiProviders, scriptedServer } from '@/data/api/testing/scriptedServer';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { LegacyText } from '@/design-system/text/LegacyText';
import { PlaceOrderProvider, usePlaceOrderStore } from '../form-store/PlaceOrderContext';
import { usePublicMarketStore } from '../publicMarketStore';
import { levelTexts } from './levelTexts';
import { OrderBook } from './OrderBook';

// The real component still draws; the mock function around it only records the calls, so that
// redraws can be counted.
jest.mock('@/design-system/text/LegacyText', () => {
  const texts = jest.requireActual('@/design-system/text/LegacyText');
  return { LegacyText: jest.fn(texts.LegacyText) };
});

const FUTURE = 27;
const CALL = 212;

/**
 * The tick of 0.5 is why whole prices are expected with one decimal, such as '96000.0'.
 */
const product = (id: number, contract_type: string) => ({
  id,
  symbol: `P${id}`,
  contract_type,
  contract_unit_currency: 'BTC',
  contract_value: '0.001',
  tick_size: '0.5',
});

/** Twelve levels, the best first, in the book of the exchange. */
const book = (side: Side, change: Partial<Record<number, number>> = {}): RawBookLevel[] =>
  Array.from({ length: 12 }, (_, place) => ({
    limit_price: String(96_000 + (side === SIDE.SELL ? place : -1 - place)),
    size: change[place] ?? 1_000 + place,
  }));

/**
 * `act` lets the subscribed texts draw before the test goes on. `fill({ 2: 7_000 })` gives the
 * third level of both sides 7,000 contracts and leaves each other level at 1,000 plus its place.
 */
const fill = (change?: Partial<Record<number, number>>) =>
  act(() =>
    usePublicMarketStore.setState({
      buyLevels: book(SIDE.BUY, change),
      sellLevels: book(SIDE.SELL, change),
    }),
  );

/**
 * Set whenever `Form` renders, which gives the tests the store of the provider around the book.
 */
let form: ReturnType<typeof usePlaceOrderStore>;
function Form() {
  form = usePlaceOrderStore();
  return null;
}

async function show(side: Side, productId: number, isShowMoreRows = false) {
  productsListed([product(FUTURE, 'perpetual_futures'), product(CALL, 'call_options')]);
  scriptedServer({ 'GET /v2/assets': { result: [] } });
  useTradeStore.setState({ productId });
  fill();
  render(
    <ApiProviders>
      <PlaceOrderProvider>
        <Form />
        <OrderBook {...{ isShowMoreRows, productId, side }} step="0.5" />
      </PlaceOrderProvider>
    </ApiProviders>,
  );
  // The catalogues answer.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
}

/**
 * `findByType` throws unless a cell holds exactly one host `Text`, so a cell without a text fails
 * here.
 */
const textsOf = (testID: string) =>
  screen.getAllByTestId(testID).map((cell) => cell.findByType('Text' as never).children.join(''));

// Asks start at 96,000 and rise, bids start at 95,999 and fall. Both must have their best level
// first in the tree.
it.each([
  ['the lowest asks', SIDE.SELL, ['96000.0', '96001.0', '96002.0']],
  ['the highest bids', SIDE.BUY, ['95999.0', '95998.0', '95997.0']],
])('shows %s nearest to the price, for calls too', async (_name, side, expected) => {
  await show(side, CALL);
  expect(textsOf(`${side}-price`).slice(0, 3)).toEqual(expected);
});

it.each([
  ['a call', CALL],
  ['a future, whose bars all move', FUTURE],
])('draws only the texts that changed of %s', async (_name, productId) => {
  await show(SIDE.SELL, productId);
  const drawn = jest.mocked(LegacyText).mock;
  // Everything drawn up to here belongs to the first rendering and is left out of the comparison.
  const before = drawn.calls.length;
  // Only place 2 changes, from 1,002 to 7,000 contracts of 0.001 each, which reads '7.000'.
  // Exactly one text may be drawn for it.
  fill({ 2: 7_000 });
  expect(drawn.calls.slice(before).map(([{ children }]) => children)).toEqual(['7.000']);
  expect(textsOf('sell-size')[2]).toBe('7.000');
});

it.each([
  [PLACE_ORDER_TYPE.LIMIT, { limit_price: '96001.0' }],
  [PLACE_ORDER_TYPE.TAKE_PROFIT_LIMIT, { limit_price: '96001.0' }],
  [PLACE_ORDER_TYPE.TRAILING_STOP, { trail_amount: '96001.0' }],
  [PLACE_ORDER_TYPE.MARKET, {}],
])('takes a pressed price and size over into a %s order', async (placeOrderType, expected) => {
  await show(SIDE.SELL, FUTURE);
  act(() => form.getState().setPlaceOrderType(placeOrderType));
  fireEvent.press(screen.getAllByTestId('sell-price')[1] as never);
  // The cell shows the amount in the underlying, but the press has to hand over the 1,001
  // contracts.
  fireEvent.press(screen.getAllByTestId('sell-size')[1] as never);
  const { limit_price, trail_amount, size } = form.getState();
  // The undefined fields come before `expected`, so a market order also proves that no price was
  // filled in anywhere.
  expect({ limit_price, trail_amount, size }).toEqual({
    limit_price: undefined,
    trail_amount: undefined,
    ...expected,
    size: '1001',
  });
});

/**
 * With a contract value of 1 the amount equals the number of contracts, so the sizes below can be
 * compared directly.
 */
const TERMS = { contractType: 'perpetual_futures', contractValue: '1', tickSize: '0.5' };

it.each([
  ['a plain size', SIDE.BUY, 99_999, '99,999'],
  ['a long bid, never more than there is', SIDE.BUY, 123_900, '123K'],
  ['a long ask, never less than there is', SIDE.SELL, 1_200_001, '2M'],
])('writes %s', (_name, side, size, expected) => {
  // 99,999 is the largest amount written in full. Above it a bid is cut, 123,900 to '123K', and an
  // ask is rounded up, 1,200,001 to '2M'.
  expect(levelTexts({ price: 2, size, depthPercentage: 10 }, side, TERMS).size).toBe(expected);
});

it('fills up with rows that can not be pressed', () => {
  // A price of 0 counts as empty, so `levelTexts` returns its filler before it works out an
  // amount.
  const texts = levelTexts({ price: 0, size: 0, depthPercentage: 0 }, SIDE.BUY, TERMS);
  expect(texts).toMatchObject({ price: '-', size: '-', fill: true });
});
