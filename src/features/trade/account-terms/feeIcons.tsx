/*
 * Builds the three icons of the fee terms from path strings, in the theme's warning colour.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

const SIZE = 16;

/**
 * The name is attached by hand because the component inside is an anonymous arrow function. The
 * colour is read while rendering, so it follows the theme, and props spread last can replace it.
 */
const iconOf = (name: string, lines: string) =>
  Object.assign(
    (props: IconProps) => {
      const { warning } = useUnistyles().theme.legacy.colors;
      return <LineIcon color={warning} height={SIZE} lines={lines} width={SIZE} {...props} />;
    },
    { displayName: name },
  );

export const WalletIcon = iconOf(
  'WalletIcon',
  'M18.5 7.5V5.5a1.5 1.5 0 0 0-1.5-1.5H5a2 2 0 0 0 0 4h14a1.5 1.5 0 0 1 1.5 1.5v9a1.5 1.5 0 0 1-1.5 1.5H5a2 2 0 0 1-2-2V6M16.5 14h.01',
);

/** A crown in a circle. */
export const LevelIcon = iconOf(
  'LevelIcon',
  'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0ZM8 15.5L7 9.5l3 2l2-3.5l2 3.5l3-2l-1 6Z',
);

/** A tilted stack of notes. */
export const FeesIcon = iconOf(
  'FeesIcon',
  'M3 10.5L16.5 5l3 7.5L6 18ZM9.7 11.5a1.6 1.6 0 1 0 3.2 0a1.6 1.6 0 1 0-3.2 0ZM8.5 20.5L21.5 15',
);
