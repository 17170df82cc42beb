import { Skeleton } from '@/design-system/feedback/Skeleton';
import { WhiteSpace } from '@/design-system/layout/WhiteSpace';

const PLACEHOLDERS = 8;

/** Stands where the contracts will be. */
export const MarketListPlaceholder = ({ testID }: { testID: string }) => (
  <>
    <WhiteSpace size="md2" />
    <Skeleton.Card count={PLACEHOLDERS} style={LIST} testID={testID} />
  </>
);

/** There are more than fit, and below the list there may be something to press. */
const LIST = { alignItems: 'center', overflow: 'hidden' } as const;
