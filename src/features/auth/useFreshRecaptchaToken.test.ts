/*
 * Checks that a missing token gives undefined and one error toast, and that no toast follows once
 * the screen has gone.
 */
import { renderHook } from '@testing-library/react-native';
import { toastCards } from '@/design-system/toasts/useToast';
import type { RecaptchaHandle } from './recaptcha/InvisibleRecaptcha';
import { useFreshRecaptchaToken } from './useFreshRecaptchaToken';

it('tells why nothing is sent, but for those who have left the screen', async () => {
  const notice = jest.spyOn(toastCards, 'error').mockReturnValue();
  // An empty string counts as no token, so the hook takes its failure path although getToken did
  // not reject.
  const check = { current: { getToken: async () => '' } as RecaptchaHandle };
  const { result, unmount } = renderHook(() => useFreshRecaptchaToken(check));
  await expect(result.current({ source: 'verification' })).resolves.toBeUndefined();
  expect(notice).toHaveBeenCalledTimes(1);

  unmount();
  await expect(result.current({ source: 'verification' })).resolves.toBeUndefined();
  expect(notice).toHaveBeenCalledTimes(1);
});
