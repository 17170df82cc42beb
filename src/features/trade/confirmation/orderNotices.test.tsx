/*
 * Checks the texts that four notices show beside an order: two that question its price or size,
 * and two that explain its trigger. Each case fills the trade, mark price and spot price stores,
 * renders the notice once the product catalogue has loaded, and compares the texts on screen. The
 * order book, where a case needs one, is set before the rendering helper runs and dropped after
 * the case.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import '@/config/texts/i18n';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { ApiProviders, scriptedServer } from '@/data/api/testing/scriptedServer';
import { useMarkPriceStore } from '@/data/socket/mark-price/markPriceStore';
import { useSpotPriceStore } from '@/data/socket/spot-price/spotPriceStore';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { forgetPublicMarket, usePublicMarketStore } from '../publicMarketStore';
import { FatFingerWarning } from './FatFingerWarning';
import { SlippageWarning } from './SlippageWarning';
import { TakeProfitTriggerMessage } from './TakeProfitTriggerMessage';
import { TrailStopTriggerMessage } from './TrailStopTriggerMessage';

/**
 * With 0.1 BTC to a contract, 3001 contracts make the 300.1 BTC of the large-size text.
 */
const TERMS = { contract_value: '0.1', contract_unit_currency: 'BTC', impact_size: 100 };
/**
 * The futures tick of 0.001 is fine enough for a price such as 105.004.
 */
const PRODUCTS = {
  futures: { ...TERMS, id: 1, notional_type: 'vanilla', tick_size: '0.001' },
  call_options: { ...TERMS, id: 2, notional_type: 'vanilla', tick_size: '1' },
  spot: { ...TERMS, id: 3, notional_type: 'vanilla', tick_size: '1' },
};
type Kind = keyof typeof PRODUCTS;

/**
 * Holds the notice back until the catalogue is there. The word "ready" gives the test something to
 * wait for even when the notice draws nothing.
 */
function WithCatalogue({ children }: { children: ReactElement }) {
  const { isSuccess } = useProductsRedactedQuery();
  return isSuccess ? (
    <>
      <Text>ready</Text>
      {children}
    </>
  ) : null;
}

/** Draws the notice for a contract with a mark price of 100, a bid of 100 and an ask of 100. */
async function textsOf(contractType: Kind, notice: ReactElement) {
  // The key of each product doubles as its contract type and symbol.
  const products = Object.entries(PRODUCTS).map(([contract_type, product]) => ({
    ...product,
    contract_type,
    symbol: contract_type,
  }));
  scriptedServer({ 'GET /v2/products/redacted': { result: products } });
  const { id } = PRODUCTS[contractType];
  act(() => {
    useTradeStore.setState({ contractType, productId: id, symbol: contractType });
    useSpotPriceStore.getState().setSpotPrice('.QVXBTUSD', 30000);
    useMarkPriceStore
      .getState()
      .setMarkPrice({ product_id: id, mark_price: 100, best_ask: '100', best_bid: '100' });
  });
  render(<WithCatalogue>{notice}</WithCatalogue>, { wrapper: ApiProviders });
  await waitFor(() => screen.getByText('ready'));
  // getAllByText throws when nothing matches, but "ready" is there in any case. It comes first,
  // and slice(1) takes it off again.
  return screen
    .getAllByText(/./)
    .map((text) => String(text.props.children))
    .slice(1);
}

// The store lives outside the rendered tree, so levels set by one case would otherwise reach the
// next.
afterEach(() => act(forgetPublicMarket));

const TITLE = 'Did you intend to place this order?';
/**
 * The percentage keeps its sign, so a price below the bid reads "-12% below".
 */
const deep = (percent: number, where: string) =>
  `Deep into the market: Your order is ${percent}% ${where}`;
const large = 'Large size: Your order size is 3001 contracts (300.1 BTC).';

// The rows sit on both sides of the limits: 10 % above the ask passes and 11 % asks; 3000
// contracts pass and 3001 ask. A sell at 87.5 is 12.5 % under the bid and is shown as -12. Spot is
// not asked about the size of 3001.
it.each<[Kind, 'buy' | 'sell', string, string, string[]]>([
  ['futures', 'buy', '110', '3000', []],
  ['futures', 'buy', '111', '3000', [TITLE, deep(11, 'above the best ask')]],
  ['futures', 'sell', '87.5', '3001', [TITLE, deep(-12, 'below the best bid'), large]],
  ['spot', 'buy', '100', '3001', []],
])('asks about a limit order: %s %s at %s of %s', async (kind, side, limit_price, size, texts) => {
  const order = { order_type: 'limit_order', product_id: 1, reduce_only: 'false' } as const;
  const orderPayload = { ...order, side, size, limit_price };
  const warning = <FatFingerWarning orderPayload={orderPayload} side={side} size={size} />;
  expect(await textsOf(kind, warning)).toEqual(texts);
});

// Against a mark price of 100, a future passes at 5.004 % and asks at 5.01 %. The call passes at
// 115 because 0.05 % of 30000 allows a distance of 15, where a tenth of the mark price would allow
// 10.
it.each<[Kind, number, string[]]>([
  ['futures', 105.004, []],
  [
    'futures',
    105.01,
    [
      TITLE,
      'High Slippage : The estimated execution price (105.01) of your order is 5.01% above the mark price',
    ],
  ],
  // 0.05 % of 30000 is more than a tenth of the mark price.
  ['call_options', 115, []],
  ['spot', 200, []],
])('asks about a market order: %s at %s', async (kind, price, texts) => {
  // One level of 10 covers the whole order of 5, so the estimated execution price is the price of
  // that level.
  act(() => usePublicMarketStore.setState({ sellLevels: [{ limit_price: price, size: 10 }] }));
  const warning = <SlippageWarning side="buy" size="5" type="confirm_order" />;
  expect(await textsOf(kind, warning)).toEqual(texts);
});

// The four rows cover both sides for stops and for take-profits, since the direction depends on
// the pair and not on either alone.
it.each([
  ['buy', 'stop-limit', 'above'],
  ['sell', 'stop-market', 'below'],
  ['buy', 'take-profit-market', 'below'],
  ['sell', 'take-profit-limit', 'above'],
] as const)('tells when an order triggers: %s %s', async (side, placeOrderType, where) => {
  const message = (
    <TakeProfitTriggerMessage
      placeOrderType={placeOrderType}
      side={side}
      stopTriggerMethod="last_traded_price"
      triggerPrice="95"
    />
  );
  expect(await textsOf('futures', message)).toEqual([`Trigger at Last Price @ 95 and ${where}`]);
});

// The futures rows move from the mark price: 100 - 5 = 95 and 100 + 0.1 = 100.1. The spot row
// shows the bare distance, although its mark price is 100 too.
it.each([
  ['futures', 'sell', '5', 'Trailing Stop Offset: -5 (Currently >= 95)'],
  ['futures', 'buy', '0.1', 'Trailing Stop Offset: 0.1 (Currently >= 100.1)'],
  ['spot', 'sell', '5', 'Trailing Stop Offset: -5 (Currently >= 5)'],
] as const)('tells where a stop trails: %s %s', async (kind, side, trailAmount, text) => {
  const { id } = PRODUCTS[kind];
  const message = <TrailStopTriggerMessage productId={id} side={side} trailAmount={trailAmount} />;
  expect(await textsOf(kind, message)).toEqual([text]);
});
