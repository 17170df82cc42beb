/*
 * A view with the shared fill and centring styles, over which the caller's style holds.
 */
import { View, type ViewProps } from 'react-native';
import { commonStyles } from './commonStyles';

export const Center = ({ style, children }: Pick<ViewProps, 'style' | 'children'>) => (
  <View style={[commonStyles.flex1, commonStyles.center, style]}>{children}</View>
);
