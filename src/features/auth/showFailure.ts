import { toldCodeOf } from '@/data/api/cache/requestFailures';
import { failureText, hasErrorToast } from '@/design-system/toasts/handleErrorToast';
import { toastCards } from '@/design-system/toasts/useToast';

type SetFieldText<Field> = (field: Field, text: string) => void;

/** Shows a failure beside its field, or in a notice when there is no text for it. */
export function showFailure<Field>(
  failure: unknown,
  mutationKey: string,
  describe: (failure: unknown, setFieldError: SetFieldText<Field>) => void,
  setFieldError: SetFieldText<Field>,
) {
  let isShown = false;
  describe(failure, (field, text) => {
    isShown = true;
    setFieldError(field, text);
  });
  if (!isShown) showUntoldFailure(failure, mutationKey);
}

/** Gives the general notice where the common handling of failures is silent: no press ends in nothing. */
export function showUntoldFailure(failure: unknown, mutationKey?: string) {
  const code = toldCodeOf(failure, mutationKey);
  if (hasErrorToast(code, mutationKey)) return;
  toastCards.error('Error', failureText(code));
}
