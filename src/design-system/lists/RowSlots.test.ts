/*
 * Checks the slots over several calls on one object, as each result depends on the call before.
 */
import { RowSlots } from './RowSlots';

it('leaves rows in their views, and gives views that became free to new rows', () => {
  const slots = new RowSlots();
  expect(slots.assign(['a', 'b', 'c'])).toEqual([0, 1, 2]);
  expect(slots.assign(['c', 'a', 'b'])).toEqual([2, 0, 1]);
  // `a` and `c` have left, so `d` and `e` take over 0 and 2, while `f` needs a new slot.
  expect(slots.assign(['b', 'd', 'e', 'f'])).toEqual([1, 0, 2, 3]);
  expect(slots.assign(['g'])).toEqual([0]);
});
