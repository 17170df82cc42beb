/*
 * Takes the open and close price of a contract from its ticker and shows the change between them
 * as a percentage, red for a fall and otherwise in the success colour.
 */
import { lastPriceChange } from '@/calculations/products/marketValues';
import { useTickerOpenCloseValues } from '@/data/api/tickers/tickerSelectors';
import { LegacyText } from '../text/LegacyText';
import { NO_PRICE } from './priceText';

interface LastPriceChangeProps {
  contractType?: string;
  productSymbol?: string;
}

/** How the price of a contract moved within 24 hours. */
export function LastPriceChange({ contractType, productSymbol = '' }: LastPriceChangeProps) {
  const { close, open } = useTickerOpenCloseValues(productSymbol);
  const change = lastPriceChange(contractType, close, open);
  // Compared with `null` because a change of 0 is a result too, drawn as "0%".
  if (change === null) {
    return (
      <LegacyText color="textSecondary" variant="b3Regular">
        {NO_PRICE}
      </LegacyText>
    );
  }
  return (
    <LegacyText color={change < 0 ? 'error' : 'success'} variant="b3Regular">
      {change}%
    </LegacyText>
  );
}
