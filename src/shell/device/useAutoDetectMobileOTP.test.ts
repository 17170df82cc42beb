import { act, renderHook } from '@testing-library/react-native';
import { smsCodes } from '@/platform/sms-codes';
import { useAutoDetectMobileOTP } from './useAutoDetectMobileOTP';

it('takes the first six digits of each message', () => {
  let receive = (_text: string) => {};
  jest.spyOn(smsCodes, 'listen').mockImplementation((onMessage) => {
    receive = onMessage;
    return () => {};
  });
  const { result } = renderHook(useAutoDetectMobileOTP);
  act(() => result.current.listenToOTPSMS());

  for (const [message, code] of [
    ['Order 4711: your code is 123456.', '123456'],
    ['No code at all, only 12345', '123456'],
    // Where a code stands must not depend on the message before.
    ['654321 is your code', '654321'],
    ['1234567', '123456'],
  ] as const) {
    act(() => receive(message));
    expect(result.current.otp).toBe(code);
  }
});
