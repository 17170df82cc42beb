/*
 * Draws a spinner with an optional title below it, in a transparent box. Props that are not named
 * here go to the spinner, while `containerProps` and `titleProps` reach the box and the title. The
 * theme is read through a hook because the spinner takes its colour as a prop, not as a style.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { Box, type BoxProps } from '../layout/Box';
import { gutters } from '../layout/gutters';
import { LegacyText, type LegacyTextProps } from '../text/LegacyText';
import { zIndex } from '../theme/sizes';

interface LoaderProps extends ActivityIndicatorProps {
  /**
   * An empty text or 0 draws no title.
   */
  title?: ReactNode;
  titleProps?: LegacyTextProps;
  /**
   * Its `style` comes after the centring, so it can move the box.
   */
  containerProps?: BoxProps;
  /** In the middle of the screen, wherever the parent lies. */
  centerLoader?: boolean;
}

export function Loader({ title, titleProps, containerProps, centerLoader, ...rest }: LoaderProps) {
  const { theme } = useUnistyles();
  return (
    <Box
      alignItems="center"
      backgroundColor="transparent"
      testID="loader-container"
      {...containerProps}
      style={[centerLoader && styles.centered, containerProps?.style]}
    >
      <ActivityIndicator
        animating
        color={theme.legacy.colors.primary}
        size="large"
        testID="loader-indicator"
        {...rest}
      />
      {title ? (
        <LegacyText
          testID="loader-title"
          {...titleProps}
          style={[gutters.sm1TMargin, titleProps?.style]}
        >
          {title}
        </LegacyText>
      ) : null}
    </Box>
  );
}

/**
 * The offsets place the top left corner of the box, not its middle, and so stay below one half: a
 * screen of 400 by 800 puts the corner at 180 from the left and 320 from the top.
 */
const styles = StyleSheet.create((_theme, { screen }) => ({
  centered: {
    justifyContent: 'center',
    left: screen.width * 0.45,
    position: 'absolute',
    top: screen.height * 0.4,
    zIndex: zIndex.dropdown,
  },
}));
