/*
 * Draws the label of a tab, bolder and in the primary text colour when focused, with an optional
 * tag for new tabs near its upper right. It keeps no state; both kinds of tab tell it whether they
 * are focused.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { commonStyles } from '../layout/commonStyles';
import { testProps } from '../layout/testProps';
import { LgB, LgSB, type TextProps } from '../text/Text';
import { NewTagIcon } from './NewTagIcon';

interface TabBarLabelProps {
  isFocused?: boolean;
  labelText?: string;
  style?: StyleProp<TextStyle>;
  titleProps?: TextProps;
  showNewTag?: boolean;
  tagStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function TabBarLabel({
  isFocused = false,
  labelText,
  style,
  titleProps,
  showNewTag,
  tagStyle,
  testID,
}: TabBarLabelProps) {
  const Label = isFocused ? LgB : LgSB;
  // `style` comes after `titleProps` and replaces the style in there, even when it is undefined,
  // so a caller with such a style has to pass it in `style` too, as `TabBarItem` does.
  return (
    <View accessible={false} style={commonStyles.relative}>
      {showNewTag && (
        <View style={[TAG_PLACE, tagStyle]}>
          <NewTagIcon testID="new-tag-icon" />
        </View>
      )}
      <Label
        accessibilityLabel={labelText}
        color={isFocused ? 'main.text.primary' : 'main.text.secondary'}
        {...titleProps}
        style={style}
        {...testProps(testID)}
      >
        {labelText}
      </Label>
    </View>
  );
}
TabBarLabel.displayName = 'TabBarLabel';

const TAG_PLACE = { position: 'absolute', right: 6, top: -10 } as const;
