/*
 * Draws platform text from a few plain props, which it turns into one list of styles. Colour names
 * are resolved against the active theme through `colorsOf`, and the type style comes from
 * `typeScale` by variant. Later entries in the list win, so the caller's `style` holds over what
 * the other props set.
 */
import type { Ref } from 'react';
import { Text as PlatformText, type TextProps, type TextStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { FontVariant } from '@/config/environment/designNames';
import type { AppTheme } from '../theme/themes';
import { typeScale } from '../theme/typography';

/**
 * Several names may share a colour, as `primaryBlue` and `primaryTheme` do. The keys also form
 * `LegacyTextColor`, so removing one breaks its callers at compile time.
 */
const colorsOf = ({ colors, legacy }: AppTheme) => ({
  error: colors.negative.text.primary,
  indicator: legacy.colors.indicator,
  onBg: colors.main.text.onBg,
  placeholder: colors.main.text.tertiary,
  primaryBlue: legacy.colors.primary,
  primaryTheme: legacy.colors.primary,
  subText: legacy.colors.subText,
  success: colors.positive.text.primary,
  tabInactive: colors.main.text.secondary,
  textPrimary: colors.main.text.primary,
  textSecondary: colors.main.text.secondary,
  warning: colors.warning.text.onMuted,
});
export type LegacyTextColor = keyof ReturnType<typeof colorsOf>;

const themedTextStyles = StyleSheet.create((theme) => ({
  // A function, since the colour name is known only at render; the sheet supplies the theme.
  textColor: (color: LegacyTextColor) => ({ color: colorsOf(theme)[color] }),
}));

export interface LegacyTextProps extends TextProps {
  /** Holds over the children. */
  text?: TextProps['children'];
  variant?: FontVariant;
  color?: LegacyTextColor;
  align?: TextStyle['textAlign'];
  /** Holds over `underline`. */
  strikeThrough?: boolean;
  underline?: boolean;
  transform?: 'capitalize' | 'lowercase' | 'uppercase';
  maxWidth?: number;
  /** One line with an ellipsis at its end. */
  truncate?: boolean;
  ref?: Ref<PlatformText>;
  /** Holds over `ref`. */
  forwardedRef?: Ref<PlatformText>;
}

const ONE_LINE = { numberOfLines: 1, ellipsizeMode: 'tail' } as const;

/** Text with styles and colours of its own, most of it on the trade screen. New screens take `Text`. */
export function LegacyText({
  text,
  children,
  variant = 'b2Regular',
  color = 'textSecondary',
  align,
  strikeThrough,
  underline,
  transform,
  maxWidth,
  truncate,
  ref,
  forwardedRef,
  style,
  ...rest
}: LegacyTextProps) {
  // `rest` follows `ONE_LINE`, so with `truncate` a caller's `numberOfLines` still holds. `align`
  // of `auto` becomes `left`, a `maxWidth` of 0 sets no limit, and an empty string in `text` still
  // hides the children, as only null and undefined fall through.
  return (
    <PlatformText
      ref={forwardedRef ?? ref}
      allowFontScaling={false}
      {...(truncate && ONE_LINE)}
      {...rest}
      style={[
        themedTextStyles.textColor(color),
        transform && { textTransform: transform },
        align && { textAlign: align === 'auto' ? 'left' : align },
        strikeThrough ? LINE_THROUGH : underline && UNDERLINE,
        typeScale[variant],
        maxWidth ? { maxWidth } : undefined,
        style,
      ]}
    >
      {text ?? children}
    </PlatformText>
  );
}
LegacyText.displayName = 'Text';

const LINE_THROUGH = { textDecorationLine: 'line-through', textDecorationStyle: 'solid' } as const;
const UNDERLINE = { textDecorationLine: 'underline', textDecorationStyle: 'solid' } as const;
