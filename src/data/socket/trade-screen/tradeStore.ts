import { create, type StoreApi, type UseBoundStore } from 'zustand';
import type { Product } from '@/calculations/records';

/** The contract that the trade screen shows; fields are absent when there is none. */
interface SelectedContract {
  contractType: string | undefined;
  /** The contract's unit. */
  contractCurrency: string | undefined;
  productId: number | undefined;
  symbol: string | undefined;
}

interface TradeView {
  /** The recent trades fill the screen. */
  isFullscreen: boolean;
  /** The panel of recent trades and contract information is open. */
  isShowRecentTradesAndInfo: boolean;
  /** The tab of that panel. */
  tab: string;
  /** The contract picker is open. */
  isShowTradeSelection: boolean;
  /** The price grouping of the order book. */
  orderBookDepth: string;
  /** "default" shows both sides of the order book. */
  orderBookView: string;
}

interface TradeActions {
  /** Shows another contract, with the view as it was at first. */
  setInitialDetails(contract: SelectedContract): void;
  setContractType(contractType: string): void;
  setContractCurrency(contractCurrency: string): void;
  setProductId(productId: number): void;
  setSymbol(symbol: string): void;
  setTab(tab: string): void;
  setOrderBookDepth(depth: string): void;
  setOrderBookView(view: string): void;
  toggleFullscreen(): void;
  enterRecentTradesFullScreen(): void;
  exitRecentTradesFullScreen(): void;
  showRecentTradesAndInfo(): void;
  hideRecentTradesAndInfo(): void;
  toggleTradeSelection(): void;
  hideTradeSelection(): void;
}

export type TradeState = SelectedContract & TradeView & TradeActions;

const INITIAL_VIEW: TradeView = {
  isFullscreen: false,
  isShowRecentTradesAndInfo: false,
  tab: 'recent-trades',
  isShowTradeSelection: false,
  orderBookDepth: '0.1',
  orderBookView: 'default',
};

export const useTradeStore = create<TradeState>((set) => ({
  contractType: 'futures',
  contractCurrency: 'BTC',
  productId: undefined,
  symbol: '',
  ...INITIAL_VIEW,

  setInitialDetails: ({ contractCurrency, contractType, productId, symbol }) =>
    set({ contractCurrency, contractType, productId, symbol, ...INITIAL_VIEW }),
  setContractType: (contractType) => set({ contractType }),
  setContractCurrency: (contractCurrency) => set({ contractCurrency }),
  setProductId: (productId) => set({ productId }),
  setSymbol: (symbol) => set({ symbol }),
  setTab: (tab) => set({ tab }),
  setOrderBookDepth: (orderBookDepth) => set({ orderBookDepth }),
  setOrderBookView: (orderBookView) => set({ orderBookView }),
  toggleFullscreen: () => set(({ isFullscreen }) => ({ isFullscreen: !isFullscreen })),
  enterRecentTradesFullScreen: () => set({ isFullscreen: true }),
  exitRecentTradesFullScreen: () => set({ isFullscreen: false }),
  showRecentTradesAndInfo: () => set({ isShowRecentTradesAndInfo: true }),
  hideRecentTradesAndInfo: () => set({ isShowRecentTradesAndInfo: false }),
  toggleTradeSelection: () =>
    set(({ isShowTradeSelection }) => ({ isShowTradeSelection: !isShowTradeSelection })),
  hideTradeSelection: () => set({ isShowTradeSelection: false }),
}));

/** Shows a contract of the catalogue. */
export const selectProduct = ({ id, symbol, contract_type, contract_unit_currency }: Product) =>
  useTradeStore.getState().setInitialDetails({
    contractCurrency: contract_unit_currency,
    contractType: contract_type,
    productId: id,
    symbol,
  });

type Selectors<State> = { readonly [Key in keyof State]: () => State[Key] };
type Store<State> = UseBoundStore<StoreApi<State>>;

/** Adds `use` to a store: one hook for each of its keys, such as `store.use.symbol()`. */
export function createSelectors<State extends object>(
  store: Store<State> & { use?: Selectors<State> },
): Store<State> & { use: Selectors<State> } {
  const use =
    store.use ??
    (Object.fromEntries(
      Object.keys(store.getState()).map((key) => [
        key,
        () => store((state) => state[key as keyof State]),
      ]),
    ) as Selectors<State>);
  return Object.assign(store, { use });
}

const tradeStore = createSelectors(useTradeStore);

export function useTradeStoreSelectors() {
  return {
    contractCurrency: tradeStore.use.contractCurrency(),
    contractType: tradeStore.use.contractType(),
    isFullscreen: tradeStore.use.isFullscreen(),
    isShowRecentTradesAndInfo: tradeStore.use.isShowRecentTradesAndInfo(),
    isShowTradeSelection: tradeStore.use.isShowTradeSelection(),
    orderBookDepth: tradeStore.use.orderBookDepth(),
    orderBookView: tradeStore.use.orderBookView(),
    productId: tradeStore.use.productId(),
    symbol: tradeStore.use.symbol(),
  };
}
