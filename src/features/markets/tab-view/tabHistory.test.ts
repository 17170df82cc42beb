/*
 * Checks the history from its initial futures tab: adding 2, 0 and 2 leaves 1, 0, 2.
 */
import { addToTabHistory, getPreviousTabFromHistory } from './tabHistory';

it('goes back through the tabs, each of which it knows once', () => {
  for (const index of [2, 0, 2]) addToTabHistory(index);
  expect([1, 2, 3].map(getPreviousTabFromHistory)).toEqual([0, 1, undefined]);
  expect(getPreviousTabFromHistory()).toBeUndefined();
});
