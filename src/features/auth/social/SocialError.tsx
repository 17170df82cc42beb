import { FormMessage } from '@/design-system/prices/FormMessage';
import type { DeletedAccountDetails } from '../deletedAccount';
import { DeletedAccountFormError } from '../furniture/DeletedAccountFormError';

interface SocialErrorProps {
  /** Of the screen's own check before the sign-in. */
  prePressError?: string;
  error: string;
  deletedAccountDetails: DeletedAccountDetails;
  isPending: boolean;
  testID: string;
}

/** The line under the button of an outside service. */
export function SocialError({
  prePressError,
  error,
  deletedAccountDetails,
  isPending,
  testID,
}: SocialErrorProps) {
  if (isPending) return null;
  if (deletedAccountDetails.email) return <DeletedAccountFormError {...deletedAccountDetails} />;
  const message = prePressError || error;
  return message ? <FormMessage message={message} messageType="error" testID={testID} /> : null;
}
