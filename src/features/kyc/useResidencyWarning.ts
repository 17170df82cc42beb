import { useDidUpdateEffect } from '@/calculations/hooks/useDidUpdateEffect';
import { useUserNRIStatusLogs } from '@/data/api/account/residencyLogs';
import { getNriViewToShow, shouldEnableUserNRIStatusLogs } from './residencyStatus';

/** The warning that the residency status of the profile calls for, with the log that dates it. */
export function useResidencyWarning(status: string | undefined) {
  const needsLogs = shouldEnableUserNRIStatusLogs(status);
  const { data: newestLog, isLoading, refetch } = useUserNRIStatusLogs({ enabled: needsLogs });

  // The logs at hand tell of the former status, and would raise no warning of the new one.
  useDidUpdateEffect(() => {
    if (needsLogs) void refetch();
  }, [status]);

  return {
    isLoading: needsLogs && isLoading,
    newestLog,
    nriView: getNriViewToShow(status, newestLog),
  };
}
