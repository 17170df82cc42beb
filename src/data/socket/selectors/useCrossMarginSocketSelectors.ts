import { useShallow } from 'zustand/react/shallow';
import { usePrivateChannelsStore } from '../account/positionsAndOrdersStore';

/** A message that repeats the record draws nothing again. */
export const useCrossMarginSocketSelectors = () => ({
  crossMargin: usePrivateChannelsStore(useShallow((state) => state.crossMargin)),
});
