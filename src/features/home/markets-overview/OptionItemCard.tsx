/*
 * Draws an option as a `MarketItemCard` whose description joins the settlement day and the open
 * interest in USD.
 */
import { dateFormat } from '@/calculations/dates/dateTime';
import { getOIValueWithCurrencySymbol } from '@/calculations/products/marketValues';
import { DATE_FORMATS } from '@/config/constants/dates';
import { MarketItemCard } from './MarketItemCard';
import type { MarketItemProps } from './MarketList';

/** Options are told apart by the day they settle. */
export function OptionItemCard(props: MarketItemProps) {
  const { settlement_time: settlementTime, oi_usd: openInterest } = props.item;
  // Without a settlement time the day becomes a dash, so the line keeps both its parts and nothing
  // empty reaches the formatter.
  const day = settlementTime ? dateFormat(settlementTime, DATE_FORMATS.FORMAT_2) : '-';
  return (
    <MarketItemCard
      {...props}
      description={`${day} • ${getOIValueWithCurrencySymbol(openInterest)}`}
    />
  );
}
