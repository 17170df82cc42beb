import { useCallback } from 'react';
import { useIsMounted } from '@/calculations/hooks/useIsMounted';
import { useApiMutation } from '../requests/useApiMutation';
import { isGivenUp, whileWanted } from '../requests/whileWanted';

/**
 * A step of signing in. It belongs to the screen that makes it, and whoever closes that screen has given
 * it up: from then on nothing is sent, no answer counts, and who waits for one hears nothing more. A
 * screen that another one covers, as that of the second step does, is not closed.
 */
export const useSignInMutation: typeof useApiMutation = ({ request, ...write }) => {
  const isScreenOpen = useIsMounted();
  const mutation = useApiMutation({
    ...write,
    request: (http, values: Parameters<typeof request>[1]) =>
      whileWanted(isScreenOpen, () => request(http, values)),
  });

  const { mutateAsync } = mutation;
  return {
    ...mutation,
    mutateAsync: useCallback<typeof mutateAsync>(
      (...sent) => mutateAsync(...sent).catch(silenceIfGivenUp),
      [mutateAsync],
    ),
  };
};

function silenceIfGivenUp(failure: unknown): Promise<never> {
  if (isGivenUp(failure)) return new Promise(() => {});
  throw failure;
}
