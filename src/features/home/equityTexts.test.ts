/*
 * Pins down the short texts for equity and unrealised results at a rate of 85 rupees to the
 * dollar. The two differ in where the sign goes: after the currency for equity, before it for
 * results.
 */
import { unrealizedPnlTexts } from './equity-card/unrealizedPnlTexts';
import { createFormattedInrEquity, createFormattedUsdEquity } from './equityTexts';

// For 12,345.678 dollars the product is 1,049,382.63 rupees, or 10.49 lakh.
it.each([
  ['nothing', 0, '₹0.00', '$0.00'],
  ['thousands', 12_345.678, '₹10.49L', '$12.35K'],
  ['just below a thousand, which is cut', 999.999, '₹85.00K', '$999.99'],
  ['a trace owed', -0.004, '₹-0.34', '$0.00'],
  ['a debt', -12, '₹-1.02K', '$-12.00'],
  ['a fortune', 987_654_321, '₹8395.06Cr', '$987.65M'],
])('writes the equity short: %s', (_name, usd, inInr, inUsd) => {
  expect(createFormattedInrEquity(usd, 85, 2, true)).toBe(inInr);
  expect(createFormattedUsdEquity(usd, 2, true)).toBe(inUsd);
});

it.each([
  ['a loss, with the sign before the currency', -1234.5678, '-₹1.05L', '-$1.23K'],
  ['a profit', 74.289, '₹6.31K', '$74.29'],
  ['nothing', 0, '₹0.00', '$0.00'],
  ['no number', Number.NaN, '₹0.00', '$0.00'],
  ['no end', Number.POSITIVE_INFINITY, '₹0.00', '$0.00'],
])('writes unrealised results: %s', (_name, total, inr, usd) => {
  expect(unrealizedPnlTexts(total, 85)).toEqual({ inr, usd });
});
