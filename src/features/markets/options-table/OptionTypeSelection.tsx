/*
 * Lets the user narrow the options to calls or puts and open the table settings. The chosen type
 * comes in as a prop but is written straight to the options store, from which the parent reads it
 * again. Opening the sheet is left to the parent.
 */
import { useUnistyles } from 'react-native-unistyles';
import { tFunc } from '@/config/texts/i18n';
import { IconButton } from '@/design-system/buttons/IconButton';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';
import { Flex } from '@/design-system/layout/Flex';
import { ButtonGroup } from '@/design-system/selection/ButtonGroup';
import { type OptionType, useOptionsTabStore } from './optionsTabStore';

/**
 * "satisfies" checks each id against OptionType while "as const" keeps the literal ids, so an
 * unknown type fails to compile.
 */
const optionTypeTabs = [
  { id: 'all', title: 'All', testID: 'All-tab' },
  { id: 'call', title: 'Call', testID: 'Call-tab' },
  { id: 'put', title: 'Put', testID: 'Put-tab' },
] as const satisfies readonly { id: OptionType; title: string; testID: string }[];

interface OptionTypeSelectionProps {
  optionType: OptionType;
  toggleBottomSheet: () => void;
}

/**
 * The index of the selected tab follows from the order of optionTypeTabs, so reordering them needs
 * no change here.
 */
export const OptionTypeSelection = ({
  optionType,
  toggleBottomSheet,
}: OptionTypeSelectionProps) => (
  <Flex alignItems="center" justifyContent="space-between">
    <ButtonGroup
      items={optionTypeTabs}
      defaultIndex={optionTypeTabs.findIndex(({ id }) => id === optionType)}
      fullWidth={false}
      onChange={({ id }) => useOptionsTabStore.getState().setOptionType(id)}
    />
    <IconButton
      accessibilityLabel={tFunc('options:tableSettings')}
      icon={<ConfigIcon />}
      hitSlop={10}
      onPress={toggleBottomSheet}
      testID="table-settings"
    />
  </Flex>
);

/**
 * A component of its own because the colour comes from a hook, which then redraws only the icon
 * with the theme.
 */
function ConfigIcon() {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      box={[20, 20]}
      color={theme.legacy.colors.textSecondary}
      lines="M2 3.500h9M15 3.500h3M11 2v3M2 8h3M9 8h9M9 6.500v3M2 12.500h11M17 12.500h1M13 11v3M2 17h4M10 17h8M10 15.500v3"
    />
  );
}
