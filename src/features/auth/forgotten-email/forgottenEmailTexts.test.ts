import { tFunc } from '@/config/texts/i18n';
import { ApiError } from '@/data/api/http/ApiError';
import { getOtpVerificationErrorMessage, getRequestOtpErrorMessage } from './forgottenEmailTexts';

const refused = (code: string, time?: number) =>
  new ApiError({ error: { code, context: { time } } });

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

it('lets a wrong code be mended, and ends with everything else', () => {
  const isFinal = (code: string) =>
    getOtpVerificationErrorMessage(refused(code), tFunc).showFinalError;
  expect(['invalid_otp', 'verification_blocked', 'unheard_of'].map(isFinal)).toEqual([
    false,
    true,
    true,
  ]);
});
