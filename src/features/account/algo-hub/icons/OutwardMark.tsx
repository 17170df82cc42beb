/*
 * Draws a small outward arrow whose colour follows the current theme.
 */
import { useUnistyles } from 'react-native-unistyles';
import { ArrowOutwardIcon } from '@/design-system/icons/ArrowOutwardIcon';

export const OutwardMark = () => (
  <ArrowOutwardIcon color={useUnistyles().theme.colors.main.text.tertiary} size="sm" />
);
