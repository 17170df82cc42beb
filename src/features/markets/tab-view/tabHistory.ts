import { MARKETS_TAB_INDEX } from '@/data/api/markets/marketsStore';

/** Each tab that was looked at once, the latest last, for as long as the client runs. */
let history: number[] = [MARKETS_TAB_INDEX.FUTURES];

export function addToTabHistory(index: number) {
  history = [...history.filter((other) => other !== index), index];
}

/** Steps back: the tab before the present one, which is forgotten. Nothing when there is none. */
export function getPreviousTabFromHistory(): number | undefined {
  if (history.length < 2) return undefined;
  history = history.slice(0, -1);
  return history.at(-1);
}
