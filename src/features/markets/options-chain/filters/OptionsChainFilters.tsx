/*
 * Arranges the filter controls in two rows and hands them no props. The controls shown here read
 * and write the markets store themselves, so a new underlying reaches the expiry picker through
 * the store and not through this component. Being memoized without props, it is not redrawn by its
 * parent, only by a change in the token hook.
 */
import { memo } from 'react';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { Flex } from '@/design-system/layout/Flex';
import { gutters } from '@/design-system/layout/gutters';
import { OptionsChainExpiryPicker } from './OptionsChainExpiryPicker';
import { OptionsTableTypeSelect } from './OptionsTableTypeSelect';
import { ShowMore } from './ShowMore';
import { StrategyBuilderButton } from './StrategyBuilderButton';
import { UnderlyingSymbolSelect } from './UnderlyingSymbolSelect';

/** What stands over the chain: underlying, expiry and form of the table. */
export const OptionsChainFilters = memo(function OptionsChainFilters() {
  // Only a signed-in user gets the strategy builder; the menu beside it stays in both cases.
  const { isAuthenticated } = useAuthToken();
  return (
    <Flex vertical style={gutters.md1HPadding}>
      <Flex
        alignItems="center"
        justifyContent="space-between"
        style={[gutters.md1TPadding, gutters.sm2BPadding]}
      >
        <UnderlyingSymbolSelect />
        <Flex alignItems="center" flexGap="sm2">
          {isAuthenticated && <StrategyBuilderButton />}
          <ShowMore />
        </Flex>
      </Flex>
      <Flex alignItems="center" justifyContent="space-between" style={gutters.sm2VPadding}>
        <OptionsChainExpiryPicker />
        <OptionsTableTypeSelect />
      </Flex>
    </Flex>
  );
});
