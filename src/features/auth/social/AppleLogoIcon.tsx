import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { SolidIcon } from '@/design-system/icons/drawing/SolidIcon';

export function AppleLogoIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <SolidIcon
      box={[21, 20]}
      defaultColor={theme.colors.isDark ? '#000000' : '#FFFFFF'}
      shape="M14.36 10.6c-.02-1.86 1.52-2.75 1.59-2.8a3.42 3.42 0 0 0-2.69-1.45c-1.14-.12-2.23.67-2.81.67-.58 0-1.47-.66-2.42-.64a3.58 3.58 0 0 0-3.01 1.84c-1.29 2.23-.33 5.52.92 7.33.61.89 1.34 1.88 2.3 1.85.92-.04 1.27-.6 2.38-.6 1.11 0 1.43.6 2.4.58.99-.02 1.62-.9 2.23-1.79.7-1.03.99-2.02 1-2.07-.02-.01-1.87-.72-1.89-2.92ZM12.53 5.14c.51-.62.85-1.47.76-2.33-.73.03-1.62.49-2.14 1.1-.47.54-.88 1.42-.77 2.25.82.06 1.64-.41 2.15-1.02Z"
      {...props}
    />
  );
}
