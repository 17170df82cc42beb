import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

/** A card that was refused. */
export const CreditCardIcon = (props: IconProps) => (
  <LineIcon
    box={[14, 14]}
    defaultColor={useUnistyles().theme.colors.negative.text.primary}
    lineWidth={1.2}
    lines="M4.6 2.8h6.6a1.2 1.2 0 0 1 1.2 1.2v5.6M9.6 11.2H2.8A1.2 1.2 0 0 1 1.6 10V4a1.2 1.2 0 0 1 .9-1.15M1.7 5.9h4.4M9.2 5.9h3.1M1.5 1.5l11 11"
    {...props}
  />
);
