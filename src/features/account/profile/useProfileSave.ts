import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { failureKindOf } from '@/data/api/http/failureKind';
import { useUserProfileMutation } from '@/data/api/profile/profileWrites';
import { isGivenUp } from '@/data/api/requests/whileWanted';
import { useToast } from '@/design-system/toasts/useToast';
import { userProfileFailureReason } from './userProfileFailureReason';

const SUCCESS_MS = 1500;
const FAILURE_MS = 3000;

/** Saves one field of the profile and tells how it went; a failure rejects too. */
export function useProfileSave() {
  const { t } = useTranslation();
  const toast = useToast();
  const { mutateAsync } = useUserProfileMutation();

  const lastText = useRef('');

  return async (field: string, text: string) => {
    lastText.current = text;
    try {
      await mutateAsync({ [field]: text });
    } catch (failure) {
      // What may have been saved all the same has its common notice, and a text that the user has replaced
      // since concerns nobody.
      const isUnsaved = !isGivenUp(failure) && failureKindOf(failure) !== 'unknown';
      if (isUnsaved && text === lastText.current) {
        const reason = userProfileFailureReason(failure);
        toast.error(t('homeAndAccount:userProfileUpdateFailed'), reason, FAILURE_MS, false);
      }
      throw failure;
    }
    toast.success(t('homeAndAccount:userProfileUpdated'), '', SUCCESS_MS, false);
  };
}
