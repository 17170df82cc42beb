/*
 * Asks the exchange for the extra margin of an order under portfolio margin and returns it once
 * known. One effect asks when the order changes, a second asks again after lost requests, and both
 * go through the same effect event. The answer is stored with the order it belongs to, so a late
 * one cannot appear under another order. A refusal ends the retries and may show a toast.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { round } from '@/calculations/format/precision';
import { numberOf } from '@/calculations/numeric';
import { isPortfolioMarginMode } from '@/calculations/orders/marginModes';
import { ORDER_CANCEL_REASON } from '@/config/constants/orderEvents';
import { type ApiError, serverErrorOf } from '@/data/api/http/ApiError';
import { failureKindOf } from '@/data/api/http/failureKind';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { untilThere } from '@/data/api/requests/untilThere';
import { isGivenUp } from '@/data/api/requests/whileWanted';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { useEstimateMarginForOrderMutation } from '@/data/api/trading/orders';
import { useToast } from '@/design-system/toasts/useToast';

interface EstimateTerms {
  orderPayload: OrderPayload;
  settlingMinPrecision: number;
  /**
   * Needed only for the text of a refusal, not for the request.
   */
  underlyingAssetSymbol: string;
}

/** What the order needs on top of the margin in use. Only portfolio margin leaves that to the exchange. */
export function useEstimateMarginHandler({
  orderPayload,
  settlingMinPrecision,
  underlyingAssetSymbol,
}: EstimateTerms): string | undefined {
  const { t } = useTranslation();
  const { error: showError } = useToast();
  const { activeMarginMode } = useCombinedProfileSelector();
  const { mutate } = useEstimateMarginForOrderMutation();
  /** Requests in a row that told neither a margin nor a reason. */
  const [lost, setLost] = useState(0);
  const [estimate, setEstimate] = useState<{ margin: string; order: string }>();

  const { side, size, reduce_only } = orderPayload;
  // Identifies the order for the estimate, as in "buy 100 false". The price is not part of it, so
  // an estimate stays valid while only the price moves.
  const order = `${side} ${size} ${reduce_only}`;
  const isPortfolio = isPortfolioMarginMode(activeMarginMode);

  // As an effect event it reads the latest payload without being a dependency: a retry after a
  // price change sends the new price. A size of 0, or one that is not a number, is not sent.
  const askExchange = useEffectEvent(() => {
    if (!isPortfolio || !(numberOf(size) > 0)) return;
    mutate(orderPayload, {
      // Setting the count to 0 also clears a retry that is still waiting, through the cleanup of
      // the second effect. The order stored is the one this request was made for, even if another
      // is on screen by now.
      onSuccess({ result }) {
        setLost(0);
        setEstimate({
          margin: round(result?.additional_required_margin, settlingMinPrecision),
          order,
        });
      },
      onError(failure) {
        // A request that was given up counts neither as lost nor as refused, so it leads to no
        // retry and no message.
        if (isGivenUp(failure)) return;
        // Raising the count is what schedules the retry, because the second effect depends on it.
        // The updater form keeps the count right even if this closure is old.
        if (failureKindOf(failure) !== 'refused') return setLost((count) => count + 1);
        // A refusal is an answer, so the row of lost requests ends here and nothing is asked again
        // until the order changes.
        setLost(0);
        showRefusal(failure);
      },
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new price alone asks nothing
  useEffect(() => askExchange(), [isPortfolio, order, settlingMinPrecision, underlyingAssetSymbol]);

  // Two lost answers take the count to 1 and then 2, and each step starts a new timer. The count
  // is handed over in the shape of a failed query's state, from which the wait is derived; false
  // means no retry. The cleanup drops the timer on unmount or when the count changes.
  useEffect(() => {
    const wait = lost > 0 && untilThere({ state: { status: 'error', errorUpdateCount: lost } });
    if (wait === false) return;
    const timer = setTimeout(() => askExchange(), wait);
    return () => clearTimeout(timer);
  }, [lost]);

  // The estimate of another order says nothing about this one.
  return estimate?.order === order ? estimate.margin : undefined;

  function showRefusal(failure: ApiError) {
    const { code, context } = serverErrorOf(failure);
    const message = refusalText(code, context?.max_notional_limit);
    if (message) showError(t('notifications:title.requestFailed'), message);
  }

  // Codes without a text of their own give undefined, and then no toast is shown.
  function refusalText(code: string | undefined, maxAllowed: unknown) {
    switch (code) {
      case ORDER_CANCEL_REASON.TRADING_BLOCKED:
        return t('notifications:body.orders.tradingBlocked');
      case ORDER_CANCEL_REASON.PORTFOLIO_RISK_LIMITS_BREACHED:
        return t('notifications:body.orders.requiredMarginTooHigh', {
          maxAllowed,
          underlyingSymbol: underlyingAssetSymbol,
        });
      default:
        return undefined;
    }
  }
}
