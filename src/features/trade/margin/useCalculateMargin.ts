import { useShallow } from 'zustand/react/shallow';
import { shallow } from 'zustand/shallow';
import { ensureValidNumber } from '@/calculations/format/numberMath';
import { cropAfterDecimals, round, roundBtcToMax } from '@/calculations/format/precision';
import { type Numeric, numberOf } from '@/calculations/numeric';
import { NOTHING_BLOCKED } from '@/calculations/orders/buyOrderMargin';
import { calculatePlaceOrderMargin, type OpenOrders } from '@/calculations/orders/orderMargin';
import { isOptions, isSpot } from '@/calculations/products/instruments';
import { assetPrecision, spotSymbolCreator } from '@/calculations/products/productSymbols';
import { DEFAULT_MARGIN_PRECISION, ORDER_TYPE, SIDE } from '@/config/constants/trading';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { useLeverageQuery } from '@/data/api/account/useLeverageQuery';
import { useAssetsSelector } from '@/data/api/balances/useAssetsSelector';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import {
  getLimitOrdersBySymbol,
  getProductPositionBySymbol,
} from '@/data/socket/account/accountLists';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { useMarkPrice } from '@/data/socket/mark-price/markPriceStore';
import { useSpotPrice } from '@/data/socket/spot-price/spotPriceStore';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import type { OrderMarginInfo } from '../form-store/placeOrderStore';

/**
 * The form shows no less than this, and counts on it until the order is complete. Of a coin one is a
 * fortune, so contracts that settle in coins have no least margin.
 */
const LEAST_MARGIN = 1;

/** What the order in the form would block on top of the product's other orders. Spot blocks nothing. */
export function useCalculateMargin(productId: number): OrderMarginInfo | null {
  const form = usePlaceOrderContext(
    ({ limit_price, order_type, reduce_only, side, size, stop_order_type }) => ({
      // Neither takes from what is free, a stop order not before its trigger.
      isFree: reduce_only || stop_order_type !== undefined,
      limitPrice: limit_price,
      orderType: order_type,
      side,
      size,
    }),
    shallow,
  );
  const product = useProductsSelector().getProductById(productId);
  const { getAssetDetailsById } = useAssetsSelector();
  const reply = useLeverageQuery(productId, !product || isSpot(product.contract_type)).data?.result;
  const account = usePrivateChannelsStore(
    useShallow(({ openOrders, positions }) => ({ openOrders, positions })),
  );
  const currency = product?.contract_unit_currency ?? '';
  const spotPrice = useSpotPrice(spotSymbolCreator(currency, VANILLA_SETTLING_ASSET));
  const markPrice = useMarkPrice(productId, (price) =>
    ensureValidNumber(cropAfterDecimals(price?.mark_price)),
  );

  const settlingAsset = getAssetDetailsById(product?.settling_asset_id);
  if (!product?.notional_type || !settlingAsset || isSpot(product.contract_type)) return null;

  const asset = settlingAsset.symbol;
  const leastMargin = asset === VANILLA_SETTLING_ASSET ? LEAST_MARGIN : 0;

  const isPremium = isOptions(product.contract_type) && form.side === SIDE.BUY;
  const infoOf = (added: number, leverage: Numeric, needed = added): OrderMarginInfo => ({
    asset,
    label: isPremium ? 'Premium' : 'Margin',
    leverage,
    rawValue: String(needed),
    value: round(
      Math.max(added, leastMargin),
      assetPrecision(settlingAsset) ?? DEFAULT_MARGIN_PRECISION,
    ),
  });
  if (form.isFree) return { ...infoOf(0, ''), value: NOTHING_BLOCKED };

  const size = ensureValidNumber(form.size);
  const leverage = ensureValidNumber(reply?.leverage);
  // A market order keeps the price that was typed before, out of sight.
  const price = form.orderType === ORDER_TYPE.MARKET ? markPrice : numberOf(form.limitPrice);
  if (leverage === 0 || size === 0 || price === 0) return infoOf(leastMargin, '');

  const held = getProductPositionBySymbol(account.positions, product.symbol)?.size ?? 0;
  const openOrders = getLimitOrdersBySymbol(account.openOrders, product.symbol);
  const newOrder = { limit_price: price, unfilled_size: size };
  const marginOf = (orders: OpenOrders) =>
    calculatePlaceOrderMargin({
      contractType: product.contract_type,
      contractValue: product.contract_value,
      leverage,
      markPrice,
      notionalType: product.notional_type,
      openOrders: orders,
      openPositionSize: held,
      productSpecImCashFlow: product.product_specs?.im_cash_flow_factor,
      productSpecLegs: product.product_specs?.legs,
      spotPrice,
    });
  // The exchange counts the newest order first: what the position covers of it, it no longer covers
  // of the others.
  const withOrder = { ...openOrders, [form.side]: [newOrder, ...openOrders[form.side]] };
  // Rounded: nobody must lack the noise of two sums for an order that adds nothing.
  const added = numberOf(roundBtcToMax(marginOf(withOrder) - marginOf(openOrders)));
  // Only the exchange can tell what buying back a sold option sets free.
  return infoOf(added, reply?.leverage ?? '', isPremium && held < 0 ? 0 : added);
}
