import { Skeleton } from '@/design-system/feedback/Skeleton';
import { WhiteSpace } from '@/design-system/layout/WhiteSpace';

const PLACEHOLDERS = 8;

/** Stands where the contracts will be. */
export const MarketListPlaceholder = ({ testID }: { testID: string }) => (
  <>
    <WhiteSpace size="md2" />
    <Skeleton.Card count={PLACEHOLDERS} style={CENTERED} testID={testID} />
  </>
);

const CENTERED = { alignItems: 'center' } as const;
