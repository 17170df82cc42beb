import { Box } from '@/design-system/layout/Box';

/** Stands in place of the screen until the contracts are known. It draws nothing. */
export const TradeSkeleton = () => (
  <Box marginTop="xs2" testID="trade-skeleton-wrapper">
    <Box
      flexDirection="row"
      justifyContent="space-between"
      marginTop="lg1"
      testID="trade-skeleton-box"
    />
  </Box>
);
