/*
 * Draws a value on a coloured plate, between an optional sign and an optional percent mark. The
 * caller chooses colour and sign separately and neither is derived from the value, so a fall needs
 * both `badgeColor="negative"` and `isNegative`.
 */
import { memo, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { Flex, type FlexProps } from '../layout/Flex';
import { SmB, type TextProps } from '../text/Text';
import { radius } from '../theme/sizes';
import { NO_PRICE } from './priceText';

interface ColoredBadgeProps {
  value?: ReactNode;
  badgeColor?: 'positive' | 'negative';
  /** Puts a sign before the value: "-" when `isNegative`, else "+". */
  showSign?: boolean;
  isNegative?: boolean;
  showPercentage?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Can replace the text colour but not the `testID`, which is set after it.
   */
  valueProps?: TextProps;
  containerProps?: FlexProps;
}

/** A change on a green or red plate. */
export const ColoredBadge = memo(function ColoredBadge({
  value,
  badgeColor = 'positive',
  showSign = false,
  isNegative = false,
  showPercentage = false,
  style,
  valueProps,
  containerProps,
}: ColoredBadgeProps) {
  // Picks the variant that `styles.badge` resolves to, so it has to run before that style is read
  // below.
  styles.useVariants({ color: badgeColor === 'positive' ? 'positive' : 'negative' });
  // Compared case by case because 0 is a value and must become "0%". A missing value, an empty
  // text and the "-" of `NO_PRICE` get no percent mark.
  const hasValue = value !== undefined && value !== null && value !== '' && value !== NO_PRICE;
  return (
    <Flex
      alignItems="center"
      alignSelf="center"
      justifyContent="center"
      {...containerProps}
      style={[styles.badge, style]}
    >
      <SmB color="main.text.onBg" {...valueProps} testID="colored-badge-value">
        {showSign && (isNegative ? '-' : '+')}
        {value}
        {showPercentage && hasValue && '%'}
      </SmB>
    </Flex>
  );
});

const styles = StyleSheet.create((theme) => ({
  badge: {
    borderRadius: radius.rd1,
    height: scaleSize(26, 'height'),
    // Long numbers make it wider.
    minWidth: scaleSize(60),
    paddingHorizontal: 4,
    variants: {
      color: {
        positive: { backgroundColor: theme.colors.positive.bg.primary },
        negative: { backgroundColor: theme.colors.negative.bg.primary },
      },
    },
  },
}));
