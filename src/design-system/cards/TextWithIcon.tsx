/*
 * Sets a text between two optional icons, with even spacing. What stands in the middle is
 * `textComponent` if given, else `text`.
 */
import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { commonStyles } from '../layout/commonStyles';
import { Space, type SpaceProps } from '../layout/Space';
import { LegacyText, type LegacyTextProps } from '../text/LegacyText';

interface TextWithIconProps {
  iconLeft?: ReactElement;
  iconRight?: ReactElement;
  /** An element is shown as it is. */
  text?: ReactNode;
  /**
   * Spread after the defaults, so it can replace colour, variant and test id. Ignored when `text`
   * is an element or `textComponent` is given.
   */
  textProps?: LegacyTextProps;
  /** In place of the text. */
  textComponent?: ReactElement;
  spacingProps?: SpaceProps;
}

export function TextWithIcon({
  iconLeft,
  iconRight,
  text,
  textProps,
  textComponent,
  spacingProps,
}: TextWithIconProps) {
  const ownText = isValidElement(text) ? (
    text
  ) : (
    <LegacyText color="textPrimary" testID="text-with-icon-text" variant="b3Regular" {...textProps}>
      {text}
    </LegacyText>
  );
  // `itemStyle` comes after the spread so that the caller's is added to the shrinking style; the
  // other way round it would replace it, and long texts could no longer shrink beside the icons.
  return (
    <Space
      size="sm1"
      {...spacingProps}
      itemStyle={[commonStyles.flexShrink1, spacingProps?.itemStyle]}
    >
      {iconLeft}
      {textComponent ?? ownText}
      {iconRight}
    </Space>
  );
}
