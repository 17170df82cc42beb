/*
 * Lays out a row of three parts: an optional icon, a pressable text block that takes the remaining
 * width, and an optional close button. Colours come from the shared banner styles, and a
 * background or border colour from the props is laid over them. The banner holds no state and does
 * not hide itself: both presses are only passed on, so the parent has to stop rendering it after a
 * close.
 */
import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { tFunc } from '@/config/texts/i18n';
import { IconButton } from '../buttons/IconButton';
import { Flex } from '../layout/Flex';
import { usePictureChange } from '../screen/doubleTaps';
import { SmR, SmSB } from '../text/Text';
import type { ThemeColorPath } from '../theme/colorTree';
import { commonBannerStyles } from './commonBannerStyles';

interface CommonBannerProps {
  /**
   * The view around it is rendered even without an icon, so its right margin stays.
   */
  leftIcon?: ReactElement;
  /** An element is shown as it is. */
  title?: ReactNode;
  subTitle?: string;
  /**
   * Applies to the subtitle and to a title that is plain text. A title given as an element keeps
   * its own colour.
   */
  textColor?: ThemeColorPath;
  /**
   * Covers the text block only, not the icon or the close button. Without it the block has no
   * button role, and a press does nothing.
   */
  onBannerPress?: () => void;
  /** The close button's; without it there is none. */
  rightIcon?: ReactElement;
  handleClose?: () => void;
  /**
   * A plain colour value, unlike `textColor`, which is a path in the theme. An empty string counts
   * as not given.
   */
  backgroundColor?: string;
  borderColor?: string;
}

/** A notice in the colours of a warning, unless it is given others. */
export function CommonBanner({
  leftIcon,
  title,
  subTitle,
  textColor,
  onBannerPress,
  rightIcon,
  handleClose,
  backgroundColor,
  borderColor,
}: CommonBannerProps) {
  // All that lies below it moves.
  usePictureChange();
  return (
    <Flex
      alignItems="flex-start"
      block
      justifyContent="space-between"
      style={[
        commonBannerStyles.cardContainer,
        backgroundColor ? { backgroundColor } : undefined,
        borderColor ? { borderColor } : undefined,
      ]}
    >
      <View style={commonBannerStyles.contentIcon}>{leftIcon}</View>
      <Pressable
        accessibilityRole={onBannerPress && 'button'}
        onPress={() => onBannerPress?.()}
        style={commonBannerStyles.bannerPressable}
        testID="common-banner-press"
      >
        <Flex flexGap="xs1" vertical>
          {isValidElement(title) ? title : title && <SmSB color={textColor}>{title}</SmSB>}
          {subTitle ? <SmR color={textColor}>{subTitle}</SmR> : null}
        </Flex>
      </Pressable>
      {rightIcon && (
        <IconButton
          accessibilityLabel={tFunc('common:close')}
          hitSlop={10}
          icon={rightIcon}
          onPress={() => handleClose?.()}
          testID="close-trading-privileges-banner"
        />
      )}
    </Flex>
  );
}
