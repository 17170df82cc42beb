/*
 * Draws a rounded tile and, on top of it, the paths that the icons hand in, in the coordinates of
 * their box. Later shapes cover earlier ones, so the band lies over the picture and the letters
 * over the band. Colours come from the theme unless the caller gives one.
 */
import Svg, { Path, Rect } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import type { IconBox, IconProps } from '@/design-system/icons/drawing/iconProps';

interface TileIconProps extends IconProps {
  lines: string;
  solid?: string;
  dashedLines?: string;
  /** Written on a band across the foot of the tile. */
  letters?: string;
  box?: IconBox;
}

/** A picture of lines on a square tile, for the quick links of the home screen. */
export function TileIcon(props: TileIconProps) {
  const { lines, solid, dashedLines, letters, box = [32, 33], color, fill, ...rest } = props;
  const { brand, main } = useUnistyles().theme.colors;
  // A given color goes before fill, and both before the theme. Both are taken out of the rest, so
  // they can't replace the fill of "none" on the Svg.
  const ink = color ?? fill ?? brand.text.primary;
  const pen = { stroke: ink, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  // The tile is 32 square and centred, so the default box of 32 by 33 puts it at y 0.5. A width or
  // height in the rest scales the whole picture, as the viewBox stays. The letters' own stroke
  // follows the pen and replaces its ink with the tile's colour.
  return (
    <Svg width={box[0]} height={box[1]} viewBox={`0 0 ${box.join(' ')}`} fill="none" {...rest}>
      <Rect
        width={32}
        height={32}
        x={(box[0] - 32) / 2}
        y={(box[1] - 32) / 2}
        rx={8}
        fill={main.bg.primary}
      />
      <Path d={lines} {...pen} strokeWidth={1.3} />
      {dashedLines && <Path d={dashedLines} {...pen} strokeWidth={1.1} strokeDasharray="1.6 2.2" />}
      {solid && <Path d={solid} fill={ink} />}
      {letters && (
        <>
          <Path d={BAND} x={(box[0] - 32) / 2} fill={ink} />
          <Path d={letters} {...pen} stroke={main.bg.primary} strokeWidth={1.1} />
        </>
      )}
    </Svg>
  );
}

/**
 * Its lower corners have the tile's radius of 8. It is shifted along x only, so a box with letters
 * has to be 32 high for the band to meet the tile's foot.
 */
const BAND = 'M0 24Q16 19.5 32 24A8 8 0 0 1 24 32H8A8 8 0 0 1 0 24Z';

export const NEW =
  'M8.5 29.2v-4.7l3 4.7v-4.7M16.5 24.5h-2.6v4.7h2.6M13.9 26.8h2.2M18.4 24.5l1.2 4.7 1.3-4 1.3 4 1.2-4.7';
export const ALGO =
  'M7.6 29.2l1.6-4.7 1.6 4.7M8.2 27.7h2M12.5 24.5v4.7h2.3M19 25.3c-.4-.5-.9-.8-1.4-.8-1.1 0-1.8 1-1.8 2.35s.7 2.35 1.8 2.35c.9 0 1.5-.6 1.5-1.9h-1.3M20.7 26.85a1.8 2.35 0 1 0 3.6 0a1.8 2.35 0 1 0 -3.6 0Z';
