import { NavigationContainer } from '@react-navigation/native';
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import fc from 'fast-check';
import { useEffect } from 'react';
import type { ReactTestInstance } from 'react-test-renderer';
import {
  MARGIN_MODE,
  type MarginMode,
  PLACE_ORDER_TYPE,
  type PlaceOrderType,
  type Side,
} from '@/config/constants/trading';
import { queryClient } from '@/data/api/cache/queryClient';
import { productsSelector } from '@/data/api/products/useProductsSelector';
import { markProfilesStale } from '@/data/api/profile/markProfilesStale';
import { useInitialAppLoadQueries, useInitialAuthenticatedQueries } from '@/data/api/startQueries';
import { ApiProviders } from '@/data/api/testing/scriptedServer';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { useMarkPriceStore } from '@/data/socket/mark-price/markPriceStore';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import {
  PlaceOrderProvider,
  type PlaceOrderStoreApi,
  usePlaceOrderStore,
} from '@/features/trade/form-store/PlaceOrderContext';
import { PlaceOrderSection } from '@/features/trade/PlaceOrderSection';
import { RangeSlider } from '@/features/trade/quantity/RangeSlider';
import type { Contract } from '../world/contract';
import { createWorld } from '../world/createWorld';
import {
  accountOf,
  contractNamed,
  setBalance,
  setMarginMode,
  setPrice,
} from '../world/interventions';
import { contractById } from '../world/market';
import { FATES, type Fate, unreliableLine } from './unreliableLine';

jest.mock('@gorhom/bottom-sheet', () => ({
  ...require('@gorhom/bottom-sheet/mock'),
  BottomSheetModal: require('./SheetWithoutAnimation').SheetWithoutAnimation,
}));
jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'clearImmediate', 'queueMicrotask'] });

const SEQUENCES = Number(process.env.ORDER_SEQUENCES ?? 30);
const BTCUSD = 27;
const ETHUSD = 28;
/** Settles in bitcoin. */
const BTCINV = 32;
const BTC_INR = 401;
/** The last unit that futures offer. */
const CONTRACTS = 2;
const COINS = ['BTC', 'ETH'];

const world = createWorld({ movesPerSecond: 0 });
const line = unreliableLine(world);
let form: PlaceOrderStoreApi;
/** An order has come out of the confirmation that is open, or was last. */
let isSpent = false;
/** The market when that confirmation was opened. */
let confirmedAt = 0;

/** The order column with what it finds around it in the client. */
function Column() {
  form = usePlaceOrderStore();
  useEffect(
    () =>
      form.subscribe((now, before) => {
        if (!now.showOrderConfirmPopup || before.showOrderConfirmPopup) return;
        isSpent = false;
        confirmedAt = markPrice(now.side);
      }),
    [],
  );
  return <PlaceOrderSection />;
}
function Client({ visit }: { visit: number }) {
  useInitialAppLoadQueries();
  useInitialAuthenticatedQueries();
  return (
    <PlaceOrderProvider key={visit}>
      <Column />
    </PlaceOrderProvider>
  );
}
let visit = 0;
const screenOfVisit = () => (
  <ApiProviders>
    <NavigationContainer>
      <Client visit={visit} />
    </NavigationContainer>
  </ApiProviders>
);

/** Lets time pass, and whatever is on its way to the exchange arrive. */
const pass = (ms = 0) =>
  act(async () => {
    await jest.advanceTimersByTimeAsync(ms);
    do await jest.advanceTimersByTimeAsync(0);
    while (line.pending > 0);
    await jest.advanceTimersByTimeAsync(0);
  });

/** Several taps come before anything is drawn again. */
function press(testID: string, taps = 1) {
  const button = screen.queryByTestId(testID);
  if (!button) return;
  act(() => {
    for (let tap = 0; tap < taps; tap++) fireEvent.press(button);
  });
}

function write(testID: string, value: number | string) {
  const field = screen.queryByTestId(testID);
  if (field) fireEvent.changeText(field, String(value));
}

interface Wish {
  type: PlaceOrderType;
  side: Side;
  /** Which of the units that the contract offers; the one in use when left out. */
  unit?: number;
  /** Contracts or money. Of a coin it is as much as that money buys. */
  amount: number;
  price: number;
  isPostOnly?: boolean;
}

/** What can happen to a trader, apart from a press on the confirmation's own button. */
const events = {
  fill({ type, side, unit, amount, price, isPostOnly }: Wish) {
    act(() => form.getState().setPlaceOrderType(type));
    press(`${side}-order/button-group`);
    write('limit-price', price);
    write('stop-price', price);
    write('trail-amount', amount * 10);
    if (unit !== undefined) events.otherUnit(unit);
    const isCoin = COINS.includes(form.getState().quantityCurrency ?? '');
    write('qty-input', isCoin ? (amount / 95_000).toFixed(6) : amount);
    if (isPostOnly) press('post-only');
  },
  review: (taps: number) => press('place-order/button', taps),
  otherSide: (side: Side) => press(`${side}-order/button-group`),
  otherType: (type: PlaceOrderType) => act(() => form.getState().setPlaceOrderType(type)),
  otherUnit(unit: number) {
    press('select-qty-currency');
    const units = screen.queryAllByTestId(/^qty-currency-.*button$/);
    press(units[unit % units.length]?.props.testID ?? 'none');
  },
  /** Emptied and typed anew: each digit makes a price of its own. */
  otherLimitPrice(price: number) {
    const digits = String(price);
    for (let typed = 0; typed <= digits.length; typed++) {
      write('limit-price', digits.slice(0, typed));
    }
  },
  otherFate(fate: Fate) {
    line.fate = fate;
  },
  online: (isOnline: boolean) => act(() => onlineManager.setOnline(isOnline)),
  wait: pass,
  otherPrice(price: number) {
    setPrice(world, contractNamed(world, 'BTCUSD'), price);
    const quotes = { mark_price: price, best_ask: price + 0.5, best_bid: price - 0.5 };
    act(() => {
      for (const product_id of [BTCUSD, ETHUSD, BTCINV, BTC_INR]) {
        useMarkPriceStore.getState().setMarkPrice({ product_id, ...quotes });
      }
    });
  },
  slide: (percent: number) =>
    act(() => screen.UNSAFE_queryByType(RangeSlider)?.props.onSliderValueChange(percent)),
  pressInBook: (price: number) => act(() => form.getState().setLimitPrice(String(price))),
  otherMarginMode(mode: MarginMode) {
    setMarginMode(world, accountOf(world), mode);
    act(() => markProfilesStale(queryClient));
  },
  otherContract(productId: number) {
    const product = productsSelector.getProductById(productId);
    act(() =>
      useTradeStore.getState().setInitialDetails({
        productId,
        contractCurrency: product?.contract_unit_currency,
        contractType: product?.contract_type,
        symbol: product?.symbol,
      }),
    );
  },
  closeConfirmation: () => act(() => form.getState().toggleShowOrderConfirmPopup(false)),
  leaveAndReturn() {
    visit += 1;
    screen.rerender(screenOfVisit());
  },
};

/** At which a spot order of that side would trade, and every other order is counted. */
function markPrice(orderSide: Side): number {
  const productId = useTradeStore.getState().productId ?? 0;
  const prices = useMarkPriceStore.getState().markPrice[productId];
  const offer = orderSide === 'buy' ? prices?.best_ask : prices?.best_bid;
  return Number(productId === BTC_INR ? offer : prices?.mark_price);
}

const textsIn = (node: ReactTestInstance): string[] =>
  node.children.flatMap((child) => (typeof child === 'string' ? child : textsIn(child)));

/** Presses the confirmation's button. What leaves now is one order, the one that stood there. */
async function confirm(taps: number) {
  const shown = screen.queryAllByTestId('bottom-sheet').flatMap(textsIn).join('|');
  const { quantity, quantityCurrency, reduce_only, time_in_force } = form.getState();
  const before = line.orders.length;
  press('confirm-order/button', taps);
  await pass();

  const [order, ...more] = line.orders.slice(before);
  if (!order) return;
  expect(more).toEqual([]);
  expect(isSpent).toBe(false);
  isSpent = true;

  if (order.product_id === BTC_INR) expectSpotOrder(order, shown);
  else expectContracts(order, shown);
  expectWorth(order, Number(quantity), quantityCurrency);
  expect(order.reduce_only).toBe(String(reduce_only));
  expect(order.time_in_force ?? time_in_force).toBe(time_in_force);
  expect(order.size).toBeGreaterThan(0);
  expect(order.size).toBeLessThan(Number.POSITIVE_INFINITY);
}

function expectContracts(order: OrderPayload, shown: string) {
  const { limit_price, post_only, product_id, side, size, stop_price, trail_amount } = order;
  const facts = [
    `|${side === 'buy' ? 'Buy' : 'Sell'}|${size}  contract`,
    ` of ${productsSelector.getProductSymbolById(product_id)} at `,
    limit_price ? `= ${limit_price} ` : ' at Market|',
    ...(stop_price ? [` Price @ ${stop_price} `] : []),
    ...(trail_amount ? [`Offset: ${trail_amount} `] : []),
  ];
  for (const fact of facts) expect(shown).toContain(fact);
  expect(shown.includes('(post-only)')).toBe(post_only === 'true');
}

/** What leaves is worth what the field says, short of one contract or the last digit. */
function expectWorth(order: OrderPayload, amount: number, unit: string | undefined) {
  const contract = contractById(world.market, order.product_id) as Contract;
  const { contractValue, inverse, type, underlying } = contract;
  const price = Number(order.limit_price ?? confirmedAt);
  const one = unitOf(type === 'spot' ? 1 : contractValue);
  const lastDigit = unit === underlying ? 1e-8 : 0.01;
  const step = type === 'spot' ? lastDigit : one;
  expect(Math.abs(amount - Number(order.size) * one)).toBeLessThan(step * 1.000001);

  function unitOf(value: number) {
    if (unit === 'Cont') return 1;
    if (unit === underlying) return inverse ? value / price : value;
    return inverse ? value : value * price;
  }
}

/** Coins against money: both amounts stand there, whichever of them was typed. */
function expectSpotOrder({ limit_price, side, size }: OrderPayload, shown: string) {
  const amountOf = (asset: string) => {
    const amount = shown.match(`\\|${asset} you [^|]*\\|([\\d.,]+)`)?.[1];
    return Number(amount?.replaceAll(',', ''));
  };
  expect(shown).toContain(side === 'buy' ? '|Buy|' : '|Sell|');
  expect(amountOf('BTC')).toBeCloseTo(Number(size), 6);
  if (limit_price) expect(amountOf('INR')).toBeCloseTo(Number(size) * Number(limit_price), 0);
  const typed = shown.match(/([\d.]+) INR worth of/)?.[1];
  const price = Number(limit_price ?? useMarkPriceStore.getState().markPrice[BTC_INR]?.mark_price);
  // The market may have moved since.
  if (typed) expect((Number(size) * price) / Number(typed)).toBeCloseTo(1, limit_price ? 1 : 0);
}

type Step = readonly [keyof typeof events | 'confirm', unknown];

async function take([name, input]: Step) {
  if (name === 'confirm') return confirm(input as number);
  const before = line.orders.length;
  await (events[name] as (input: unknown) => unknown)(input);
  await pass();
  // Nothing leaves by itself: not on a second tap elsewhere, not later, not when the line is back.
  expect(line.orders.slice(before)).toEqual([]);
}

const step = (name: Step[0], input: fc.Arbitrary<unknown> = fc.constant(undefined)) =>
  fc.tuple(fc.constant(name), input);
const price = fc.integer({ min: 90_000, max: 100_000 });
const taps = fc.integer({ min: 1, max: 3 });
const side = fc.constantFrom<Side>('buy', 'sell');
const placeOrderType = fc.constantFrom(...Object.values(PLACE_ORDER_TYPE));
const contract = fc.constantFrom(BTCUSD, ETHUSD, BTCINV, BTC_INR);
const marginMode = fc.constantFrom(...Object.values(MARGIN_MODE));
const wish = fc.record<Wish>({
  type: placeOrderType,
  side,
  unit: fc.constantFrom(undefined, 0, 0, 1, 1, CONTRACTS),
  amount: fc.oneof(fc.integer({ min: 0, max: 100 }), {
    arbitrary: fc.integer({ min: 1000, max: 100_000 }),
    weight: 4,
  }),
  price,
  isPostOnly: fc.boolean(),
});
const disturbances = fc.array(
  fc.oneof(
    step('confirm', taps),
    step('review', taps),
    step('wait', fc.constantFrom(10, 1000, 2000, 2500, 5000)),
    step('otherFate', fc.constantFrom(...FATES)),
    step('online', fc.boolean()),
    step('otherPrice', price),
    step('otherSide', side),
    step('otherContract', contract),
    step('otherMarginMode', marginMode),
    step('pressInBook', price),
    step('closeConfirmation'),
    step('leaveAndReturn'),
  ),
  { maxLength: 3 },
);
/** Few orders leave a trader who is disturbed each time. */
const mostlyNothing = fc.oneof({ arbitrary: fc.constant([]), weight: 2 }, disturbances);
/** What a trader corrects before pressing the button. A price is easily a digit short. */
const corrections = fc.array(
  fc.oneof(
    step('otherLimitPrice', fc.oneof(price, fc.integer({ min: 900, max: 9999 }))),
    step('otherType', fc.constantFrom(PLACE_ORDER_TYPE.LIMIT, PLACE_ORDER_TYPE.MARKET)),
    step('otherUnit', fc.nat(2)),
    step('otherSide', side),
    { arbitrary: step('otherPrice', price), weight: 3 },
    step('slide', fc.integer({ min: 1, max: 100 })),
  ),
  { maxLength: 3 },
);
/** One order after the other, with something in the way before, between and after its presses. */
const evening = fc
  .array(
    fc.tuple(
      mostlyNothing,
      step('otherContract', contract),
      step('fill', wish),
      corrections,
      step('review', taps),
      mostlyNothing,
      step('confirm', taps),
    ),
    { minLength: 1, maxLength: 4 },
  )
  .map((orders) =>
    orders.flatMap(([before, contract, fill, corrected, review, between, press]) => [
      ...before,
      contract,
      fill,
      ...corrected,
      review,
      ...between,
      press,
    ]),
  );

const QUIET: readonly Step[] = [
  ['wait', 10_000],
  ['otherFate', 'answered'],
  ['online', true],
  ['otherContract', BTCUSD],
  ['closeConfirmation', undefined],
];

it('sends what the confirmation shows, when it is pressed, and once', async () => {
  setBalance(world, accountOf(world), 'USD', 1e9);
  await line.logInDemoUser();
  render(screenOfVisit());
  await pass(1000);
  events.otherPrice(95_000);

  await fc.assert(
    fc.asyncProperty(evening, placeOrderType, marginMode, async (steps, type, mode) => {
      for (const next of [...QUIET, ...steps, ...QUIET]) await take(next);
      // After all that, an order still goes through, whatever becomes known while it is read.
      await take(['fill', { type, side: 'buy', unit: CONTRACTS, amount: 2, price: 95_000 }]);
      await take(['review', 1]);
      await take(['otherMarginMode', mode]);
      const before = line.orders.length;
      await confirm(1);
      expect(line.orders).toHaveLength(before + 1);
      // The mocks around React Native keep all their calls, which are millions by the end.
      jest.clearAllMocks();
    }),
    { numRuns: SEQUENCES },
  );
}, 600_000);
