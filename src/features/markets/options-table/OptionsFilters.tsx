/*
 * Stacks the filters above the options table and joins them to the options store. Expiry and
 * option type are read here once and handed down, while the children write their changes to the
 * store themselves. Only the open state of the settings sheet is kept here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { gutters } from '@/design-system/layout/gutters';
import { OptionsExpiryAndAssetFilters } from './OptionsExpiryAndAssetFilters';
import { OptionsInformation } from './OptionsInformation';
import { OptionTypeSelection } from './OptionTypeSelection';
import { useOptionsTabStore } from './optionsTabStore';
import { TableSettings } from './TableSettings';

export function OptionsFilters() {
  // Separate selectors, so that only a change of these two values redraws the filters from here.
  const expiry = useOptionsTabStore((state) => state.expiry);
  const optionType = useOptionsTabStore((state) => state.optionType);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // The sheet is mounted only while open, so it starts afresh each time.
  return (
    <View style={[gutters.sm2HPadding, gutters.xs2Gap]}>
      <OptionsExpiryAndAssetFilters selectedExpirationFilter={expiry} />
      <OptionTypeSelection
        optionType={optionType}
        toggleBottomSheet={() => setIsSheetOpen(!isSheetOpen)}
      />
      <OptionsInformation optionType={optionType} selectedExpirationFilter={expiry} />
      {isSheetOpen && <TableSettings bottomSheet handleClose={() => setIsSheetOpen(false)} />}
    </View>
  );
}
