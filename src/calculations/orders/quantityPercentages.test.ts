/*
 * Checks the quick choices for contracts and spot, including a product that floating point would
 * get wrong.
 */
import { getQuantityPercentages } from './quantityPercentages';

it.each([
  ['whole contracts', 7, 'futures', [0, 1, 3, 5, 7]],
  ['spot', 0.123456789, 'spot', [0.01234, 0.03086, 0.06172, 0.09259, 0.12345]],
  ['0.7 × 0.1 falls short of 0.07', 0.7, 'spot', [0.07, 0.175, 0.35, 0.525, 0.7]],
])('%s', (_name, maxQuantity, contractType, expected) => {
  const choices = getQuantityPercentages(maxQuantity, contractType);
  // 25% of 7 contracts is 1.75, cut to 1.
  expect(choices.map(({ value }) => value)).toEqual(expected);
  expect(choices[1]).toMatchObject({ id: '1', label: '25%' });
});
