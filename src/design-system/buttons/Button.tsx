/*
 * Draws a pressable button whose looks come from a table: the variant picks a row of style names,
 * and the render functions look those names up in the themed sheet for the box and for the title.
 * The content is one of three things, tried in this order: the spinner while loading, the icon
 * with the children when there is no title, or the icon with the title. Style lists run from
 * general to specific, so a later entry overrides an earlier one and the caller's own style comes
 * last.
 */
import { Children, isValidElement, type ReactElement, type ReactNode, type Ref } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { FontVariant } from '@/config/environment/designNames';
import { devInvariantError } from '@/config/layout/developmentHooks';
import { scaleSize } from '@/config/layout/scaleSize';
import { isEmpty } from '@/config/values/valueTests';
import { commonStyles } from '../layout/commonStyles';
import { gutters } from '../layout/gutters';
import { Space } from '../layout/Space';
import { testProps } from '../layout/testProps';
import { LegacyText, type LegacyTextColor, type LegacyTextProps } from '../text/LegacyText';
import { opacity, radius } from '../theme/sizes';
import { typeScale } from '../theme/typography';

/** Which styles of the sheet each variant takes, for the box and for its title. */
const LOOKS = {
  'primary-t1': {
    box: 'primaryT1',
    pressed: 'primaryButtonActive',
    disabled: 'primaryButtonDisabled',
    title: 'primaryT1Title',
    titleDisabled: 'primaryT1Disabled',
  },
  'success-t1': {
    box: 'successT1',
    pressed: 'btnActive',
    disabled: 'btnDisabled',
    title: 'primaryT1Title',
    titlePressed: 'btnActive',
    titleDisabled: 'btnDisabled',
  },
  'error-t1': {
    box: 'errorT1',
    pressed: 'btnActive',
    disabled: 'btnDisabled',
    titleColor: 'onBg',
    titlePressed: 'btnActive',
    titleDisabled: 'btnDisabled',
  },
  text: { titleColor: 'primaryBlue', titlePressed: 'btnActive', titleDisabled: 'btnDisabled' },
  default: { titlePressed: 'btnActive', titleDisabled: 'btnDisabled' },
  tab: {
    box: 'tab',
    pressed: 'btnActive',
    disabled: 'btnDisabled',
    title: 'tabBtnText',
    titlePressed: 'btnActive',
    titleDisabled: 'btnDisabled',
  },
  'tab-active': {
    box: 'tabActive',
    pressed: 'btnActive',
    disabled: 'btnDisabled',
    titleColor: 'onBg',
  },
  'primary-bordered': { box: 'primaryBordered', pressed: 'btnActive', titleColor: 'primaryBlue' },
} as const satisfies Record<string, Look>;
/**
 * Taken from the keys of the table, so a new row is a new variant at once. `satisfies` checks the
 * style names of each row without widening the keys to plain strings.
 */
export type ButtonVariant = keyof typeof LOOKS;

/**
 * A part that a row leaves out adds no style. The text variant, for example, has no box and no
 * pressed box, so a press dims its title alone.
 */
interface Look {
  box?: BoxStyle;
  pressed?: BoxStyle;
  disabled?: BoxStyle;
  titleColor?: LegacyTextColor;
  /** Holds over the colour. */
  title?: TitleStyle;
  titlePressed?: TitleStyle;
  titleDisabled?: TitleStyle;
}
/**
 * These names index buttonStyles, so each needs an entry of the same name in that sheet.
 */
type BoxStyle =
  | 'btnActive'
  | 'btnDisabled'
  | 'errorT1'
  | 'primaryBordered'
  | 'primaryButtonActive'
  | 'primaryButtonDisabled'
  | 'primaryT1'
  | 'successT1'
  | 'tab'
  | 'tabActive';
type TitleStyle =
  'btnActive' | 'btnDisabled' | 'primaryT1Disabled' | 'primaryT1Title' | 'tabBtnText';

export interface ButtonProps extends Omit<PressableProps, 'children' | 'disabled' | 'style'> {
  /** A text, or an element that is shown as it is. */
  title?: ReactNode;
  /**
   * Spread after the variant's font, colour and truncation, so it can replace them; its style is
   * laid over the variant's styles instead of replacing them. None of it is used when the title is
   * an element.
   */
  titleProps?: LegacyTextProps;
  /** Shown when there is no title. */
  children?: ReactNode;
  variant?: ButtonVariant;
  disabled?: boolean;
  /** Shows a spinner in place of the content. */
  loading?: boolean;
  /** As wide as the parent. */
  block?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Laid over the variant's pressed look, but under `style`, which wins where both set the same
   * property.
   */
  pressedStyle?: StyleProp<ViewStyle>;
  /**
   * Sets the border width to 0, whatever the variant has.
   */
  borderLess?: boolean;
  icon?: ReactElement;
  /** Puts the icon after the title. */
  invertIcon?: boolean;
  truncate?: boolean;
  /**
   * Without it the spinner takes the primary text colour of the theme.
   */
  loaderColor?: string;
  /**
   * The stem for the ids of the parts: "buy" gives "buy/button", "buy/button-title" and
   * "buy/button-loader".
   */
  testID: string;
  /**
   * Not taken out by name below, so it goes to the Pressable with the other props.
   */
  ref?: Ref<View>;
}

export function Button({
  title,
  titleProps,
  children,
  variant = 'primary-t1',
  disabled = false,
  loading = false,
  block,
  style,
  pressedStyle,
  borderLess,
  icon,
  invertIcon = false,
  truncate,
  loaderColor,
  hitSlop = variant === 'text' ? 2 : undefined,
  accessibilityLabel,
  testID,
  ...rest
}: ButtonProps) {
  devInvariantError(testID, 'Button', 'Button is missing a testID');
  const { theme } = useUnistyles();
  // Widened to Look because the rows differ: reading `box` from the union of the literal rows
  // would not compile, as the text row has none.
  const look: Look = LOOKS[variant];
  const textVariant = getDefaultTextVariant(
    variant === 'text',
    variant === 'tab',
    variant === 'primary-bordered',
  );
  // The `&&` hands on a testID that is absent as it is, where the template alone would make an id
  // such as "undefined/button".
  const partId = (part: string) => testProps(testID && `${testID}/${part}`);

  // Called with the press state of the Pressable, so the title changes its look together with the
  // box. The disabled style comes after the pressed one and wins when both apply.
  function renderTitle(pressed: boolean) {
    // An element goes back before any style is built, so the variant's colour, titleProps and the
    // title id do not reach it.
    if (isValidElement(title)) return title;
    return (
      <LegacyText
        variant={textVariant}
        color={look.titleColor}
        truncate={truncate}
        {...titleProps}
        style={[
          look.title && buttonStyles[look.title],
          pressed && look.titlePressed && buttonStyles[look.titlePressed],
          disabled && look.titleDisabled && buttonStyles[look.titleDisabled],
          titleProps?.style,
        ]}
        {...partId('button-title')}
      >
        {title}
      </LegacyText>
    );
  }

  // Loading is tested first, so the spinner hides the title, the icon and the children alike.
  function renderContent(pressed: boolean) {
    if (loading) {
      return (
        <ActivityIndicator
          size="small"
          color={loaderColor ?? theme.legacy.colors.textPrimary}
          // As high as the title, so that nothing moves when it comes and goes.
          style={{ minHeight: typeScale[textVariant ?? 'b2Regular'].lineHeight }}
          {...partId('button-loader')}
        />
      );
    }
    // Here the icon comes before the children whatever invertIcon says. Children.toArray drops an
    // icon or a child that is absent and gives keys to the elements that are left.
    if (isEmpty(title)) {
      return <Space size="sm1">{Children.toArray([icon, children])}</Space>;
    }
    // Built once and then placed before or after the icon. Only a variant with a box gets the side
    // padding when `block` is set, as the others have no edge to keep away from.
    const text = renderTitle(pressed);
    return (
      <Space
        size="xs2"
        aiCenter
        // Long titles keep away from the edges.
        wrapperStyle={[commonStyles.flexShrink1, block && look.box && gutters.sm1HPadding]}
        itemStyle={commonStyles.flexShrink1}
      >
        {Children.toArray(invertIcon ? [text, icon] : [icon, text])}
      </Space>
    );
  }

  // The press is blocked by `disabled` and by `loading`, but the disabled look follows `disabled`
  // alone, so a busy button keeps its full colours. Props set after the spread of `rest` cannot be
  // replaced by the caller, while the role before it can.
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={hitSlop}
      {...rest}
      // The spinner has taken the place of the title.
      accessibilityLabel={
        accessibilityLabel ?? (loading && typeof title === 'string' ? title : undefined)
      }
      aria-busy={loading}
      disabled={disabled || loading}
      style={({ pressed }) => [
        look.box && buttonStyles[look.box],
        pressed && look.pressed && buttonStyles[look.pressed],
        disabled && look.disabled && buttonStyles[look.disabled],
        block && buttonStyles.block,
        borderLess && buttonStyles.borderLess,
        pressed && pressedStyle,
        style,
      ]}
      {...partId('button')}
    >
      {({ pressed }) => renderContent(pressed)}
    </Pressable>
  );
}
Button.displayName = 'Button';

/**
 * The first flag that is true wins. With none, as for "success-t1" or "tab-active", the result is
 * undefined: no font is chosen for the title here, and the spinner falls back to the line height
 * of b2Regular.
 */
export function getDefaultTextVariant(isText: boolean, isTab: boolean, isPrimaryBordered: boolean) {
  if (isText) return FontVariant.h3SemiBold;
  if (isTab) return FontVariant.b2Regular;
  return isPrimaryBordered ? FontVariant.b4Regular : undefined;
}

const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } as const;
/**
 * Each style that spreads this gives the border the colour of its fill, so the border shows no
 * line of its own but still counts in the size.
 */
const filled = {
  ...row,
  alignSelf: 'center',
  borderRadius: radius.rd1,
  borderWidth: 1,
  height: scaleSize(47, 'height'),
} as const;
/**
 * The height has to follow the spread of `filled`, or the taller 47 would replace the 29.
 */
const tab = { ...filled, ...gutters.sm1HPadding, height: scaleSize(29, 'height') } as const;

/**
 * The pressed and disabled entries hold only colours or an opacity, so laying them over a box
 * never changes its size.
 */
const buttonStyles = StyleSheet.create((theme) => ({
  primaryT1: {
    ...filled,
    backgroundColor: theme.colors.brand.bg.primary,
    borderColor: theme.colors.brand.bg.primary,
  },
  successT1: {
    ...filled,
    backgroundColor: theme.legacy.colors.success,
    borderColor: theme.legacy.colors.success,
  },
  errorT1: {
    ...filled,
    backgroundColor: theme.legacy.colors.error,
    borderColor: theme.legacy.colors.error,
  },
  tab: {
    ...tab,
    backgroundColor: theme.colors.main.bg.primary,
    borderColor: theme.colors.main.bg.primary,
  },
  tabActive: {
    ...tab,
    backgroundColor: theme.legacy.colors.primary,
    borderColor: theme.legacy.colors.primary,
  },
  primaryBordered: {
    ...gutters.sm1HPadding,
    alignItems: 'center',
    alignSelf: 'flex-start',
    backgroundColor: theme.legacy.colors.transparent,
    borderColor: theme.legacy.colors.primary,
    borderRadius: radius.rd1,
    borderWidth: 1,
  },
  primaryButtonActive: {
    backgroundColor: theme.colors.brand.bg.primary,
    borderColor: theme.colors.brand.bg.primary,
  },
  primaryButtonDisabled: {
    backgroundColor: theme.legacy.colors.primaryDisabled,
    borderColor: theme.legacy.colors.primaryDisabled,
  },
  btnActive: { opacity: opacity.level5 },
  btnDisabled: { opacity: opacity.level3 },
  block: { width: '100%' },
  borderLess: { borderWidth: 0 },
  primaryT1Title: { ...typeScale.h4SemiBold, color: theme.colors.main.text.onBg },
  primaryT1Disabled: { color: theme.colors.brand.text.onMuted },
  tabBtnText: { color: theme.colors.main.text.primary },
}));
