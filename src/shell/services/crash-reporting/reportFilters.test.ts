/*
 * Runs the three filters over tables of events, addresses and transactions, with cases on both
 * sides of each limit.
 */
import { ignoreSentryEvent, isRequestTraced, isTransactionSent } from './reportFilters';

const exception = (value: string) => ({ exception: { values: [{ value }] } });

// The message is looked at before the exception, so "kept" hides "Network Error". A reported
// object that is no Error is dropped, a thrown text is not.
it.each([
  ['a lost connection, in any letter case', exception('Request: NETWORK ERROR.'), {}, true],
  [
    'the message before the exception',
    { message: 'kept', ...exception('Network Error') },
    {},
    false,
  ],
  ['another text', exception('timeout of 5000 ms exceeded'), {}, false],
  ['an error', exception('boom'), { originalException: new Error('boom') }, false],
  ['a refusal that nobody caught', {}, { originalException: { status: 400 } }, true],
  ['a thrown text', exception('boom'), { originalException: 'boom' }, false],
])('drops or keeps %s', (_name, event, hint, isIgnored) => {
  expect(ignoreSentryEvent(event, hint)).toBe(isIgnored);
});

// "health" counts only at the end of an address. "events" must end as a word: "?" ends it, but "_"
// belongs to the word, so "events_summary" is traced.
it.each([
  ['https://x.example/health', false],
  ['https://x.example/Health/', false],
  ['https://x.example/healthcheck', true],
  ['https://x.example/events?after=1', false],
  ['https://x.example/events_summary', true],
  ['WSS://x.example/socket', false],
  ['https://x.example/v2/products', true],
])('%s', (url, isTraced) => {
  expect(isRequestTraced(url)).toBe(isTraced);
});

// The limit is inclusive: 120000 ms is sent, 120001 is not.
it.each([
  ['Home', 120_000, true],
  ['app.time_to_home', 120_001, false],
  ['Route Change', 10, false],
])('%s after %d ms', (name, durationMs, isSent) => {
  expect(isTransactionSent(name, durationMs)).toBe(isSent);
});
