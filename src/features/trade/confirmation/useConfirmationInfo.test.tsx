/*
 * Checks the rows a user sees before confirming an order, from the hook down to the scripted
 * answers of the exchange. A situation names a contract, changes to a standard limit buy, and
 * optionally form fields, margin mode, leverage, fee credit and a position. The helper scripts the
 * server, logs in, fills the stores and mounts the hook; the case then waits until the rows match.
 * Later tests set an order book beforehand, or change the position while an order is being placed.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useBalancesQuery } from '@/data/api/balances/useBalancesQuery';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { ApiProviders, logIn, scriptedServer } from '@/data/api/testing/scriptedServer';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { useMarkPriceStore } from '@/data/socket/mark-price/markPriceStore';
import { useSpotPriceStore } from '@/data/socket/spot-price/spotPriceStore';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { PlaceOrderProvider } from '../form-store/PlaceOrderContext';
import type { PlaceOrderFields } from '../form-store/placeOrderStore';
import { forgetPublicMarket, usePublicMarketStore } from '../publicMarketStore';
import { useConfirmationInfo } from './useConfirmationInfo';

/**
 * The products refer to these ids for their underlying, quoting and settling assets.
 */
const ASSETS = [
  { id: 1, symbol: 'USD', precision: 4, minimum_precision: 2 },
  { id: 2, symbol: 'INR', precision: 2, minimum_precision: 2 },
  { id: 3, symbol: 'BTC', precision: 8, minimum_precision: 4 },
];
/**
 * The maintenance margin is in percent: 0.5 adds 480 to the liquidation price of a long entered at
 * 96000. The spot index id leads to the symbol under which the spot price is stored.
 */
const BITCOIN = {
  contract_value: '0.001',
  contract_unit_currency: 'BTC',
  notional_type: 'vanilla',
  maintenance_margin: '0.5',
  underlying_asset_id: 3,
  quoting_asset_id: 1,
  settling_asset_id: 1,
  spot_index_id: 51,
  tick_size: '0.5',
};
/**
 * 26 hours ahead, so the zero-fee offer leaves this call's fee as it is.
 */
const SETTLES_TOMORROW = new Date(Date.now() + 26 * 3_600_000).toISOString();
/**
 * Three hours ahead, near enough for the offer to apply. Both times are taken from the clock when
 * the file loads, so they do not go stale.
 */
const SETTLES_IN_HOURS = new Date(Date.now() + 3 * 3_600_000).toISOString();
const FUTURE = { ...BITCOIN, id: 27, symbol: 'BTCUSD', contract_type: 'perpetual_futures' };
const CALL = {
  ...BITCOIN,
  id: 212,
  symbol: 'C-BTC-96000',
  contract_type: 'call_options',
  tick_size: '1',
  taker_commission_rate: '0.0003',
  maker_commission_rate: '0.0001',
  settlement_time: SETTLES_TOMORROW,
};
/**
 * The whole set goes into the catalogue in each case. The inverse contract is worth 1 USD and
 * settles in BTC; the meme contract has a tick fine enough for a price of 0.012345.
 */
const PRODUCTS = {
  future: FUTURE,
  inverse: {
    ...FUTURE,
    id: 32,
    symbol: 'BTCINV',
    notional_type: 'inverse',
    contract_value: '1',
    settling_asset_id: 3,
  },
  meme: { ...FUTURE, id: 33, symbol: 'MEMEUSD', contract_value: '1000', tick_size: '0.000001' },
  call: CALL,
  expiringCall: { ...CALL, id: 213, symbol: 'C-BTC-97000', settlement_time: SETTLES_IN_HOURS },
  spot: {
    ...BITCOIN,
    id: 401,
    symbol: 'BTC_INR',
    contract_type: 'spot',
    contract_value: '1',
    quoting_asset_id: 2,
    settling_asset_id: 2,
    tick_size: '1',
  },
};

interface Situation {
  contract: keyof typeof PRODUCTS;
  /**
   * Merged over the standard limit buy, so a row lists just what differs.
   */
  order: Partial<OrderPayload>;
  form?: Partial<PlaceOrderFields>;
  marginMode?: string;
  /**
   * Null stands for a leverage that the server does not tell; leaving it out means 10.
   */
  leverage?: string | null;
  feeCredit?: string;
  /** Signed contracts, entered at 95000 with 190 of margin. */
  position?: number;
}

const LIMIT_BUY: OrderPayload = {
  order_type: 'limit_order',
  product_id: 27,
  side: 'buy',
  size: 100,
  limit_price: '96000',
  reduce_only: 'false',
  post_only: 'false',
};
/**
 * The explicit undefined matters: spread over the limit buy, it removes the limit price of 96000.
 */
const MARKET = { order_type: 'market_order', limit_price: undefined } as const;

/**
 * The amount the form has already worked out. Several rows pass a plain 1 here to show that the
 * margin displayed is calculated anew from the order.
 */
const marginOf = (rawValue: string): PlaceOrderFields['margin'] => ({
  asset: 'USD',
  label: 'Margin',
  leverage: '10',
  rawValue,
  value: rawValue,
});

/**
 * Size 0 empties the list instead of storing an empty position, which also clears what an earlier
 * case left in the store. For 20 contracts of 0.001 entered at 95000, the margin of 190 is a tenth
 * of the 1900 they are worth.
 */
const holdPosition = ({ id, symbol }: { id: number; symbol: string }, size = 0) =>
  usePrivateChannelsStore.setState({
    positions:
      size === 0
        ? []
        : [
            {
              product_id: id,
              product_symbol: symbol,
              size,
              entry_price: '95000',
              margin: '190',
            },
          ],
  });

async function estimatesOf(situation: Situation) {
  // These defaults replace undefined but not null, so a leverage of null gets through to the
  // routes below.
  const { contract, feeCredit, marginMode = 'isolated', leverage = '10', position } = situation;
  const product = PRODUCTS[contract];
  // Comes before the hook mounts, because its queries go out from then on. Spreading a null
  // leverage adds no route, so that request has no scripted answer and the margin shows "-".
  scriptedServer({
    'GET /v2/assets': { result: ASSETS },
    'GET /v2/profile': { result: { id: 4711, margin_mode: marginMode } },
    'GET /v2/products/redacted': { result: Object.values(PRODUCTS) },
    'GET /v2/spot_indices': { result: [{ id: 51, symbol: '.QVXBTUSD' }] },
    'GET /v2/wallet/balances': {
      result: [
        { asset_id: 1, asset_symbol: 'USD', balance: '500', trading_fee_credit: feeCredit },
        { asset_id: 2, asset_symbol: 'INR', balance: '8850.5' },
      ],
    },
    'GET /v2/users/trading_preferences': { result: { vip_discount_factor: '0.25' } },
    'GET /v2/offers': {
      result: [
        { offer_type: 'zero_fee_options_buying', meta_data: { max_tc_claimable_threshold: '1' } },
      ],
    },
    'GET /v2/offers/applied': { result: [] },
    ...(leverage && {
      [`GET /v2/products/${product.id}/orders/leverage`]: { result: { leverage } },
    }),
    'POST /v2/orders/estimate_margin': { result: { additional_required_margin: '123.456' } },
  });
  logIn();
  act(() => {
    const { id: productId, symbol, contract_type: contractType } = product;
    useTradeStore
      .getState()
      .setInitialDetails({ productId, symbol, contractType, contractCurrency: 'BTC' });
    // 96010.5 lies midway between bid and ask and differs from the limit price of 96000, so a
    // result tells which was used: 4 contracts valued at the mark price give 384.04, at the limit
    // price 384.00.
    useMarkPriceStore.getState().setMarkPrice({
      product_id: productId,
      mark_price: contract === 'meme' ? 0.012 : 96010.5,
      best_ask: '96011',
      best_bid: '96010',
    });
    useSpotPriceStore.getState().setSpotPrice('.QVXBTUSD', 96000);
    // Runs in every case, also without a position, so that none is carried over.
    holdPosition(product, position);
  });

  // The situation comes last and wins over the standard order and the product id.
  const order = { ...LIMIT_BUY, product_id: product.id, ...situation.order };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApiProviders>
      <PlaceOrderProvider {...situation.form}>{children}</PlaceOrderProvider>
    </ApiProviders>
  );
  // The prop is the flag that an order is being placed, so a test can switch it through rerender
  // without mounting again.
  const { result, rerender } = renderHook(
    (isPlacingOrder: boolean) => {
      // These two queries are mounted for the data they load; what they return is not used here.
      useProductsRedactedQuery();
      useBalancesQuery({ enabled: true });
      return useConfirmationInfo(order, isPlacingOrder);
    },
    { wrapper, initialProps: false },
  );
  // A function and not a value, because each call must read the latest render. Rows are keyed by
  // id, so their order is not checked, but a missing or extra row fails the comparison. The
  // struck-through value comes first: a fee of 1.08 reduced to 0.08 reads "1.08 USD | 0.08 USD".
  const estimates = () =>
    Object.fromEntries(
      result.current.confirmationSummary.map(({ id, value, strikedValue, bottomText }) => [
        id,
        [strikedValue, value, bottomText].filter(Boolean).join(' | '),
      ]),
    );
  return { estimates, rerender };
}

afterEach(() => act(forgetPublicMarket));

// Fees start from 50 × 0.001 × 96000 = 4800: 0.03 % is 1.44, less a quarter 1.08, and credit may
// pay 0.27 of that, leaving 0.81. At a price of 20 the premium is 1, so the fee stops at 0.10. The
// reduce-only sell of 100 out of 20 still shows the value of all 100, but needs no margin and ends
// at 0 contracts. The spot sell has no book to walk and takes the mark price: 2 × 96010.5 =
// 192021.
it.each<[string, Situation, Record<string, string>]>([
  [
    'a limit buy with leverage, whatever resting orders already pay of it',
    { contract: 'future', order: {}, form: { margin: marginOf('1') } },
    {
      orderValue: '9600.00 USD',
      margin: '960 USD @ 10x',
      executionPrice: '96000 USD',
      // 96000 − 960 ÷ 0.1 + 0.5 % of 96000
      liquidationPrice: '86880.0 USD',
      positionSize: '100 Contracts',
    },
  ],
  [
    'an inverse contract, worth a fraction of a coin',
    { contract: 'inverse', order: { size: 9600 }, form: { margin: marginOf('1') } },
    {
      orderValue: '0.10000000 BTC',
      margin: '0.01 BTC @ 10x',
      executionPrice: '96000 USD',
      // 96000 ÷ (1 + 0.1 − 0.005)
      liquidationPrice: '87671.0 USD',
      positionSize: '9600 Contracts',
    },
  ],
  [
    'a sell that closes an inverse position, for nothing',
    {
      contract: 'inverse',
      order: { side: 'sell', size: 1000 },
      form: { margin: marginOf('0') },
      position: 1000,
    },
    {
      orderValue: '0.01041667 BTC',
      margin: '0 BTC @ 10x',
      executionPrice: '96000 USD',
      liquidationPrice: 'NA',
      positionSize: '0 Contracts',
    },
  ],
  [
    'a price with more decimals than the settling currency',
    {
      contract: 'meme',
      order: { size: 10, limit_price: '0.012345' },
      form: { margin: marginOf('12.35') },
    },
    {
      orderValue: '123.45 USD',
      margin: '12.35 USD @ 10x',
      executionPrice: '0.012345 USD',
      liquidationPrice: '0.011172 USD',
      positionSize: '10 Contracts',
    },
  ],
  [
    'a leverage that is not known',
    { contract: 'future', order: {}, leverage: null, form: { margin: marginOf('1') } },
    {
      orderValue: '9600.00 USD',
      margin: '-',
      executionPrice: '96000 USD',
      liquidationPrice: 'NA',
      positionSize: '100 Contracts',
    },
  ],
  [
    'a buy that shares its margin',
    { contract: 'future', order: {}, marginMode: 'cross', form: { margin: marginOf('960') } },
    {
      orderValue: '9600.00 USD',
      margin: '960 USD',
      executionPrice: '96000 USD',
      liquidationPrice: '86880.0 USD',
      positionSize: '100 Contracts',
    },
  ],
  [
    'a reduce-only sell of more than there is',
    {
      contract: 'future',
      order: { side: 'sell', reduce_only: 'true' },
      form: { margin: marginOf('1') },
      position: 20,
    },
    {
      orderValue: '9600.00 USD',
      margin: '0.00 USD @ 10x',
      executionPrice: '96000 USD',
      liquidationPrice: 'NA',
      positionSize: '0 Contracts',
    },
  ],
  [
    'a reduce-only sell after the position has gone',
    {
      contract: 'future',
      order: { side: 'sell', reduce_only: 'true' },
      form: { margin: marginOf('1') },
    },
    {
      orderValue: '9600.00 USD',
      margin: '0.00 USD @ 10x',
      executionPrice: '96000 USD',
      liquidationPrice: 'NA',
      positionSize: '0 Contracts',
    },
  ],
  [
    'a sell out of a larger position',
    {
      contract: 'future',
      order: { side: 'sell', size: 19 },
      form: { margin: marginOf('182.4') },
      position: 20,
    },
    {
      orderValue: '1824.00 USD',
      margin: '182.4 USD @ 10x',
      executionPrice: '96000 USD',
      // 95000 − 190 ÷ 0.02 + 0.5 % of 95000
      liquidationPrice: '85975.0 USD',
      positionSize: '1 Contract',
    },
  ],
  [
    'a sell out of a larger position of calls, which cannot be liquidated',
    {
      contract: 'call',
      order: { side: 'sell', size: 5, limit_price: '1200' },
      form: { margin: marginOf('1') },
      position: 20,
    },
    {
      orderValue: '0.005 BTC',
      margin: '1 USD @ 10x',
      executionPrice: '1200 USD',
      liquidationPrice: 'NA',
      positionSize: '15 Contracts',
      estimatedTradingFee: '0.10 USD',
    },
  ],
  [
    'portfolio margin, which the exchange estimates',
    { contract: 'future', order: {}, marginMode: 'portfolio' },
    {
      orderValue: '9600.00 USD',
      estimatedMargin: '123.46 USD',
      executionPrice: '96000 USD',
      positionSize: '100 Contracts',
    },
  ],
  [
    'a bought call, with its discounted fee',
    { contract: 'call', order: { size: 50, limit_price: '1200' } },
    {
      orderValue: '0.050 BTC',
      margin: '60 USD',
      executionPrice: '1200 USD',
      liquidationPrice: 'NA',
      positionSize: '50 Contracts',
      // 0.03 % of 4800 less a quarter
      estimatedTradingFee: '1.08 USD',
    },
  ],
  [
    'a fee of which credit pays at most a quarter',
    { contract: 'call', order: { size: 50, limit_price: '1200' }, feeCredit: '12.5' },
    {
      orderValue: '0.050 BTC',
      margin: '60 USD',
      executionPrice: '1200 USD',
      liquidationPrice: 'NA',
      positionSize: '50 Contracts',
      estimatedTradingFee: '0.81 USD | $0.27 offset by Vantu cash',
    },
  ],
  [
    'a cheap call, whose fee is a tenth of its premium',
    { contract: 'call', order: { size: 50, limit_price: '20' } },
    {
      orderValue: '0.050 BTC',
      margin: '1 USD',
      executionPrice: '20 USD',
      liquidationPrice: 'NA',
      positionSize: '50 Contracts',
      estimatedTradingFee: '0.10 USD',
    },
  ],
  [
    'a call that settles within hours, beyond what the offer waives',
    { contract: 'expiringCall', order: { size: 50, limit_price: '1200' } },
    {
      orderValue: '0.050 BTC',
      margin: '60 USD',
      executionPrice: '1200 USD',
      liquidationPrice: 'NA',
      positionSize: '50 Contracts',
      estimatedTradingFee: '1.08 USD | 0.08 USD',
    },
  ],
  [
    'a stop order without a limit, valued at the mark price',
    {
      contract: 'future',
      order: { ...MARKET, side: 'sell', size: 4 },
      form: { placeOrderType: 'stop-market' },
    },
    { orderValue: '384.04 USD', positionSize: '-4 Contracts' },
  ],
  [
    'a spot buy',
    { contract: 'spot', order: { size: 0.01, limit_price: '8496000' } },
    { youWillGet: '0.01000000', youWillGive: '84960.00', availableBalance: '8850.50 INR' },
  ],
  [
    'a spot sell at the market, without an order book',
    {
      contract: 'spot',
      order: { ...MARKET, side: 'sell', size: 2 },
      form: { placeOrderType: 'market' },
    },
    { youWillGet: '192021.00', youWillGive: '2.00000000', availableBalance: '0.00000000 BTC' },
  ],
])('estimates %s', async (_name, situation, expected) => {
  const { estimates } = await estimatesOf(situation);
  // The first renders come before the server's answers, so the comparison is repeated until the
  // rows have settled.
  await waitFor(() => expect(estimates()).toEqual(expected));
});

// Both contracts get the same average; the decimals differ with the tick, 0.5 for the future and 1
// for the call.
it.each<[Situation['contract'], string]>([
  ['future', '96015.0 USD'],
  ['call', '96015 USD'],
])('walks the order book for the price of a market order: %s', async (contract, price) => {
  // The best ask stands last in the store. An order of 20 takes 10 at 96010 and 10 at 96020, on
  // average 96015; walked in the stored order it would find all 20 at 96020.
  act(() =>
    usePublicMarketStore.setState({
      sellLevels: [
        { limit_price: '96020', size: 30 },
        { limit_price: '96010', size: 10 },
      ],
    }),
  );
  const { estimates } = await estimatesOf({
    contract,
    order: { ...MARKET, size: 20 },
    form: { placeOrderType: 'market' },
  });
  await waitFor(() => expect(estimates().executionPrice).toBe(price));
});

it('does not count an order twice once it has filled', async () => {
  const { estimates, rerender } = await estimatesOf({ contract: 'future', order: {} });
  await waitFor(() => expect(estimates().positionSize).toBe('100 Contracts'));
  // The flag must be up before the position changes, as it is when an order fills while it is
  // being sent.
  rerender(true);
  // The fill arrives as a position of 100, the very size of the order.
  act(() => holdPosition(FUTURE, 100));
  rerender(false);
  // Adding the order to the new position would give 200. The estimate has to hold even after the
  // flag is down again.
  expect(estimates().positionSize).toBe('100 Contracts');
});
