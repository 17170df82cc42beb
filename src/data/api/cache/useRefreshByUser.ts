import { useState } from 'react';
import { tellFailuresAgain } from './requestFailures';

/** Tells a refresh that the user pulled for from those that run by themselves. */
export function useRefreshByUser(refetch: () => Promise<unknown>) {
  const [isRefetchingByUser, setIsRefetchingByUser] = useState(false);

  async function refetchByUser() {
    tellFailuresAgain();
    setIsRefetchingByUser(true);
    try {
      await refetch();
    } finally {
      setIsRefetchingByUser(false);
    }
  }

  return { isRefetchingByUser, refetchByUser };
}
