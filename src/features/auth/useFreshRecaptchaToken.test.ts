import { renderHook } from '@testing-library/react-native';
import { toastCards } from '@/design-system/toasts/useToast';
import type { RecaptchaHandle } from './recaptcha/InvisibleRecaptcha';
import { useFreshRecaptchaToken } from './useFreshRecaptchaToken';

it('ends a call in silence when another part of the screen takes its check', async () => {
  const notice = jest.spyOn(toastCards, 'error').mockReturnValue();
  const getToken = jest.fn<Promise<string>, []>();
  const check = { current: { getToken } as unknown as RecaptchaHandle };
  const forCode = renderHook(() => useFreshRecaptchaToken(check)).result.current;
  const forResend = renderHook(() => useFreshRecaptchaToken(check)).result.current;

  // The check answers only the latest call.
  getToken.mockReturnValueOnce(new Promise(() => {}));
  const replaced = forCode({ source: 'verification' });
  getToken.mockResolvedValueOnce('token');
  await expect(forResend({ source: 'verification' })).resolves.toBe('token');
  await expect(replaced).resolves.toBeUndefined();
  expect(notice).not.toHaveBeenCalled();

  getToken.mockResolvedValueOnce('');
  await expect(forCode({ source: 'verification' })).resolves.toBeUndefined();
  expect(notice).toHaveBeenCalledTimes(1);
});
