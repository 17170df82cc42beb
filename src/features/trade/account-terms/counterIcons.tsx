/*
 * Draws the minus and plus icons in the theme's secondary text colour.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

const SIZE = 20;

function CounterIcon(props: IconProps & { lines: string }) {
  const { textSecondary } = useUnistyles().theme.legacy.colors;
  // Props are spread last, so a caller can override the colour and size.
  return <LineIcon color={textSecondary} height={SIZE} width={SIZE} {...props} />;
}

/**
 * The plus is this stroke with an upright one added.
 */
export const MinusIcon = (props: IconProps) => <CounterIcon lines="M5 12h14" {...props} />;
export const PlusIcon = (props: IconProps) => <CounterIcon lines="M5 12h14M12 5v14" {...props} />;
