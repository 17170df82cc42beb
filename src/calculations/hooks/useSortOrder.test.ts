/*
 * Presses column headers in turn and checks the sorting that the hook ends with.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useSortOrder } from './useSortOrder';

// The third press clears the key as well as the direction, so the last row starts from ascending
// as if nothing had been pressed.
it.each([
  ['one press', ['price'], 'price', 'ascending'],
  ['two presses', ['price', 'price'], 'price', 'descending'],
  ['three presses', ['price', 'price', 'price'], undefined, undefined],
  ['another column', ['price', 'price', 'volume'], 'volume', 'ascending'],
  ['any column after none', ['price', 'price', 'price', 'volume'], 'volume', 'ascending'],
])('%s', (_name, presses, key, direction) => {
  const { result } = renderHook(() => useSortOrder());
  for (const press of presses) act(() => result.current.handleSortDirection(press));
  expect(result.current).toMatchObject({ activeSortKey: key, sortDirection: direction });
});
