/*
 * An empty view that is as high, or as wide, as one size step.
 */
import { View, type ViewProps } from 'react-native';
import { type SizeKey, sizes } from '../theme/sizes';

interface WhiteSpaceProps extends Pick<ViewProps, 'style' | 'testID'> {
  /**
   * Without it only `style` gives the view a size.
   */
  size?: SizeKey;
  direction?: 'vertical' | 'horizontal';
}

export function WhiteSpace({ size, direction = 'vertical', style, testID }: WhiteSpaceProps) {
  const length = direction === 'vertical' ? 'height' : 'width';
  return <View testID={testID} style={[size && { [length]: sizes[size] }, style]} />;
}
