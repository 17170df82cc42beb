import { useTranslation } from 'react-i18next';
import { convertExponentialToDecimal } from '@/calculations/format/precision';
import { isSpot } from '@/calculations/products/instruments';
import { stringifyPretty } from '@/calculations/values/records';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { API_ERRORS } from '@/config/constants/serverErrors';
import { type PlaceOrderType, SIDE } from '@/config/constants/trading';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { useAssetsSelector } from '@/data/api/balances/useAssetsSelector';
import { ApiError, schemaErrorOf, serverErrorOf } from '@/data/api/http/ApiError';
import { failureKindOf } from '@/data/api/http/failureKind';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { isGivenUp } from '@/data/api/requests/whileWanted';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { useToast } from '@/design-system/toasts/useToast';
import { getOrderRejectionMessage } from './getOrderRejectionMessage';

const textOf = (value: unknown) => String(value ?? '');

/** Tells the user what became of an order, in words that name the order as it was sent. */
export function useOrderOutcome() {
  const { t } = useTranslation();
  const toast = useToast();
  const { getAssetDetailsById, getAssetSymbolById } = useAssetsSelector();
  const { getProductById } = useProductsSelector();
  const { profileSelectorByProp } = useCombinedProfileSelector();
  const trackFailure = useTrackMixPanelEvent(MixPanelEventNames.ORDER_PLACE_FAILED);

  const describe = ({ product_id, side, size }: OrderPayload) => ({
    side: t(`trade:${side}`),
    size: convertExponentialToDecimal(size),
    symbol: getProductById(product_id)?.symbol,
  });

  function tellPlaced(order: OrderPayload, placeOrderType: PlaceOrderType) {
    const product = getProductById(order.product_id);
    // Inverse contracts settle in the coin whose price they name.
    const asset = getAssetSymbolById(product?.quoting_asset_id ?? product?.settling_asset_id);
    const price = order.limit_price ? [order.limit_price, asset].join(' ') : placeOrderType;
    toast.success(
      t('notifications:title.orders.orderSubmitted'),
      t('notifications:body.orders.orderSubmitted', { ...describe(order), price }),
    );
  }

  function tellRefused(order: OrderPayload, failure: unknown) {
    if (isGivenUp(failure)) return;
    const answer = failure instanceof ApiError ? failure.error : undefined;
    trackFailure({ error: stringifyPretty(answer) });

    const { code, context } = serverErrorOf(failure);
    // Whoever had to log in again has been told so already.
    if (code === API_ERRORS.UNAUTHORIZED) return;
    // It may have taken the order, its answer lost on the way, and whoever tries again gets two.
    if (failureKindOf(failure) === 'unknown') {
      toast.error(
        t('notifications:title.requestFailed'),
        t('notifications:body.orders.orderUnanswered'),
      );
      return;
    }
    const product = getProductById(order.product_id);
    const paysInCoins = isSpot(product?.contract_type) && order.side === SIDE.SELL;
    toast.error(
      t('notifications:title.orders.orderRejected'),
      schemaErrorOf(failure).message ||
        getOrderRejectionMessage(t, code, {
          ...describe(order),
          asset: getAssetDetailsById(
            paysInCoins ? product?.underlying_asset_id : product?.settling_asset_id,
          ),
          available_balance: textOf(context?.available_balance),
          contractType: product?.contract_type,
          country: textOf(profileSelectorByProp('country')),
          limit: context?.limit,
          max_allowed_order_size: textOf(context?.max_allowed_order_size),
          position_size_limit: textOf(product?.position_size_limit),
          required_additional_balance: textOf(context?.required_additional_balance),
        }),
    );
  }

  return { tellPlaced, tellRefused };
}
