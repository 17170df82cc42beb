/*
 * Takes an address update from the press of the button to the refreshed details. A request brings
 * the ids of a workflow and a transaction, the vendor's screens are launched with them, and their
 * result sets the status and opens the sheet. An approval also sets a timer that fetches the
 * details again and then ends the waiting. A failed request goes straight to the sheet, with a
 * message.
 */
import type { TFunction } from 'i18next';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useTimeout } from '@/calculations/hooks/useTimeout';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useProfileKycDetailsQuery } from '@/data/api/account/kycQueries';
import { serverErrorCodeOf } from '@/data/api/http/ApiError';
import { useUpdateAddressConfig } from '@/data/api/profile/kycWrites';
import { isGivenUp } from '@/data/api/requests/whileWanted';
import { holdPresentLogin } from '@/data/api/session/presentLogin';
import type { KycSdkResult } from '@/platform/kyc-sdk/contract';
import { launchHypervergeSdkKYC } from '@/shell/services/kyc-launcher/launchHypervergeSdkKYC';
import { useOneAtATime } from '../useOneAtATime';
import { trackOfVendor } from './failures';

/** The exchange takes over a new address some time after the vendor has approved it. */
const REFRESH_AFTER_MS = 10_000;

interface AddressUpdate {
  showBottomSheet: boolean;
  /**
   * Undefined before the first outcome. 'success' turns into 'refreshed' after the details have
   * been asked for again.
   */
  status?: 'success' | 'failed' | 'refreshed';
  statusMessage?: string;
}

/** Lets the vendor read a new address from the user's documents. */
export function useAddressUpdate() {
  const { t } = useTranslation();
  const details = useProfileKycDetailsQuery();
  const { isPending, mutate: requestUpdate } = useUpdateAddressConfig();
  const oneAtATime = useOneAtATime();
  const [state, setState] = useState<AddressUpdate>({ showBottomSheet: false });
  const [isRefreshDue, setIsRefreshDue] = useState(false);

  useTimeout(
    async () => {
      // Lowered first, so that a later approval raises the flag anew and the delay goes from null
      // to 10 000 ms once more.
      setIsRefreshDue(false);
      await details.refetch();
      // Set after the refetch has settled, so the waiting line stays up until then. This also
      // closes the sheet if the user has left it open.
      setState({ showBottomSheet: false, status: 'refreshed' });
    },
    isRefreshDue ? REFRESH_AFTER_MS : null,
  );

  // Any status but 'auto_approved', a missing one included, counts as failed. The state is
  // replaced as a whole, so the message of an earlier failed request does not linger.
  function showResult({ status }: KycSdkResult) {
    const isApproved = status === 'auto_approved';
    setIsRefreshDue(isApproved);
    setState({ showBottomSheet: true, status: isApproved ? 'success' : 'failed' });
    trackOfVendor(MixPanelEventNames.UPDATE_ADDRESS_STATUS, { status: status ?? '' });
  }

  const update = () =>
    oneAtATime((onAnswer) =>
      requestUpdate(undefined, {
        onSuccess(config) {
          // Taken before the vendor's screens open, which ties the result to the login that began
          // the update. If that login is no longer held when the result comes, neither the sheet
          // nor the event follows.
          const isLoginHeld = holdPresentLogin();
          launchHypervergeSdkKYC({
            workflowId: config?.workflow_id ?? '',
            transactionId: config?.transaction_id ?? '',
            resultHandler: (result) => isLoginHeld() && showResult(result),
          });
          trackOfVendor(MixPanelEventNames.UPDATE_ADDRESS_INITIATED);
        },
        onError(failure) {
          if (isGivenUp(failure)) return;
          const statusMessage = getErrorMessage(failure, t);
          setState({ showBottomSheet: true, status: 'failed', statusMessage });
        },
        onSettled: onAnswer,
      }),
    );

  return {
    ...state,
    isRequesting: isPending,
    update,
    // Keeps the status but drops the message. After an approval this leaves 'success' with the
    // sheet closed, and the panel goes on showing the waiting line.
    closeSheet: () => setState(({ status }) => ({ showBottomSheet: false, status })),
  };
}

const ERROR_TEXTS: Readonly<Record<string, string>> = {
  address_already_updated: 'homeAndAccount:reKycFlow.addressAlreadyUpdated',
  address_update_limit_reached: 'homeAndAccount:reKycFlow.addressUpdateLimitReached',
};

function getErrorMessage(error: unknown, translate: TFunction) {
  const code = serverErrorCodeOf(error) ?? '';
  // Looks at own keys alone: a code such as 'toString' would otherwise find an inherited function
  // in place of a text key. Unknown and missing codes get the general message.
  const key = Object.hasOwn(ERROR_TEXTS, code) ? ERROR_TEXTS[code] : undefined;
  return translate(key ?? 'errors:generalErrorMessageAlt');
}
