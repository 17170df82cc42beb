/*
 * Draws random accounts and orders, and compares the margin that the client's order form shows
 * with what the simulated exchange finds missing for the same order. Each case builds the account
 * in the world, takes away whatever is left free, and reads the cost from the exchange's refusal.
 * The client hears of the account through channel snapshots, of prices through its stores, and of
 * the rest through queries over the line. World, account and client stores are shared by all
 * cases, so each case has to overwrite what the last one left.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import fc from 'fast-check';
import type { ReactNode } from 'react';
import { ORDER_TYPE, type Side } from '@/config/constants/trading';
import { queryClient } from '@/data/api/cache/queryClient';
import { markProfilesStale } from '@/data/api/profile/markProfilesStale';
import { useInitialAppLoadQueries, useInitialAuthenticatedQueries } from '@/data/api/startQueries';
import { ApiProviders } from '@/data/api/testing/scriptedServer';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { usePrivateChannelActions } from '@/data/socket/account/usePrivateChannelActions';
import type { SocketMessage } from '@/data/socket/connection/socketFrames';
import { useMarkPriceStore } from '@/data/socket/mark-price/markPriceStore';
import { useSpotPriceStore } from '@/data/socket/spot-price/spotPriceStore';
import {
  PlaceOrderProvider,
  usePlaceOrderStore,
} from '@/features/trade/form-store/PlaceOrderContext';
import { useMarginComparison } from '@/features/trade/margin/useMarginComparison';
import type { FeedSocket } from '../feed/feedSocket';
import { sendSnapshot } from '../feed/privateChannels';
import { indexSymbol } from '../world/assets';
import { advance } from '../world/clock';
import { type Contract, isOption } from '../world/contract';
import { notional } from '../world/contractValue';
import { createWorld } from '../world/createWorld';
import { roundTo } from '../world/decimal';
import { accountOf } from '../world/interventions';
import { fundsOf } from '../world/margins';
import { contractById, markPrice, underlyingOf } from '../world/market';
import { type NewOrder, placeOrder } from '../world/placeOrder';
import { Refusal } from '../world/refusal';
import { walletOf } from '../world/wallet';
import { unreliableLine } from './unreliableLine';

const SITUATIONS = Number(process.env.ORDER_COSTS ?? 100);
/**
 * Pays for the position and the resting orders of a case. A refusal while these are placed would
 * fail the case before the form is looked at.
 */
const PLENTY = 1e9;
const PATIENCE = { timeout: 20_000 };

/**
 * Prices are meant to stand still: show() copies the mark price into the client once, and
 * priceTag() has to meet the same one later in the case.
 */
const world = createWorld({ movesPerSecond: 0 });
const { market } = world;
const account = accountOf(world);
/**
 * Creating the line already redirects axios to this world, so it has to come before the first
 * query.
 */
const line = unreliableLine(world);

/** One of each kind that is margined in its own way. */
const PRODUCTS = [27, 32, 212, 213, 502];

/**
 * The margin figures are spread into the result, whereas form is the store itself and not its
 * state, hence getState() in the test.
 */
function useOrderForm(productId: number) {
  useInitialAppLoadQueries();
  useInitialAuthenticatedQueries();
  return {
    ...useMarginComparison(productId),
    form: usePlaceOrderStore(),
    feed: usePrivateChannelActions(),
  };
}

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApiProviders>
    <PlaceOrderProvider>{children}</PlaceOrderProvider>
  </ApiProviders>
);

/** The order form without anything drawn, and what the client hears of the market and the account. */
function openOrderForm() {
  const { rerender, result } = renderHook(useOrderForm, { wrapper, initialProps: 27 });
  // The trip through JSON drops undefined fields and cuts the tie to the world's own objects, as a
  // real socket would. A frame type without an action is passed over.
  const send = (frame: SocketMessage) =>
    result.current.feed[frame.type]?.(JSON.parse(JSON.stringify(frame)));
  // Only these three members exist. The cast hides that from the type check, so a snapshot that
  // needs another one fails only when it runs.
  const socket = { account, lastSent: new Map(), send } as unknown as FeedSocket;

  return {
    result,
    hearAccount: () =>
      act(() => {
        usePrivateChannelsStore.getState().setShouldReset(true);
        for (const channel of ['positions', 'orders', 'margins', 'multi_collateral']) {
          sendSnapshot(world, socket, channel);
        }
      }),
    async show(contract: Contract) {
      rerender(contract.id);
      act(() => {
        const { asset, price } = underlyingOf(market, contract.underlying);
        useSpotPriceStore.getState().setSpotPrice(indexSymbol(asset, 'USD'), price);
        // Without a best ask and bid the form has just the mark price to reckon with, which
        // matches the half spread of 0 set in the test.
        useMarkPriceStore.getState().setMarkPrice({
          product_id: contract.id,
          mark_price: markPrice(market, contract),
          best_ask: undefined,
          best_bid: undefined,
        });
        // The case may have changed the margin mode in the world, and the client learns of that by
        // fetching again. The wait below keeps the form from being read with old answers.
        markProfilesStale(queryClient);
      });
      await waitFor(() => expect(queryClient.isFetching()).toBe(0), PATIENCE);
    },
  };
}

interface Wish {
  side: Side;
  size: number;
  /** From the mark price, as a share of it. */
  distance: number;
}

function orderFor(contract: Contract, { side, size, distance }: Wish, isMarket = false): NewOrder {
  // A limit order lies on the side of the mark price where it does not fill at once. With a mark
  // of 100 and a distance of 0.1, a buy is priced at 90 and a sell at 110, before rounding to the
  // tick.
  const price = markPrice(market, contract) * (side === 'buy' ? 1 - distance : 1 + distance);
  return {
    contract,
    side,
    // A contract that is worth one dollar needs thousands to block anything.
    size: contract.inverse ? size * 1000 : size,
    isMarket,
    limitPrice: isMarket ? undefined : roundTo(price, contract.tickSize),
  };
}

/** What the exchange finds missing for an order when nothing is free; 0 when it takes it all the same. */
function priceTag(order: NewOrder): number {
  // This is a real placement, not a trial: an order that is taken stays in the account, and the
  // client is not told, since no snapshot follows a cost of 0.
  try {
    placeOrder(world, account, order);
    return 0;
  } catch (error) {
    // Any other refusal or error fails the case instead of passing for a cost.
    if (!(error instanceof Refusal) || error.code !== 'insufficient_margin') throw error;
    return Number(error.context?.required_additional_balance);
  }
}

const wish = fc.record<Wish>({
  side: fc.constantFrom('buy', 'sell'),
  size: fc.integer({ min: 1, max: 100 }),
  distance: fc.double({ min: 0.01, max: 0.5, noNaN: true }),
});
/**
 * The position is bought or sold as a market order, so the distance drawn for it has no effect.
 */
const situation = fc.record({
  product: fc.constantFrom(...PRODUCTS),
  isCross: fc.boolean(),
  position: fc.option(wish, { nil: undefined }),
  resting: fc.array(wish, { maxLength: 4 }),
  wanted: wish,
  isMarket: fc.boolean(),
});

it('counts on what the exchange asks for an order, and refuses none that can be paid', async () => {
  await line.logInDemoUser();
  const { hearAccount, result, show } = openOrderForm();

  await fc.assert(
    fc.asyncProperty(situation, async (given) => {
      const { product, isCross, position, resting, wanted, isMarket } = given;
      const contract = contractById(market, product) as Contract;
      const { settling } = contract;
      // Market orders fill at the mark price, which is all that the form can count on.
      contract.halfSpread = 0;
      // fast-check also runs the property again to shrink a failure, so a case may rely on nothing
      // from the one before.
      account.orders.clear();
      account.positions.clear();
      account.marginMode = isCross && settling === 'USD' ? 'cross' : 'isolated';
      account.wallets.set(settling, { balance: PLENTY, feeCredit: PLENTY });
      if (position) placeOrder(world, account, orderFor(contract, position, true));
      for (const each of resting) {
        placeOrder(world, account, orderFor(contract, each));
        advance(world, 1000);
      }
      // Comes after the set-up orders, which need the money. If the balance is 1000 and 700 of it
      // is available, 300 stays and nothing is free, so whatever the next order lacks is its whole
      // cost.
      const wallet = walletOf(account, settling);
      wallet.balance -= fundsOf(market, account, settling).available;
      await show(contract);
      hearAccount();

      const order = orderFor(contract, wanted, isMarket);
      const { form } = result.current;
      act(() => {
        const { setLimitPrice, setOrderType, setSize, side, toggleBuySide } = form.getState();
        if (side !== order.side) toggleBuySide();
        // Choosing a market order leaves the price in the form.
        setLimitPrice(String(orderFor(contract, wanted).limitPrice));
        setOrderType(isMarket ? ORDER_TYPE.MARKET : ORDER_TYPE.LIMIT);
        setSize(String(order.size), '', undefined);
      });
      // At the start it comes last, and without it the form knows no margin.
      await waitFor(() => expect(result.current.margin?.leverage).toBeTruthy(), PATIENCE);
      const cost = priceTag(order);
      // A negative figure counts as 0, because the exchange can only report a shortfall or take
      // the order.
      const needed = Math.max(Number(result.current.margin?.rawValue), 0);
      // Form and exchange may differ by 0.2% of the order's value: by 20 for an order worth
      // 10,000.
      const slack = 0.002 * notional(contract, order.size, markPrice(market, contract));
      const isBuyBack = isOption(contract) && position?.side === 'sell' && order.side === 'buy';
      // What that sets free is for the exchange to tell.
      if (!isBuyBack) expect(Math.abs(needed - cost)).toBeLessThan(slack);

      // Pays the cost and the tolerated difference, so that a form that asks slightly more than
      // the exchange still has to accept. At a cost of 0 it must accept with nothing added.
      if (cost > 0) {
        wallet.balance += cost + slack;
        hearAccount();
      }
      expect(result.current.isLowBalance).toBe(false);
    }),
    { numRuns: SITUATIONS },
  );
}, 600_000);
