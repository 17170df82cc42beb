/*
 * Checks which alerts `bellAlertsOf` lists, in which order, and when it reports new ones. Each row
 * holds the three arguments, then the expected list and flag.
 */
import { bellAlertsOf } from './bellAlertsOf';

const alert = (start_date: string, end_date = '2026-12-01T00:00:00Z') => ({ start_date, end_date });
const REGISTERED = '2026-01-01T00:00:00Z';
/**
 * One second too early: still running, but begun before the registration.
 */
const early = alert('2025-12-31T23:59:59Z');
const ended = alert('2026-02-01T00:00:00Z', '2026-05-31T00:00:00Z');
const spring = alert('2026-03-01T00:00:00Z');
const future = alert('2026-07-01T00:00:00Z');
/**
 * Oldest first, so an expected `[future, spring]` proves the sorting too.
 */
const all = [early, ended, spring, future];

// The function reads the clock itself, and `ended` is over only if that clock stands still here.
beforeAll(() => jest.useFakeTimers({ now: Date.parse('2026-06-01T00:00:00Z') }));
afterAll(() => jest.useRealTimers());

it.each([
  ['never looked: any alert is new', all, REGISTERED, null, [future, spring], true],
  [
    'looked since the last one began',
    [spring],
    REGISTERED,
    '2026-03-02T00:00:00Z',
    [spring],
    false,
  ],
  ['one began later', all, REGISTERED, '2026-03-02T00:00:00Z', [future, spring], true],
  ['only old ones are left', [early, ended], REGISTERED, null, [], false],
  ['nobody knows since when the user is here', all, undefined, null, [], false],
  ['no answer yet', undefined, REGISTERED, null, [], false],
])('%s', (_name, alerts, registered, seenUntil, allBellAlerts, isNewBellAlerts) => {
  expect(bellAlertsOf(alerts, registered, seenUntil)).toEqual({ allBellAlerts, isNewBellAlerts });
});
