/*
 * Maps a handful of common server codes to translated texts and shows them as error cards, which
 * stay 8000 ms by the default of the global toasts. Codes outside the map, undefined included,
 * show nothing.
 */
import { API_ERRORS } from '@/config/constants/serverErrors';
import { tFunc } from '@/config/texts/i18n';
import { useToast } from './useToast';

/**
 * Functions rather than strings, so that a text is translated when its card is shown and not when
 * the module loads.
 */
const MESSAGES = new Map<string | undefined, () => string>([
  [API_ERRORS.BAD_SCHEMA, () => tFunc('errors:generalErrorMessageAlt')],
  [API_ERRORS.INVALID_CAPTCHA, () => tFunc('errors:user.invalid_captcha')],
  [API_ERRORS.IP_BLOCKED, () => tFunc('errors:user.ip_restricted')],
  [API_ERRORS.IP_API_FAIL, () => tFunc('errors:user.ip_api_error')],
  [API_ERRORS.SERVER_ERROR, () => tFunc('errors:common.internal_server_error')],
]);

/** For screens that report common failures themselves, longer than the data layer does. */
export function useGlobalErrorToasts() {
  const { error } = useToast();
  return {
    handleErrorToast(code?: string) {
      const message = MESSAGES.get(code);
      if (message) error('Error', message());
    },
  };
}
