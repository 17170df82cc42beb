/*
 * Stacks a picture, a text and optional extra content in a centred box. The text is either
 * `emptyText` in the default style or an element of the caller, never both.
 */
import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { Box, type BoxProps } from '../layout/Box';
import { testProps } from '../layout/testProps';
import { LegacyText, type LegacyTextProps } from '../text/LegacyText';
import { AutoImage, type AutoImageProps } from './AutoImage';

interface EmptyProps {
  imgSource: AutoImageProps['source'];
  emptyText?: string;
  emptyTextProps?: LegacyTextProps;
  /** Shown in place of `emptyText`. */
  customEmptyText?: ReactElement;
  /** Below the text. */
  extraData?: ReactNode;
  /**
   * Spread after the default alignment and margin, so it can replace them, but before the test
   * props, which win.
   */
  containerProps?: BoxProps;
  testID?: string;
}

/** What a list shows that has nothing to show. */
export function Empty({
  imgSource,
  emptyText,
  emptyTextProps,
  customEmptyText,
  extraData,
  containerProps,
  testID = 'list',
}: EmptyProps) {
  // A real element is required: null, false or a plain string does not count and leaves
  // `emptyText` in place.
  const hasOwnText = isValidElement(customEmptyText);
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      marginVertical="lg2"
      {...containerProps}
      {...testProps(`${testID}-empty`)}
    >
      <AutoImage source={imgSource} {...testProps('empty-image')} />
      {emptyText && !hasOwnText ? (
        <LegacyText align="center" color="tabInactive" variant="b3Regular" {...emptyTextProps}>
          {emptyText}
        </LegacyText>
      ) : null}
      {hasOwnText && customEmptyText}
      {extraData}
    </Box>
  );
}
