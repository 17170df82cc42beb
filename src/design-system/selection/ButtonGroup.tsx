import { isValidElement, type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useDidUpdateEffect } from '@/calculations/hooks/useDidUpdateEffect';
import { Box } from '../layout/Box';
import { commonStyles } from '../layout/commonStyles';
import { gutters } from '../layout/gutters';
import { testProps } from '../layout/testProps';
import { SmR, SmSB, type TextProps } from '../text/Text';
import { borderWidth, radius } from '../theme/sizes';

export interface ButtonGroupItem {
  id: number | string;
  title: ReactNode;
  testID?: string;
  itemWidth?: number;
}

export interface ButtonGroupProps<Item extends ButtonGroupItem> {
  items?: readonly Item[];
  onChange: (item: Item) => void;
  /** The first button when absent. Null and -1 choose none. */
  defaultIndex?: number | null;
  variant?: 'bordered' | 'borderless';
  disabled?: boolean;
  /** Shows the chosen label like the others. */
  mute?: boolean;
  hideInactiveBtnBorder?: boolean;
  fullWidth?: boolean;
  buttonWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
  buttonWrapperStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  activeButtonStyle?: StyleProp<ViewStyle>;
  labelProps?: TextProps;
  /** For the chosen label, over those of all labels. */
  activeLabelProps?: TextProps;
  testID?: string;
  activeTextTestID?: string;
  inactiveTextTestID?: string;
}

/** A row of buttons of which one is chosen. */
export function ButtonGroup<Item extends ButtonGroupItem>({
  items,
  onChange,
  defaultIndex,
  variant,
  disabled,
  mute,
  hideInactiveBtnBorder,
  fullWidth = true,
  buttonWidth,
  containerStyle,
  buttonWrapperStyle,
  buttonStyle,
  activeButtonStyle,
  labelProps,
  activeLabelProps,
  testID = 'button-group',
  activeTextTestID,
  inactiveTextTestID,
}: ButtonGroupProps<Item>) {
  const [chosenIndex, setChosenIndex] = useState(defaultIndex === undefined ? 0 : defaultIndex);
  useDidUpdateEffect(() => {
    if (typeof defaultIndex === 'number') setChosenIndex(defaultIndex);
  }, [defaultIndex]);

  function renderLabel(title: ReactNode, isChosen: boolean) {
    if (isValidElement(title)) return title;
    return isChosen ? (
      <SmSB
        color={disabled || mute ? 'main.text.secondary' : 'main.text.primary'}
        testID={activeTextTestID}
        {...labelProps}
        {...activeLabelProps}
      >
        {title}
      </SmSB>
    ) : (
      <SmR color="main.text.secondary" testID={inactiveTextTestID} {...labelProps}>
        {title}
      </SmR>
    );
  }

  return (
    <Box
      backgroundColor="componentBackground"
      style={[
        themedBtnGroupStyle[CONTAINERS[variant ?? 'plain'] ?? 'container'],
        fullWidth && commonStyles.fullWidth,
        containerStyle,
      ]}
      testID={testID}
    >
      <View
        accessibilityRole="radiogroup"
        style={[themedBtnGroupStyle.buttonWrapper, buttonWrapperStyle]}
      >
        {items?.map((item, index) => {
          const isChosen = index === chosenIndex;
          return (
            <Pressable
              key={item.id}
              accessibilityRole="radio"
              aria-checked={isChosen}
              disabled={disabled}
              onPress={() => {
                setChosenIndex(index);
                onChange(item);
              }}
              style={[
                themedBtnGroupStyle.button,
                buttonStyle,
                isChosen && [themedBtnGroupStyle.activeIndicator, activeButtonStyle],
                !isChosen && hideInactiveBtnBorder && themedBtnGroupStyle.buttonBorderless,
                buttonWidth !== undefined && { width: buttonWidth },
                item.itemWidth !== undefined && { width: item.itemWidth },
              ]}
              {...testProps(item.testID && `${item.testID}/button-group`)}
            >
              {renderLabel(item.title, isChosen)}
            </Pressable>
          );
        })}
      </View>
    </Box>
  );
}
ButtonGroup.displayName = 'ButtonGroup';

const CONTAINERS = {
  plain: 'container',
  bordered: 'containerBordered',
  borderless: 'containerBorderless',
} as const;

const themedBtnGroupStyle = StyleSheet.create((theme) => ({
  container: {
    ...gutters.xs1HPadding,
    ...gutters.xs1VPadding,
    alignSelf: 'center',
    borderRadius: radius.rd1,
    borderWidth: borderWidth.b0,
  },
  containerBordered: {
    alignSelf: 'center',
    backgroundColor: theme.legacy.colors.transparent,
    borderColor: theme.colors.main.bg.secondary,
    borderRadius: radius.rd1,
    borderWidth: borderWidth.b1,
  },
  containerBorderless: {
    alignSelf: 'center',
    backgroundColor: theme.legacy.colors.transparent,
    borderColor: theme.legacy.colors.transparent,
  },
  buttonWrapper: { ...gutters.sm1Gap, flexDirection: 'row', position: 'relative' },
  button: {
    ...gutters.sm2HPadding,
    ...gutters.xs2VPadding,
    alignItems: 'center',
    borderColor: theme.colors.main.bg.secondary,
    borderRadius: radius.rd1,
    borderWidth: 1,
    justifyContent: 'center',
  },
  activeIndicator: {
    backgroundColor: theme.colors.main.bg.secondary,
    borderRadius: radius.rd0,
  },
  buttonBorderless: { borderColor: theme.legacy.colors.transparent },
}));
