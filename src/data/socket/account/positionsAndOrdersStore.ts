/*
 * Holds the account's positions, orders and margins in one zustand store and applies the messages
 * about them. Snapshots replace or extend the lists, while single changes go through merge
 * functions that hand back the same array when nothing changed. A subscription passes each new
 * array of positions on to the store of single positions. Single changes of positions can wait in
 * a burst, which is flushed before another message is written and discarded on a full reset.
 */
import { create } from 'zustand';
import type { Order, Position, PositionWithProduct } from '@/calculations/records';
import { EMPTY_OBJ } from '@/calculations/values/empty';
import { createBurst } from '../connection/burst';
import {
  getOpenPositionSymbols,
  getOpenPositionsWithProductData,
  getPositionsOptionsData,
  getProductPositionBySymbol,
  getSpotIndexIdsOfOpenPositions,
  type OptionPosition,
  type OrdersBySide,
  openOrderBySymbolPredicate,
  type ProductLookup,
} from './accountLists';
import {
  type CrossMargin,
  type MultiCollateral,
  type OrdersMessage,
  type PortfolioMargin,
  type PositionsMessage,
  SNAPSHOT,
} from './accountMessages';
import { handleOrdersData, mergeOrder, type OrderLists } from './mergeOrders';
import { handlePositionsData, mergePositions } from './mergePositions';
import { positionsChanged } from './openPositions';

interface PrivateChannelsData extends OrderLists {
  /** By index symbol; "aggregate" stands for the whole account. */
  portfolioMargin: Readonly<Record<string, PortfolioMargin>>;
  crossMargin: CrossMargin;
  positions: readonly Position[];
  multi_collateral: MultiCollateral;
  /** Whether all positions have been listed since the app was last out of focus. */
  isPositionSnapshotReceived: boolean;
  /** The server's total, or the length of `openOrders` after its last change; absent until one of them is known. */
  openOrdersCount?: number;
  /** The next snapshot of orders replaces the lists; later ones are merged into them. */
  shouldReset: boolean;
}

interface PrivateChannelsState extends PrivateChannelsData {
  setShouldReset(shouldReset: boolean): void;
  setIsPositionSnapshotReceived(isReceived: boolean): void;
  setPositions(message: PositionsMessage): void;
  setOrders(message: OrdersMessage): void;
  setPortfolioMargin(record: PortfolioMargin): void;
  setCrossMarginData(message: CrossMargin & { action?: string }): void;
  setMultiCollateralData(record: MultiCollateral): void;
  resetPrivateChannels(): void;
  resetSelectedPrivateChannels(): void;
  resetOpenOrders(): void;
  resetOpenStopOrders(): void;

  getProductPositionBySymbol(symbol: string): Position | undefined;
  getOpenPositionSymbols(): string[];
  getOpenPositionsWithProductData(getProductById: ProductLookup): PositionWithProduct[];
  getSpotIndexIdsOfOpenPositions(getProductById: ProductLookup): number[];
  getPositionsOptionsData(getProductById: ProductLookup): OptionPosition[];
  getLimitOrdersBySymbol(symbol: string): OrdersBySide;
  getConditionalOrdersBySymbol(symbol: string): OrdersBySide;
}

/**
 * One shared empty list: setting it again keeps the reference, so the subscription below sees no
 * change of positions.
 */
const NO_POSITIONS: readonly Position[] = [];
const NO_ORDERS: readonly Order[] = [];

const NO_MARGINS_AND_ORDERS = {
  portfolioMargin: EMPTY_OBJ,
  crossMargin: EMPTY_OBJ,
  multi_collateral: EMPTY_OBJ,
  openOrders: NO_ORDERS,
  openStopOrders: NO_ORDERS,
};

/**
 * The store merges what it is given, so openOrdersCount has to be named here; left out, the former
 * number would stay. shouldReset is not part of this and keeps its value.
 */
const NOTHING_HELD = {
  ...NO_MARGINS_AND_ORDERS,
  positions: NO_POSITIONS,
  openOrdersCount: undefined,
  isPositionSnapshotReceived: false,
};

/** The logged-in user's positions, orders and margins, as the exchange sends them. */
export const usePrivateChannelsStore = create<PrivateChannelsState>()((set, get) => ({
  ...NOTHING_HELD,
  shouldReset: true,

  setShouldReset: (shouldReset) => set({ shouldReset }),
  setIsPositionSnapshotReceived: (isPositionSnapshotReceived) =>
    set({ isPositionSnapshotReceived }),
  setPositions(message) {
    // Changes still waiting in the burst are older than this message and go in first; applied
    // afterwards they would overwrite newer positions.
    positionBurst.flush();
    if (message.action === SNAPSHOT) set(handlePositionsData({ positionsData: message }));
    else set((state) => withPositionChanges(state, [message]));
  },
  setOrders: (message) =>
    set((state) =>
      message.action === SNAPSHOT
        ? handleOrdersData({ orderResponse: message, state })
        : withOrderChange(state, message),
    ),
  // Replaces the record of this one index as a whole and keeps those of the others.
  setPortfolioMargin: (record) =>
    set(({ portfolioMargin }) => ({
      portfolioMargin: { ...portfolioMargin, [record.index_symbol]: record },
    })),
  // A snapshot drops all former fields; another message overrides only the fields it brings.
  setCrossMarginData: (message) =>
    set(({ crossMargin }) => ({
      crossMargin: message.action === SNAPSHOT ? message : { ...crossMargin, ...message },
    })),
  setMultiCollateralData: (record) => set({ multi_collateral: record }),
  resetPrivateChannels() {
    // Discarded and not flushed, since changes applied later would bring positions back into the
    // emptied store.
    positionBurst.discard();
    set(NOTHING_HELD);
  },
  // Leaves the positions and openOrdersCount as they are.
  resetSelectedPrivateChannels: () => set(NO_MARGINS_AND_ORDERS),
  // The count becomes 0, a known number, and not undefined as in the full reset.
  resetOpenOrders: () => set({ openOrders: NO_ORDERS, openOrdersCount: 0 }),
  resetOpenStopOrders: () => set({ openStopOrders: NO_ORDERS }),

  // The getters from here on read the state at the time of the call. Calling one does not
  // subscribe a component to later changes.
  getProductPositionBySymbol: (symbol) => getProductPositionBySymbol(get().positions, symbol),
  getOpenPositionSymbols: () => getOpenPositionSymbols(get().positions),
  getOpenPositionsWithProductData: (lookup) =>
    getOpenPositionsWithProductData(get().positions, lookup),
  getSpotIndexIdsOfOpenPositions: (lookup) =>
    getSpotIndexIdsOfOpenPositions(get().positions, lookup),
  getPositionsOptionsData: (lookup) => getPositionsOptionsData(get().positions, lookup),
  getLimitOrdersBySymbol: (symbol) => openOrderBySymbolPredicate(get().openOrders, symbol),
  getConditionalOrdersBySymbol: (symbol) =>
    openOrderBySymbolPredicate(get().openStopOrders, symbol),
}));

// Runs after changes of any part of the store, so the references are compared first. A list
// altered in place would go unnoticed here: a writer has to put a new array.
usePrivateChannelsStore.subscribe(({ positions }, { positions: before }) => {
  if (positions !== before) positionsChanged(positions, before);
});

/** Single changes of positions from the live feed go through here. */
export const positionBurst = createBurst<PositionsMessage>((messages) =>
  usePrivateChannelsStore.setState((state) => withPositionChanges(state, messages)),
);

export const useIsPositionSnapshotReceived = () =>
  usePrivateChannelsStore((state) => state.isPositionSnapshotReceived);

// What changes nothing gives the state back, which wakes nobody.

function withPositionChanges(state: PrivateChannelsState, changes: readonly PositionsMessage[]) {
  const positions = mergePositions(state.positions, changes);
  return positions === state.positions ? state : { positions };
}

function withOrderChange(state: PrivateChannelsState, change: OrdersMessage) {
  const lists = mergeOrder(state, change);
  // The count follows only a changed open list. With a count of 7 and open order 1, a new pending
  // stop order leaves 7, and a new open order 3 makes it 2, the length of [3, 1].
  if (lists.openOrders === state.openOrders) {
    return lists.openStopOrders === state.openStopOrders ? state : lists;
  }
  return { ...lists, openOrdersCount: lists.openOrders.length };
}
