/*
 * Checks how prices and warnings are written by feeding the stores that the components listen to
 * and reading what is drawn. Changes made after the first drawing go through `act`, so the
 * components have caught up before the next check. The texts are imported for their effect, as the
 * liquidation warnings are matched by their wording.
 */
import '@/config/texts/i18n';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Ticker } from '@/calculations/records';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { setItemToStorage } from '@/config/storage/keyValueStorage';
import { tickersReceived } from '@/data/api/tickers/tickerStore';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { useLastTradedPriceStore } from '@/data/socket/last-traded-price/lastTradedPriceStore';
import { useMarkPriceStore } from '@/data/socket/mark-price/markPriceStore';
import { LastPriceChange } from './LastPriceChange';
import { LastTradedPriceFromSocket } from './LastTradedPriceFromSocket';
import { LiquidationMessage } from './LiquidationMessage';
import { MarkPrice } from './MarkPrice';
import { getSpotPriceDisplayValue } from './priceText';
import { SpotPriceTicker } from './SpotPriceTicker';

// `Number` turns an empty text and `null` into 0 but `undefined` and "n/a" into NaN, which is what
// parts "$0.00" from "-". The row with 1.005 guards the rounding: the built-in `toFixed(2)` would
// give "1.00", as the stored binary number lies just below 1.005.
it.each([
  ['rounds to the tick size', '9.87', '0.5', '$9.9'],
  ['keeps zeros at the end', 100, 0.01, '$100.00'],
  ['a whole tick size has no decimals', 98765.4, 1, '$98765'],
  ['two decimals without a tick size', 1.005, undefined, '$1.01'],
  ['an empty text counts as 0', '', 0.01, '$0.00'],
  ['null counts as 0', null, 0.01, '$0.00'],
  ['no price', undefined, 0.01, '-'],
  ['what is no number', 'n/a', 0.01, '-'],
])('writes a price: %s', (_name, price, tickSize, expected) => {
  expect(getSpotPriceDisplayValue(price, tickSize, '$')).toBe(expected);
});

it('draws a price again when it changes, not when others do', () => {
  const { setLastTradedPrice } = useLastTradedPriceStore.getState();
  // Stands in for the label, so its calls record each drawing with its text.
  const draw = jest.fn((price: string) => <Text>{price}</Text>);
  render(
    <LastTradedPriceFromSocket symbol="BTCUSD" textPrefix="$" tickSize={0.5}>
      {draw}
    </LastTradedPriceFromSocket>,
  );
  // A price of another symbol must add no call: the list below holds the empty first drawing and
  // the one for BTCUSD, nothing between.
  act(() => setLastTradedPrice('ETHUSD', 3500));
  act(() => setLastTradedPrice('BTCUSD', 98765.5));
  expect(draw.mock.calls).toEqual([['-'], ['$98765.5']]);
});

/**
 * Puts one BTCUSD ticker into the store. A test names just the fields it needs, hence the cast.
 */
const ticker = (fields: object) =>
  act(() => tickersReceived([{ symbol: 'BTCUSD', product_id: 27, ...fields } as Ticker]));

it('shows the change of a price in the colour of its direction', () => {
  render(<LastPriceChange productSymbol="BTCUSD" contractType="perpetual_futures" />);
  const shown = () => {
    // The children may be one text or a list such as -12.5 and "%", so they are flattened and
    // joined before they are compared.
    const { children, style } = screen.getByText(/.+/).props;
    return [[children].flat().join(''), style[0].color];
  };
  const [GREY, RED, GREEN] = ['#8E9298', '#FF5C5C', '#33B991'];
  expect(shown()).toEqual(['-', GREY]);
  ticker({ open: 100, close: 100 });
  expect(shown()).toEqual(['0%', GREEN]);
  // (87.5 - 100) / 100 is -12.5%. An opening price of 0, further down, allows no such ratio and
  // counts as no change known.
  ticker({ open: 100, close: 87.5 });
  expect(shown()).toEqual(['-12.5%', RED]);
  ticker({ open: 0, close: 87.5 });
  expect(shown()).toEqual(['-', GREY]);
});

// 98765.439 must become 98765.43; rounding would give 98765.44.
it('cuts the spot price of a ticker, and shows its placeholder until there is one', () => {
  const placeholder = <Text>none</Text>;
  render(<SpotPriceTicker assetSymbol="BTCUSD" placeholder={placeholder} textPrefix="$" />);
  expect(screen.getByText('none')).toBeTruthy();
  ticker({ spot_price: '98765.439' });
  expect(screen.getByText('$98765.43')).toBeTruthy();
});

it('rounds the mark price of an unknown product to halves', () => {
  render(<MarkPrice productId={5} truncatePrecision />);
  expect(screen.getByText('-')).toBeTruthy();
  const prices = { best_ask: undefined, best_bid: undefined };
  // 10.3 is 20.6 steps of 0.5; the nearest whole number is 21 steps, or 10.5.
  act(() =>
    useMarkPriceStore.getState().setMarkPrice({ product_id: 5, mark_price: 10.3, ...prices }),
  );
  expect(screen.getByText('10.5')).toBeTruthy();
});

// The second row sets both flags and expects the text of the risk, so the risk goes first when
// both hold.
it.each([
  ['a healthy account', true, { liquidation_risk: false, under_liquidation: false }, undefined],
  ['a risk', true, { liquidation_risk: true, under_liquidation: true }, /High risk/],
  ['a liquidation', true, { under_liquidation: true }, /under liquidation/],
  ['a signed-out user', false, { liquidation_risk: true }, undefined],
])('warns of liquidation: %s', (_name, isSignedIn, flags, message) => {
  // Sign-in and flags are in place before the first drawing, so these two calls need no `act`.
  setItemToStorage(STORAGE_KEYS.AUTH, isSignedIn ? 'token' : '');
  usePrivateChannelsStore.getState().setPortfolioMargin({ index_symbol: 'aggregate', ...flags });
  render(<LiquidationMessage />);
  if (message) expect(screen.getByText(message)).toBeTruthy();
  else expect(screen.toJSON()).toBeNull();
});
