/*
 * Checks the rules for picking a leverage: steps of 1 between 1 and 100, a slider up to the
 * contract's maximum, and a pick that lasts until the leverage in use changes.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSelectedLeverage } from './useSelectedLeverage';

type Pick = ReturnType<typeof useSelectedLeverage>;

// Each row starts at one leverage under a maximum and makes one move. From 150 a step up stays at
// 150, since the limit of 100 would otherwise pull it down.
it.each<[string, { from: number; most: number }, (pick: Pick) => void, number]>([
  ['steps keep a fraction', { from: 12.5, most: 50 }, (pick) => pick.increase(), 13.5],
  ['less than one is never reached', { from: 1.5, most: 50 }, (pick) => pick.decrease(), 1],
  ['the contract ends the steps up', { from: 50, most: 50 }, (pick) => pick.increase(), 50],
  ['steps end at 100 all the same', { from: 100, most: 200 }, (pick) => pick.increase(), 100],
  ['the slider goes on', { from: 100, most: 200 }, (pick) => pick.select(200), 200],
  ['no step up leads down', { from: 150, most: 200 }, (pick) => pick.increase(), 150],
  ['a step down from beyond the steps', { from: 200, most: 200 }, (pick) => pick.decrease(), 199],
  ['without a known maximum nothing rises', { from: 5, most: 0 }, (pick) => pick.select(6), 5],
])('%s', (_name, { from, most }, press, expected) => {
  const { result } = renderHook(() => useSelectedLeverage(from, most));
  act(() => press(result.current));
  expect(result.current.selected).toBe(expected);
});

it('drops the pick when the exchange holds another leverage', () => {
  const { result, rerender } = renderHook((leverage: number) => useSelectedLeverage(leverage, 50), {
    initialProps: 10,
  });
  act(() => result.current.select(40));
  // The same leverage again is no change, so the pick of 40 survives; only 20 replaces it.
  rerender(10);
  expect(result.current.selected).toBe(40);
  rerender(20);
  expect(result.current.selected).toBe(20);
});
