import { createStore } from 'zustand';
import type { Numeric } from '@/calculations/numeric';
import {
  ORDER_TYPE,
  type OrderType,
  PLACE_ORDER_TYPE,
  type PlaceOrderType,
  SIDE,
  type Side,
  STOP_TRIGGER_METHOD,
  type StopOrderType,
  type StopTriggerMethod,
  TIME_IN_FORCE,
  type TimeInForce,
} from '@/config/constants/trading';
import type { OrderPayload } from '@/data/api/trading/orderPayload';

/** What the order in the form would block, as the form shows it. */
export interface OrderMarginInfo {
  /** The settling asset. */
  asset: string;
  label: 'Margin' | 'Premium';
  leverage: Numeric;
  /** What has to be free for it, not rounded; 0 or less for an order that only closes. */
  rawValue: string;
  /** The margin as the form shows it. */
  value: Numeric;
}

export interface PlaceOrderFields {
  side: Side;
  /** The choice in the form. `order_type`, `stop_order_type` and `close_on_trigger` follow it. */
  placeOrderType: PlaceOrderType;
  order_type: OrderType;
  stop_order_type: StopOrderType | undefined;
  close_on_trigger: 'true' | 'false' | undefined;
  limit_price: string | undefined;
  stop_price: string | undefined;
  trail_amount: string | undefined;
  stop_trigger_method: StopTriggerMethod;
  reduce_only: boolean;
  post_only: boolean;
  time_in_force: TimeInForce;
  /** What is sent: contracts, or for spot the amount of the underlying asset. */
  size: string;
  /** The same size in the unit that the user chose. */
  quantity: string;
  /**
   * The user typed that quantity, so at another price it stays and buys another size. Otherwise the size
   * was chosen, and the quantity tells what it is worth.
   */
  isQuantityTyped: boolean;
  /** The same size as a share of the largest possible order, 0 to 100. */
  quantityPercentage: number | undefined;
  /** The unit of `quantity`: an asset, or "Cont". */
  quantityCurrency: string | undefined;
  /** Spot only: the quantity is an amount of the quoting asset. */
  isQuoteAsset: boolean;
  margin: OrderMarginInfo | null;
  /** The order that the confirmation shows. */
  orderPayload: OrderPayload | undefined;
  showOrderConfirmPopup: boolean;
}

interface PlaceOrderActions {
  /** Empties the form; the chosen order type stays. */
  resetState(): void;
  setCloseOnTrigger(value: PlaceOrderFields['close_on_trigger']): void;
  setIsQuoteAsset(isQuoteAsset: boolean): void;
  setLimitPrice(price: string | undefined): void;
  setMargin(margin: OrderMarginInfo | null): void;
  setOrderPayload(payload: OrderPayload): void;
  setOrderType(orderType: OrderType): void;
  setPlaceOrderType(placeOrderType: PlaceOrderType): void;
  setQuantityCurrency(currency: string | undefined): void;
  setSize(
    size: string,
    quantity: string,
    quantityPercentage: number | undefined,
    isQuantityTyped?: boolean,
  ): void;
  setStopOrderType(stopOrderType: StopOrderType | undefined): void;
  setStopPrice(price: string | undefined): void;
  setStopTriggerMethod(method: StopTriggerMethod): void;
  setTif(timeInForce: TimeInForce): void;
  setTrailAmount(amount: string | undefined): void;
  toggleBuySide(): void;
  togglePostOnly(): void;
  toggleReduceOnly(): void;
  /** Opens or closes the confirmation. */
  toggleShowOrderConfirmPopup(isShown: boolean): void;
}

export type PlaceOrderStore = PlaceOrderFields & PlaceOrderActions;

const getDefaultProps = ({ side = SIDE.BUY }: Partial<PlaceOrderFields>): PlaceOrderFields => ({
  side,
  placeOrderType: PLACE_ORDER_TYPE.LIMIT,
  order_type: ORDER_TYPE.LIMIT,
  stop_order_type: undefined,
  close_on_trigger: 'false',
  limit_price: undefined,
  stop_price: undefined,
  trail_amount: undefined,
  stop_trigger_method: STOP_TRIGGER_METHOD.MARK,
  reduce_only: false,
  post_only: false,
  time_in_force: TIME_IN_FORCE.GTC,
  size: '',
  quantity: '',
  isQuantityTyped: false,
  quantityPercentage: undefined,
  quantityCurrency: undefined,
  isQuoteAsset: false,
  margin: null,
  orderPayload: undefined,
  showOrderConfirmPopup: false,
});

/** The order form of one trading section. It checks nothing: an order is checked when it is built. */
export function createPlaceOrderStore(start: Partial<PlaceOrderFields>) {
  const defaults = getDefaultProps(start);
  const { placeOrderType: _kept, ...emptied } = defaults;
  return createStore<PlaceOrderStore>((set) => ({
    ...defaults,
    ...start,
    resetState: () => set(emptied),
    setCloseOnTrigger: (close_on_trigger) => set({ close_on_trigger }),
    setIsQuoteAsset: (isQuoteAsset) => set({ isQuoteAsset }),
    setLimitPrice: (limit_price) => set({ limit_price }),
    setMargin: (margin) => set({ margin }),
    setOrderPayload: (orderPayload) => set({ orderPayload }),
    setOrderType: (order_type) => set({ order_type }),
    setPlaceOrderType: (placeOrderType) => set({ placeOrderType }),
    setQuantityCurrency: (quantityCurrency) => set({ quantityCurrency }),
    setSize: (size, quantity, quantityPercentage, isQuantityTyped = false) =>
      set({ size, quantity, quantityPercentage, isQuantityTyped }),
    setStopOrderType: (stop_order_type) => set({ stop_order_type }),
    setStopPrice: (stop_price) => set({ stop_price }),
    setStopTriggerMethod: (stop_trigger_method) => set({ stop_trigger_method }),
    setTif: (time_in_force) => set({ time_in_force }),
    setTrailAmount: (trail_amount) => set({ trail_amount }),
    toggleBuySide: () => set(({ side }) => ({ side: side === SIDE.BUY ? SIDE.SELL : SIDE.BUY })),
    togglePostOnly: () => set(({ post_only }) => ({ post_only: !post_only })),
    toggleReduceOnly: () => set(({ reduce_only }) => ({ reduce_only: !reduce_only })),
    toggleShowOrderConfirmPopup: (showOrderConfirmPopup) => set({ showOrderConfirmPopup }),
  }));
}
