import { UNANSWERED } from '@/config/constants/serverErrors';
import { tFunc } from '@/config/texts/i18n';
import { toldCodeOf } from '@/data/api/cache/requestFailures';
import { hasErrorToast } from '@/design-system/toasts/handleErrorToast';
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
  const key = code === UNANSWERED ? 'unanswered' : 'generalErrorMessageAlt';
  toastCards.error('Error', tFunc(`errors:${key}`));
}
