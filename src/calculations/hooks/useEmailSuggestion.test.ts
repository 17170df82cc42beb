/*
 * Tests the hook through its handlers: typing yields a suggestion, leaving the field yields a
 * corrected address. `setEmail` is a mock, so `email` stays as given and corrections are read from
 * its calls.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useEmailSuggestion } from './useEmailSuggestion';

function setUp(email: string, previousEmail = '') {
  const setEmail = jest.fn();
  const { result } = renderHook(() => useEmailSuggestion({ email, previousEmail, setEmail }));
  return { result, setEmail };
}

// A suggestion is only the missing end: `ya` matches `yahoo.com` and leaves `hoo.com`. Without an
// `@` the domain is empty, which fits the first known domain.
it.each([
  ['no domain yet', 'ann', 'gmail.com'],
  ['an empty domain', 'ann@', 'gmail.com'],
  ['the start of a domain', 'ann@ya', 'hoo.com'],
  ['a known typing error', 'ann@gmai', 'l.com'],
  ['a whole domain', 'ann@aol.com', ''],
  ['an unknown domain', 'ann@example', ''],
  ['a name that every object has', 'ann@constructor', ''],
])('completes %s', (_name, text, suggestion) => {
  const { result, setEmail } = setUp('');
  act(() => result.current.handleEmailInputChange(text));
  expect(result.current.suggestion).toBe(suggestion);
  expect(setEmail).toHaveBeenCalledWith(text);
});

// `yaho` begins a known domain. `gml.com` begins none, so its first label `gml` is looked up among
// the typing errors.
it.each([
  ['an empty domain', 'ann@', 'ann@gmail.com'],
  ['the start of a domain', 'ann@yaho', 'ann@yahoo.com'],
  ['a typing error before the dot', 'ann@gml.com', 'ann@gmail.com'],
  ['an unknown domain', 'Ann.B@example.org', 'Ann.B@example.org'],
])('corrects %s when the field is left', (_name, email, corrected) => {
  const { result, setEmail } = setUp(email);
  act(() => result.current.handleSuggestionInputBlur());
  expect(setEmail).toHaveBeenCalledWith(corrected);
});

// The current address is already right; the mark comes from `previousEmail`.
it('remembers the address that held a typing error', () => {
  const { result } = setUp('ann@yahoo.com', 'ann@yaho.com');
  act(() => result.current.handleSuggestionInputBlur());
  expect(result.current.mistakenEmail).toBe('ann@yaho.com');
  act(() => result.current.clearSuggestions());
  expect(result.current.mistakenEmail).toBe('');
});
