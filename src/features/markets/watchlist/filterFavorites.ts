import { numberOf } from '@/calculations/numeric';
import { SORT_ORDER } from '@/config/constants/trading';
import { MARKETS_SORT_KEY } from '@/data/api/markets/marketSortKeys';
import type { AnyMarketListItem } from '../market-lists/marketListItems';

/** The user's contracts in the order of display: without a known sort key in that of the rows. */
export function filterFavorites(
  favoritesIds: readonly number[],
  rows: readonly AnyMarketListItem[],
  sortKey?: string,
  direction?: string,
) {
  const favorites = rows.filter(({ productId }) => favoritesIds.includes(productId));
  const valueIn = SORT_VALUES[sortKey ?? ''];
  if (!valueIn) return favorites;
  const sign = direction === SORT_ORDER.ASCEND ? 1 : -1;
  return favorites.sort((a, b) => sign * (valueIn(a) - valueIn(b)));
}

const SORT_VALUES: Readonly<Record<string, (row: AnyMarketListItem) => number>> = {
  [MARKETS_SORT_KEY.PRICE]: ({ rawPrice }) => numberOf(rawPrice),
  [MARKETS_SORT_KEY.VOLUME]: ({ volume }) => parseVolume(volume),
  [MARKETS_SORT_KEY.CHANGE]: ({ dailyPriceChange }) => numberOf(dailyPriceChange),
};

const UNITS: Readonly<Record<string, number>> = { K: 1e3, M: 1e6, B: 1e9 };

/** Reads a volume as it is displayed, such as "$1.23B". What is no number counts as 0. */
export function parseVolume(volume: string | number | null | undefined): number {
  if (typeof volume === 'number') return volume;
  const text = (volume ?? '').replace('$', '').trim();
  const unit = UNITS[text.slice(-1).toUpperCase()] ?? 1;
  return numberOf(Number.parseFloat(text) * unit);
}
