/*
 * Checks how a write with an unknown ending is settled by reading, and how a change is compared
 * with a record. Each case scripts the answers to successive reads and names the expected outcome,
 * a value or an error.
 */
import { ApiError } from '../http/ApiError';
import { NotDoneError } from '../http/failureKind';
import { holdsChange, settledByReading } from './settledByReading';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const lost = new ApiError();
const refused = new ApiError({ error: { code: 'bad_schema' } }, 400);
const unreadable = () => Promise.reject(lost);
const held = (value: string) => () => Promise.resolve(value);

it.each<[string, ApiError, (() => Promise<string>)[], unknown]>([
  ['done already', lost, [held('new')], 'new'],
  ['done a little later', lost, [held('old'), held('new')], 'new'],
  ['not done', lost, [held('old'), held('old')], expect.any(NotDoneError)],
  ['nothing to read at last', lost, [held('old'), unreadable], lost],
  ['a refusal, which needs no look', refused, [], refused],
])('%s', async (_name, failure, looks, expected) => {
  // Each read uses up one scripted look; a read beyond them rejects.
  const read = jest.fn(() => (looks.shift() ?? unreadable)());
  const outcome = settledByReading(Promise.reject(failure), read, (value) => value === 'new').catch(
    (error) => error,
  );
  // The looks come after waits of 0 and 2000 ms, so this covers both.
  await jest.advanceTimersByTimeAsync(2000);

  expect(await outcome).toStrictEqual(expected);
  // Nothing left over means that no expected read was skipped.
  expect(looks).toEqual([]);
});

it.each([
  ['a flag within a record, which is merged', { emails: { adl: true } }, true],
  ['another flag within it', { emails: { fills: true } }, false],
  ['a list as a whole', { favorites: [27, 212] }, true],
  ['a list without its last entry', { favorites: [27] }, false],
])('looks for %s', (_name, change, expected) => {
  const held = { emails: { adl: true, fills: false }, favorites: [27, 212] };
  expect(holdsChange(held, change)).toBe(expected);
});
