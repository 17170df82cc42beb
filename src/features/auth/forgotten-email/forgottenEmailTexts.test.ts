/*
 * Checks the wording and the finality that the forgotten-email error functions give for different
 * failures. The real translation function is passed in, so the expectations compare finished
 * English sentences and will break when those texts change.
 */
import { tFunc } from '@/config/texts/i18n';
import { ApiError } from '@/data/api/http/ApiError';
import {
  getOtpVerificationErrorMessage,
  getRequestOtpErrorMessage,
  getResendOtpErrorMessage,
} from './forgottenEmailTexts';

/**
 * Builds a refusal as the server sends it: status 400, a code, and optionally the block time in
 * seconds.
 */
const refused = (code: string, time?: number) =>
  new ApiError({ error: { code, context: { time } } }, 400);

// Spans round up within their unit: 5400 seconds is 1.5 hours and reads as 2, while 3599 stays
// below the hour and reads as 60 minutes.
it.each([
  [5400, '2 hours'],
  [3600, '1 hour'],
  [3599, '60 minutes'],
  [60, '1 minute'],
  [undefined, '1 minute'],
])('tells a block of %p seconds as %s', (time, span) => {
  const text = getRequestOtpErrorMessage(refused('mobile_otp_blocked', time), tFunc);
  expect(text).toBe(`You have exceeded the OTP limit attempts. Please retry after ${span}`);
});

it('lets a wrong code be mended, and ends with every other refusal', () => {
  const isFinal = (code: string) =>
    getOtpVerificationErrorMessage(refused(code), tFunc).showFinalError;
  expect(['invalid_otp', 'verification_blocked', 'unheard_of'].map(isFinal)).toEqual([
    false,
    true,
    true,
  ]);
});

it.each([
  ['no answer', new ApiError(), /^No answer came/],
  [
    'a fault of the server',
    new ApiError({ error: { code: 'server_error' } }, 500),
    /^No answer came/,
  ],
  ['too many requests', new ApiError('<html>', 429), /^There is an issue in processing/],
])('goes on after %s', (_name, failure, text) => {
  for (const describe of [getOtpVerificationErrorMessage, getResendOtpErrorMessage]) {
    const { message, showFinalError } = describe(failure, tFunc);
    expect(showFinalError).toBe(false);
    expect(message).toMatch(text);
  }
});
