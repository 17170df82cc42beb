import { filteredAndSortedCombos, spreadsTypeFilterPredicate } from './optionFilters';

const combo = (symbol: string, description: string) => ({ symbol, description });
const spreads = [
  combo('CS-BTC-90000-95000-290127', 'BTC Call Spread'),
  combo('CS-BTC-95000-100000-080127', 'BTC Call Spread'),
  combo('PS-BTC-95000-90000-150127', 'BTC Put Spread'),
];

it.each<[string, string, number | string, number | string]>([
  ['95000-100000 95000-90000 90000-95000', 'All', 0, 0],
  ['95000-100000 90000-95000', 'call_spread', 0, 0],
  ['95000-90000 90000-95000', 'All', 0, 95_000],
  ['95000-100000', 'All', '95000', ''],
  // Bounds given the wrong way round
  ['95000-90000 90000-95000', 'All', 95_000, 90_000],
])('lists %s for %s between %p and %p', (expected, spreadsType, from, to) => {
  const found = filteredAndSortedCombos({
    optionsCombos: spreads,
    spreadsType,
    selectedFromStrike: from,
    selectedToStrike: to,
  });
  expect(found.map(({ symbol }) => symbol.slice(7, -7)).join(' ')).toBe(expected);
});

it.each([
  ['BTC  Put Spread', true],
  ['BTC', false],
  [undefined, false],
])('finds the kind of spread in %p', (description, expected) => {
  const row = { symbol: 'PS-BTC-95000-90000-150127', description };
  expect(spreadsTypeFilterPredicate(row, 'put_spread')).toBe(expected);
});
