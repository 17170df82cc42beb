/*
 * Checks that an uncaught error still reaches the crash reporter when writing it to the log
 * throws.
 */
import { shellLog } from '@/config/reporting/log';
import { vendorCalls } from '@/platform/vendor-recorder';
import { reportScriptError } from './lastResort';

it('reports an error with its text and stack, whatever becomes of the log', () => {
  jest.spyOn(shellLog, 'error').mockImplementation(() => {
    throw new TypeError('Converting circular structure to JSON');
  });
  const error = Object.assign(new Error('Out of range'), { cause: {} });
  // The error becomes its own cause, a circle of the kind that the mocked log refuses to print.
  error.cause = error;

  expect(() => reportScriptError(error)).not.toThrow();
  // The latest recorded call holds the report.
  const [reported, details] = vendorCalls.at(-1)?.args ?? [];
  expect(reported).toMatchObject({ stack: expect.stringContaining('Out of range') });
  expect(details).toMatchObject({ tags: { 'event.key': 'Exception Handler - JS' } });
});
