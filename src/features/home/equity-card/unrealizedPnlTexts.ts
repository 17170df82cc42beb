import {
  formatNegativeCurrency,
  formatNumberIntlSystem,
  formatNumberToIndianSystem,
} from '@/calculations/format/numberFormat';
import { cropAfterDecimals } from '@/calculations/format/precision';
import { CURRENCY_SYMBOL } from '@/config/constants/trading';

const { INR, USD } = CURRENCY_SYMBOL;

/** An unrealised result in USD as both currencies show it; `rate` is the INR price of one USD. */
export function unrealizedPnlTexts(total: number, rate: number) {
  const amount = Number.isFinite(total) ? total : 0;
  return {
    inr: formatNegativeCurrency(
      INR + formatNumberToIndianSystem(cropAfterDecimals(amount * rate)),
      INR,
    ),
    usd: formatNegativeCurrency(USD + formatNumberIntlSystem(cropAfterDecimals(amount)), USD),
  };
}
