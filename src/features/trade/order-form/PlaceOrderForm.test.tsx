/*
 * Drives `PlaceOrderForm` with its form store, `usePlaceOrder` and a scripted server, and checks
 * mainly what ends up in the store. `show` lists the products, selects one, sets a price of 60,000
 * and renders; it resolves once the quantity currency is known, so amounts typed after it can be
 * converted at once. `Form` hands the store and the order handler out through `form` and
 * `pressOrder`. Product and prices live in stores outside the provider, which is why `show` sets
 * them for each test.
 */
import { NavigationContainer } from '@react-navigation/native';
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';
import { PLACE_ORDER_TYPE, type PlaceOrderType } from '@/config/constants/trading';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { queryClient } from '@/data/api/cache/queryClient';
import { productsListed } from '@/data/api/products/productCatalogue';
import {
  ApiProviders,
  late,
  logIn,
  refusal,
  scriptedServer,
} from '@/data/api/testing/scriptedServer';
import { useMarkPriceStore } from '@/data/socket/mark-price/markPriceStore';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { toastCards } from '@/design-system/toasts/useToast';
import { PlaceOrderProvider, usePlaceOrderStore } from '../form-store/PlaceOrderContext';
import { usePlaceOrder } from '../submission/usePlaceOrder';
import { PlaceOrderForm } from './PlaceOrderForm';

/**
 * At 60,000 one contract of 0.001 is worth 60, on which most of the numbers below rest.
 */
const BITCOIN = {
  contract_type: 'perpetual_futures',
  contract_unit_currency: 'BTC',
  contract_value: '0.001',
  notional_type: 'vanilla',
  position_size_limit: 1000,
  quoting_asset_id: 1,
  settling_asset_id: 1,
  underlying_asset_id: 3,
};
const FUTURE = { ...BITCOIN, id: 27, symbol: 'BTCUSD' };
/**
 * A contract value of 1 makes the size the number of coins itself.
 */
const SPOT = {
  ...BITCOIN,
  contract_type: 'spot',
  contract_value: '1',
  id: 401,
  quoting_asset_id: 2,
  settling_asset_id: 2,
  symbol: 'BTC_INR',
};
const ASSETS = [
  { id: 1, symbol: 'USD', precision: 2, minimum_precision: 2 },
  { id: 2, symbol: 'INR', precision: 2, minimum_precision: 2 },
  { id: 3, symbol: 'BTC', precision: 8, minimum_precision: 4 },
];
const PREFERENCES = 'POST /v2/profile/update_preferences';

jest.mock('@gorhom/bottom-sheet', () => require('@gorhom/bottom-sheet/mock'));

// Nothing here draws them, so they would wait for their end beyond that of the tests.
afterEach(toastCards.dismiss);

let form: ReturnType<typeof usePlaceOrderStore>;
let pressOrder: () => void;
function Form() {
  form = usePlaceOrderStore();
  const productId = useTradeStore((trade) => trade.productId) ?? 0;
  const { errors, handlePlaceOrder, handleResetError } = usePlaceOrder(productId);
  // Replaced on each render, so a test calls the handler of the latest one. It bypasses the button
  // of the screen.
  pressOrder = () => act(handlePlaceOrder);
  return <PlaceOrderForm errors={errors} handleResetError={handleResetError} />;
}

async function show(product: typeof FUTURE, replies: Parameters<typeof scriptedServer>[0] = {}) {
  productsListed([FUTURE, SPOT]);
  // `replies` comes last, so a test can replace the answer for the assets too.
  const server = scriptedServer({ 'GET /v2/assets': { result: ASSETS }, ...replies });
  useTradeStore.setState({ contractType: product.contract_type, productId: product.id });
  setPrice(60_000);
  render(
    <ApiProviders>
      <NavigationContainer>
        <PlaceOrderProvider>
          <Form />
        </PlaceOrderProvider>
      </NavigationContainer>
    </ApiProviders>,
  );
  await waitFor(() => expect(form.getState().quantityCurrency).toBeTruthy());
  return server;
}

/**
 * Without `best_ask` there is no best price on either side, and a `mark_price` of 0 plays the part
 * of a missing price.
 */
const setPrice = (mark_price: number, best_ask?: string) =>
  act(() => {
    for (const { id } of [FUTURE, SPOT]) {
      const prices = { best_ask, best_bid: undefined, mark_price };
      useMarkPriceStore.getState().setMarkPrice({ ...prices, product_id: id });
    }
  });

/**
 * Hands over the whole new text at once; it replaces what was typed before.
 */
const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
const shownQuantity = () => screen.getByTestId('qty-input').props.value;

/**
 * The first press opens the list in which the second one finds the unit.
 */
function chooseUnit(unit: string) {
  fireEvent.press(screen.getByTestId('select-qty-currency'));
  fireEvent.press(screen.getByTestId(`qty-currency-${unit}/button`));
}

// Each row gives an order type, the fields it must set in the store and the price inputs it must
// show.
it.each<[PlaceOrderType, object, string[]]>([
  ['limit', { order_type: 'limit_order' }, ['limit-price']],
  ['market', { order_type: 'market_order' }, []],
  [
    'stop-limit',
    { order_type: 'limit_order', stop_order_type: 'stop_loss_order' },
    ['stop-price', 'limit-price'],
  ],
  [
    'stop-market',
    {
      close_on_trigger: 'false',
      order_type: 'market_order',
      stop_order_type: 'stop_loss_order',
    },
    ['stop-price'],
  ],
  [
    'trailing-stop',
    {
      close_on_trigger: 'false',
      order_type: 'market_order',
      stop_order_type: 'stop_loss_order',
    },
    ['trail-amount'],
  ],
  [
    'take-profit-limit',
    { order_type: 'limit_order', stop_order_type: 'take_profit_order' },
    ['stop-price', 'limit-price'],
  ],
  [
    'take-profit-market',
    { order_type: 'market_order', stop_order_type: 'take_profit_order' },
    ['stop-price'],
  ],
])(
  'asks for what a %s order needs, after the form was emptied too',
  async (orderType, sent, inputs) => {
    await show(FUTURE);
    act(() => form.getState().setPlaceOrderType(orderType));
    const fields = () => {
      const { close_on_trigger, order_type, stop_order_type } = form.getState();
      return { close_on_trigger, order_type, stop_order_type };
    };
    // The undefined defaults make a type without a stop prove that it sets no stop fields.
    const expected = { close_on_trigger: undefined, stop_order_type: undefined, ...sent };
    expect(fields()).toEqual(expected);
    // A reset keeps the order type, so the fields that follow from it have to be there again.
    act(() => form.getState().resetState());
    expect(fields()).toEqual(expected);

    const priceInputs = ['stop-price', 'trail-amount', 'limit-price'];
    // The filter keeps the order of `priceInputs`, so the table lists its inputs in that order;
    // one input too many fails as well.
    expect(priceInputs.filter((id) => screen.queryByTestId(id))).toEqual(inputs);
  },
);

it('keeps the size when the unit changes, and every choice of the user that it does not concern', async () => {
  const quantity_dropdown_preference = {
    inverse: 'quoting_asset',
    vanilla: { non_usdt_settled: 'cont', usdt_settled: null },
  };
  const server = await show(FUTURE, {
    'GET /v2/profile': { result: { id: 4711, preferences: { quantity_dropdown_preference } } },
    [PREFERENCES]: refusal('unavailable'),
  });
  // 0.0125 / 0.001 is 12.5 contracts, of which 12 whole ones count.
  type('qty-input', '0.0125');
  expect(form.getState()).toMatchObject({ quantity: '0.0125', size: '12' });

  chooseUnit('USD');
  // Worked out from the 12 contracts, 12 × 60 = 720, and not from the typed 0.0125, which would
  // give 750.
  expect(form.getState()).toMatchObject({ quantity: '720', size: '12' });
  // Without a login there is no account to save the choice for.
  expect(server.requestsTo(PREFERENCES)).toHaveLength(0);

  logIn();
  // Without the profile, the choices that are not known would be wiped.
  chooseUnit('BTC');
  await waitFor(() => expect(server.requestsTo('GET /v2/profile')).not.toHaveLength(0));
  // Leaves time for the profile to arrive and for an unwanted save to show up.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(server.requestsTo(PREFERENCES)).toHaveLength(0);

  chooseUnit('Cont');
  await waitFor(() => expect(server.requestsTo(PREFERENCES)).toHaveLength(1));
  // Only `usdt_settled` goes from null to 'cont'; the other two choices are sent back as the
  // profile had them.
  expect(server.requestsTo(PREFERENCES)[0]?.body).toMatchObject({
    preferences: {
      quantity_dropdown_preference: {
        inverse: 'quoting_asset',
        vanilla: { non_usdt_settled: 'cont', usdt_settled: 'cont' },
      },
    },
  });
  // The size has survived each change of unit, and the refused save does not undo the last one.
  expect(shownQuantity()).toBe('12');
});

it('counts what was typed before the unit was known in that unit', async () => {
  // Not awaited: `show` renders before its first wait, so the test can type while the assets are
  // still 50 ms away.
  const shown = show(FUTURE, {
    'GET /v2/assets': late(50, { result: ASSETS }),
    'GET /v2/profile': {
      result: {
        preferences: { quantity_dropdown_preference: { vanilla: { usdt_settled: 'cont' } } },
      },
    },
  });
  logIn();
  type('qty-input', '5');
  // No unit is known yet, so the typed 5 can't be converted.
  expect(form.getState().size).toBe('0');
  await shown;
  // Read as 5 contracts, the unit of the profile; as 5 BTC it would have been 5,000.
  expect(form.getState()).toMatchObject({ quantity: '5', quantityCurrency: 'Cont', size: '5' });
});

it('buys the asset for the money that was typed, at the price of the order', async () => {
  await show(SPOT);
  chooseUnit('INR');
  type('qty-input', '6000');
  // 6,000 / 60,000 = 0.1 coins at the mark price.
  expect(form.getState().size).toBe('0.1');

  type('limit-price', '50000');
  // The typed limit price now counts: 6,000 / 50,000 = 0.12. A market order goes back to the mark
  // price and 0.1.
  expect(form.getState()).toMatchObject({ quantity: '6000', size: '0.12' });
  act(() => form.getState().setPlaceOrderType(PLACE_ORDER_TYPE.MARKET));
  expect(form.getState()).toMatchObject({ quantity: '6000', size: '0.1' });

  chooseUnit('BTC');
  expect(form.getState()).toMatchObject({ isQuoteAsset: false, quantity: '0.1', size: '0.1' });
});

it('keeps the money that was typed at every price, and a size that was chosen', async () => {
  await show(FUTURE);
  chooseUnit('USD');
  type('limit-price', '600');
  type('qty-input', '1200');
  // At 600 one contract is worth 0.6, so 1,200 buys 2,000 of them; at 60,000 it is worth 60 and
  // the same money buys 20.
  expect(form.getState()).toMatchObject({ quantity: '1200', size: '2000' });
  type('limit-price', '60000');
  expect(form.getState()).toMatchObject({ quantity: '1200', size: '20' });

  // Going through contracts and back makes the size the fixed part, so from here on the money
  // follows the price: 20 × 50 = 1,000.
  chooseUnit('Cont');
  chooseUnit('USD');
  type('limit-price', '50000');
  expect(form.getState()).toMatchObject({ quantity: '1000', size: '20' });
});

it('takes a first price for the money that was typed before it', async () => {
  await show(FUTURE);
  act(() => form.getState().setPlaceOrderType(PLACE_ORDER_TYPE.MARKET));
  chooseUnit('USD');
  setPrice(0);
  type('qty-input', '1200');
  expect(form.getState().size).toBe('0');
  setPrice(60_000);
  // The press works the size out again with the price that has arrived since: 1,200 / 60 = 20.
  pressOrder();
  expect(form.getState()).toMatchObject({ orderPayload: { size: 20 }, quantity: '1200' });
});

it('orders nothing for an amount of money that says 0 for want of a price', async () => {
  await show(FUTURE);
  act(() => form.getState().setPlaceOrderType(PLACE_ORDER_TYPE.MARKET));
  chooseUnit('Cont');
  type('qty-input', '200');
  // The 200 contracts stay chosen, but without a price their worth in USD can't be told and the
  // field says 0.
  setPrice(0);
  chooseUnit('USD');
  expect(shownQuantity()).toBe('0');
  pressOrder();
  screen.getByText('Enter Quantity');
  expect(form.getState().showOrderConfirmPopup).toBe(false);
  setPrice(60_000);
  pressOrder();
  // With a price back, the same 200 contracts are ordered, now shown as 200 × 60 = 12,000.
  expect(form.getState()).toMatchObject({ orderPayload: { size: 200 }, quantity: '12000' });

  // One contract is worth less than the field can show.
  setPrice(1);
  // Closes the popup of the previous order, so that the last check can only see a new one.
  act(() => form.getState().toggleShowOrderConfirmPopup(false));
  chooseUnit('Cont');
  type('qty-input', '1');
  chooseUnit('USD');
  expect(shownQuantity()).toBe('0');
  pressOrder();
  // The field says 0 here because 0.001 is too small to show, not for want of a price, so the
  // order goes ahead.
  expect(form.getState()).toMatchObject({ showOrderConfirmPopup: true, size: '1' });
});

it('asks for no more coins at the market than the money pays for', async () => {
  await show(SPOT);
  setPrice(60_000, '62500');
  act(() => form.getState().setPlaceOrderType(PLACE_ORDER_TYPE.MARKET));
  chooseUnit('INR');
  type('qty-input', '6000');
  // Counted at the best ask, 6,000 / 62,500 = 0.096; the mark price would give 0.1, which costs
  // 6,250 at that ask.
  expect(form.getState().size).toBe('0.096');
});

it('watches the last price for a trailing stop on spot, after each order too', async () => {
  await show(SPOT);
  act(() => form.getState().setPlaceOrderType(PLACE_ORDER_TYPE.TRAILING_STOP));
  const method = () => form.getState().stop_trigger_method;
  expect(method()).toBe('last_traded_price');
  // A choice of the user outlasts typing, but not the reset after an order.
  act(() => form.getState().setStopTriggerMethod('mark_price'));
  type('trail-amount', '100');
  expect(method()).toBe('mark_price');
  act(() => form.getState().resetState());
  expect(method()).toBe('last_traded_price');
});

it('takes money for contracts at the mark price once a typed price is out of sight', async () => {
  await show(FUTURE);
  chooseUnit('USD');
  type('limit-price', '120000');
  act(() => form.getState().setPlaceOrderType(PLACE_ORDER_TYPE.MARKET));
  type('qty-input', '1200');
  // At the hidden limit price a contract would be worth 120 and the money would buy 10; at the
  // mark price it buys 20.
  expect(form.getState()).toMatchObject({ quantity: '1200', size: '20' });
});

it('lets no price that is out of sight decide how large an order can be', async () => {
  const wallet = { asset_id: 1, asset_symbol: 'USD', balance: '1000' };
  await show(FUTURE);
  logIn();
  // Puts the balance straight into the cache. `void` keeps `act` from getting the data that
  // `setQueryData` returns.
  act(() => void queryClient.setQueryData([CACHE_KEYS.BALANCES], { result: [wallet] }));
  // Types the same amount each time, so that the percentage is worked out again under the current
  // conditions: 8 contracts, worth 480 at 60,000.
  const share = () => {
    type('qty-input', '0.008');
    return Math.round(form.getState().quantityPercentage ?? 0);
  };
  type('limit-price', '60000');
  await waitFor(() => expect(share()).toBeGreaterThan(40));
  act(() => form.getState().setPlaceOrderType(PLACE_ORDER_TYPE.MARKET));
  const shareAtMarket = share();
  // The limit price was still in the store, only hidden. Emptying it must not move the share.
  act(() => form.getState().setLimitPrice(''));
  expect(share()).toBe(shareAtMarket);
  expect(shareAtMarket).toBeLessThan(10);
});

it('confirms what the money buys now, and keeps to what was confirmed', async () => {
  await show(SPOT);
  act(() => form.getState().setPlaceOrderType(PLACE_ORDER_TYPE.MARKET));
  chooseUnit('INR');
  type('qty-input', '6000');
  // The price moves after typing, so the press has to count again: 6,000 / 50,000 = 0.12.
  setPrice(50_000);
  pressOrder();
  expect(form.getState()).toMatchObject({ orderPayload: { size: 0.12 }, size: '0.12' });
  // Another count would give 0.15, but the confirmed size has to stay.
  setPrice(40_000);
  pressOrder();
  expect(form.getState().size).toBe('0.12');
});

it('takes a message back once its value has changed, and all of them with the order', async () => {
  await show(FUTURE);
  const messages = () =>
    ['Enter Limit Price', 'Enter Quantity'].filter((text) => screen.queryByText(text));
  pressOrder();
  expect(messages()).toEqual(['Enter Limit Price', 'Enter Quantity']);
  type('qty-input', '1');
  expect(messages()).toEqual(['Enter Limit Price']);

  act(() => form.getState().setPlaceOrderType(PLACE_ORDER_TYPE.MARKET));
  pressOrder();
  // Going back to a limit order shows the price field again, where a leftover message would be
  // visible.
  act(() => {
    form.getState().resetState();
    form.getState().setPlaceOrderType(PLACE_ORDER_TYPE.LIMIT);
  });
  expect(messages()).toEqual([]);
});

it('fills in the best price only when there is one', async () => {
  await show(FUTURE);
  type('limit-price', '59000');
  fireEvent.press(screen.getByTestId('best-offer/button'));
  // No best ask is set yet, so the press leaves the typed price alone.
  expect(form.getState().limit_price).toBe('59000');
  setPrice(60_000, '60000.50');
  fireEvent.press(screen.getByTestId('best-offer/button'));
  // The text arrives unchanged, with its last zero.
  expect(form.getState().limit_price).toBe('60000.50');
});

it('empties the size of an order type that has no largest size to choose from', async () => {
  await show(FUTURE);
  type('qty-input', '0.5');
  act(() => form.getState().setPlaceOrderType(PLACE_ORDER_TYPE.STOP_LIMIT));
  // The typed 0.5 BTC, or 500 contracts, is dropped together with the slider.
  expect(form.getState()).toMatchObject({ quantityPercentage: 0, size: '0' });
  expect(screen.queryByTestId('margin-slider')).toBeNull();
});

it('keeps the size of a market order when the margin mode of the account comes late', async () => {
  await show(FUTURE, { 'GET /v2/profile': { result: { id: 4711, margin_mode: 'portfolio' } } });
  act(() => form.getState().setPlaceOrderType(PLACE_ORDER_TYPE.MARKET));
  type('qty-input', '0.5');
  logIn();
  // Fails unless the slider is there at first, and its removal shows that the portfolio mode has
  // arrived.
  await waitForElementToBeRemoved(() => screen.queryByTestId('margin-slider'));
  // The slider goes here too, but the order type has not changed, so the 500 contracts stay.
  expect(form.getState()).toMatchObject({ quantity: '0.5', size: '500' });
});
