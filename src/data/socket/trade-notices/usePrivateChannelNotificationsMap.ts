/*
 * Gives the handlers for private trade messages, keyed by message type. One announces realised
 * results and the other fills and auto-deleveraging; both look up the product and its assets to
 * choose the wording and then raise a trade toast. The enabled flag silences both handlers while
 * the map keeps its keys, so a message that still arrives finds a handler that does nothing.
 */
import { useEffect } from 'react';
import { cropAfterDecimals } from '@/calculations/format/precision';
import { type Numeric, numberOf } from '@/calculations/numeric';
import { isOptions, isSpot } from '@/calculations/products/instruments';
import { OPTION_TYPES_ARRAY, SIDE } from '@/config/constants/trading';
import { NOTIFICATIONS_PRIVATE_SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import { tFunc } from '@/config/texts/i18n';
import { useAssetsSelector } from '@/data/api/balances/useAssetsSelector';
import { ports } from '@/data/api/ports';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import type { MessageHandlers } from '../account/accountMessages';
import { orderBody, orderTitle } from './orderTexts';
import { tradeToasts } from './tradeToasts';

/** A profit or, with a minus, a loss in the settling asset. */
interface RealizedMessage {
  type?: string;
  product_id?: number;
  /**
   * May be a string, so it is converted before its sign is tested.
   */
  realized_pnl?: Numeric;
}

interface TradeMessage {
  type?: string;
  /** Product id. */
  i?: number;
  /** Product symbol. */
  sy?: string;
  /** Price. */
  p?: Numeric;
  /** Reason. */
  R?: string;
  /** Side. */
  s?: string;
  /** Size. */
  S?: Numeric;
}

/** Tells the user of fills and realised results. Turning it off takes down every toast on show. */
export function usePrivateChannelNotificationsMap(enabled = true): MessageHandlers {
  const { getProductById } = useProductsSelector();
  const { getAssetSymbolById, getAssetDetailsById } = useAssetsSelector();

  // The effect also runs on the first render, so mounting in the disabled state clears the toasts
  // too.
  useEffect(() => {
    if (!enabled) ports.toast.dismiss();
  }, [enabled]);

  function resultRealized({ product_id, realized_pnl }: RealizedMessage) {
    if (!enabled) return;
    const product = getProductById(product_id);
    const contractType = product?.contract_type ?? '';
    const productSymbol = product?.symbol ?? '';
    const settlingAssetSymbol = getAssetSymbolById(product?.settling_asset_id) ?? '';
    const underlying = getAssetDetailsById(product?.underlying_asset_id);
    // ETH is cut to its minimum precision and other assets to their full one. With the assets of
    // the tests 12.4567 becomes 12.4 for ETH and 12.456 for BTC. An unknown asset leaves this
    // undefined.
    const decimals =
      underlying?.symbol === 'ETH' ? underlying.minimum_precision : underlying?.precision;
    // The sign is dropped because the wording carries it: -12.4567 reads "Loss of 12.456". Digits
    // past the limit are cut off, not rounded.
    const realizedPnl = cropAfterDecimals(Math.abs(numberOf(realized_pnl)), decimals);
    // A result of exactly zero is not a profit and takes the wording for losses.
    const isProfit = numberOf(realized_pnl) > 0;

    function message() {
      // This list is wider than the option test used for the title: a turbo option matches here
      // but keeps the general title.
      if (OPTION_TYPES_ARRAY.includes(contractType)) {
        const outcome = isProfit ? 'received' : 'paid';
        return `${productSymbol} : ${realizedPnl} ${settlingAssetSymbol} ${outcome}`;
      }
      // Spot results carry no message, only the title with the product symbol.
      if (isSpot(contractType)) return '';
      const key = isProfit ? 'pnlProfitRealized' : 'pnlLossRealized';
      return orderBody(key, { realizedPnl, settlingAssetSymbol });
    }

    tradeToasts.success({
      title: isOptions(contractType)
        ? orderTitle(isProfit ? 'premiumReceived' : 'premiumPaid')
        : orderTitle('pnlRealized', { productSymbol }),
      message: message(),
    });
  }

  function traded({ i, sy, p, R, s, S }: TradeMessage) {
    if (!enabled) return;
    const product = getProductById(i);
    // Fills and auto-deleveraging are announced; a trade with another reason raises nothing.
    if (R === 'normal' || R === 'fill') {
      // Spot sizes are amounts of the underlying asset and go into the text as they came, such as
      // 0.2 BTC; other products use the contract wording.
      const isSpotTrade = isSpot(product?.contract_type);
      tradeToasts.info({
        title: orderTitle('orderFilled'),
        message: orderBody(isSpotTrade ? 'orderFilledMsg1' : 'orderFilledMsg2', {
          size: isSpotTrade ? S : tFunc('common:contract', { count: numberOf(S) }),
          side: s === SIDE.BUY ? 'bought' : 'sold',
          price: p,
          productSymbol: sy,
          underlyingAssetSymbol: getAssetSymbolById(product?.underlying_asset_id),
          quotingAssetSymbol: getAssetSymbolById(product?.quoting_asset_id),
        }),
      });
    } else if (R === 'adl') {
      // The trade closes the position, so it is on the other side.
      const positionSide = s === SIDE.SELL ? 'long' : 'short';
      tradeToasts.success({
        title: orderTitle('positionAutoDeleveraged'),
        message: orderBody('positionAutoDeleveraged', { positionSide, productSymbol: sy }),
      });
    }
  }

  // The keys must equal the type field of the messages, since that is how a handler is looked up.
  return {
    pnl: resultRealized,
    [NOTIFICATIONS_PRIVATE_SOCKET_CHANNEL.USER_TRADE_V2]: traded,
  };
}
