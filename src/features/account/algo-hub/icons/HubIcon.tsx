import Svg, { Path } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';

interface HubIconProps extends IconProps {
  lines: string;
  solid?: string;
  /** What the picture is about, in the colour of the brand. */
  accent?: string;
}

/** An icon of lines in two colours. */
export function HubIcon({ lines, solid, accent, color, fill, ...rest }: HubIconProps) {
  const { brand, main } = useUnistyles().theme.colors;
  const ink = color ?? fill ?? main.text.tertiary;
  const pen = { strokeWidth: 1.25, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  return (
    <Svg width={20} height={21} viewBox="0 0 20 21" fill="none" {...rest}>
      <Path d={lines} stroke={ink} {...pen} />
      {solid && <Path d={solid} fill={ink} />}
      {accent && <Path d={accent} stroke={brand.text.primary} {...pen} />}
    </Svg>
  );
}
