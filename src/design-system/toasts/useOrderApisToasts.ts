/*
 * Turns the outcome of a leverage change into a card. A failure is first translated from its code
 * and context, and a code without a text stays silent, so callers can pass on whatever error they
 * receive.
 */
import { round } from '@/calculations/format/precision';
import type { Numeric } from '@/calculations/numeric';
import { tFunc } from '@/config/texts/i18n';
import type { ServerError } from '@/data/api/http/ApiError';
import { useToast } from './useToast';

/** What became of a change of leverage. */
export function useOrderApisToasts() {
  const { error, success } = useToast();
  return {
    handleErrorToast({ code, context }: Pick<ServerError, 'code' | 'context'>) {
      const message = messageOf(code, context);
      if (message) error(tFunc('notifications:title.requestFailed'), message);
    },
    handleSuccessToast(title: string, message: string) {
      success(title, message);
    },
  };
}

/**
 * Returns undefined for codes that are not handled here. For an exceeded limit the order size
 * takes precedence over the leverage when the context has both.
 */
function messageOf(code: ServerError['code'], context: ServerError['context'] = {}) {
  if (code === 'unsupported') return tFunc('notifications:body.leverageUpdateFail');
  if (code !== 'leverage_limit_exceeded') return undefined;

  const { max_allowed_order_size: maxOrderSize, max_allowed_leverage: maxLeverage } = context;
  // A size of 0 is an answer, a leverage of 0 is none.
  if (isNumeric(maxOrderSize)) {
    return tFunc('errors:orders.leverage_limit_exceeded', { maxOrderSize });
  }
  // Number() also catches a zero sent as text, such as "0.0".
  if (isNumeric(maxLeverage) && Number(maxLeverage) !== 0) {
    // Rounded down, because a rounded-up figure would name a leverage above the limit: 33.37
    // becomes 33.3, not 33.4.
    const maxAllowedLeverage = round(maxLeverage, 1, 'floor');
    return tFunc('errors:orders.max_allowed_leverage', { maxAllowedLeverage });
  }
  return tFunc('errors:generalErrorMessageAlt');
}

const isNumeric = (value: unknown): value is Numeric =>
  typeof value === 'number' || (typeof value === 'string' && value !== '');
