import type { ComponentProps } from 'react';
import type Svg from 'react-native-svg';

type DrawingProps = ComponentProps<typeof Svg>;

/** Whatever an icon does not use itself goes to the root of its drawing. */
export interface IconProps extends Omit<DrawingProps, 'color' | 'fill'> {
  /** A colour value, by default one of the active theme. */
  color?: string;
  /** The name by which some callers give the colour. */
  fill?: string;
}

/** Width and height of an icon in layout points, and of the coordinates it is drawn in. */
export type IconBox = readonly [width: number, height: number];

export const GRID: IconBox = [24, 24];

/** Logos of coins keep their colours. */
export type CoinIconProps = DrawingProps;
