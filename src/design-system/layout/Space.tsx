/*
 * Puts each child in a view of its own and spaces these views by a margin on the right or below,
 * not by a gap. The position in the list decides on the margin, whether or not the last child is
 * empty. So a child before an empty last place keeps its margin.
 */
import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type SizeKey, sizes } from '../theme/sizes';
import { commonStyles } from './commonStyles';

export interface SpaceProps {
  direction?: 'horizontal' | 'vertical';
  size?: SizeKey;
  wrapperStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  jcCenter?: boolean;
  aiCenter?: boolean;
  wrap?: boolean;
  /**
   * Also the start of the children's test IDs: `space` gives `space-0`, `space-1` and so on.
   */
  testID?: string;
  children?: ReactNode;
}

/** Lays out its children with equal spacing between them. */
export function Space({
  direction = 'horizontal',
  size = 'sm1',
  wrapperStyle,
  itemStyle,
  jcCenter,
  aiCenter,
  wrap,
  testID = 'space',
  children,
}: SpaceProps) {
  // React passes a single child without an array. A falsy one gives an empty list, for which
  // nothing is drawn.
  const items: ReactNode[] = Array.isArray(children) ? children : children ? [children] : [];
  if (items.length === 0) return null;

  const spacing = direction === 'horizontal' ? 'marginRight' : 'marginBottom';
  return (
    <View
      testID={testID}
      style={[
        direction === 'horizontal' && commonStyles.flexRow,
        direction === 'vertical' && commonStyles.flexColumn,
        aiCenter && commonStyles.aiCenter,
        jcCenter && commonStyles.jcCenter,
        wrap && commonStyles.wrap,
        wrapperStyle,
      ]}
    >
      {items.map((item, index) => {
        // Returns nothing but still uses up its index, so the keys of the children after it stay
        // the same.
        if (!item) return null;
        const key = `${testID}-${index}`;
        // Three children get the margins step, step and 0.
        const isLast = index === items.length - 1;
        return (
          <View
            key={key}
            testID={key}
            style={[{ [spacing]: isLast ? 0 : sizes[size] }, commonStyles.flexRowCenter, itemStyle]}
          >
            {isValidElement(item) ? item : null}
          </View>
        );
      })}
    </View>
  );
}
