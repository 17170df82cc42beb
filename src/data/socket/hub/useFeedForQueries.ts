import { useEffect } from 'react';
import { lineChanged } from '@/data/api/cache/onlineFlag';
import { READY_STATE, useSocketConnectionStore } from '../connection/connectionStore';

/** Tells the query cache whether a live feed is open. */
export function useFeedForQueries() {
  const isFeedOpen = useSocketConnectionStore(({ connectionStatuses }) =>
    Object.values(connectionStatuses).includes(READY_STATE.OPEN),
  );
  useEffect(() => {
    lineChanged({ isFeedOpen });
    return () => lineChanged({ isFeedOpen: false });
  }, [isFeedOpen]);
}
