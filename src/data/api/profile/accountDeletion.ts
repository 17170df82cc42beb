import { SECURITY_API } from '@/config/environment/restPaths';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { getDeviceInfo } from '../device/deviceInfo';
import type { Reply } from '../requests/reply';
import { useApiMutation } from '../requests/useApiMutation';

export const useDeleteAccountMutation = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.DELETE_ACCOUNT],
    request: (http) => http.post<Reply>(SECURITY_API.deleteAccount, getDeviceInfo()),
  });

/** Files the wish as a ticket of the help desk. */
export const useDeleteAccountViaFreshdeskMutation = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.DELETE_ACCOUNT_FRESHDESK],
    request: (http, fields: object) =>
      http.post<Reply>(SECURITY_API.createDeleteAccountTicket, fields),
  });
