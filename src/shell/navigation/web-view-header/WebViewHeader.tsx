/*
 * Draws a row with a one-line title, a close button and, if a handler is given for it, a back
 * button. Title and visibility come in through `header` and presses go out through the handlers,
 * so no state is kept here. Both buttons are positioned outside the row's flow, which keeps the
 * title centred with or without the arrow.
 */
import { memo } from 'react';
import { Pressable, Text, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { CrossIcon } from '@/design-system/icons/CrossIcon';
import { testProps } from '@/design-system/layout/testProps';
import { FONTS } from '@/design-system/theme/shellThemes';
import type { WebViewHeader as Header } from '@/shell/bridge/webViewStore';
import { ChevronLeftIcon } from './ChevronLeftIcon';

interface WebViewHeaderProps {
  header: Header;
  /** Without it there is no back arrow. */
  handleBackPress?: () => void;
  handleClose: () => void;
  testID?: string;
}

/** The native header over a web page. */
export const WebViewHeader = memo(function WebViewHeader({
  header: { title, visible },
  handleBackPress,
  handleClose,
  testID,
}: WebViewHeaderProps) {
  // Stands before the early return, since a hook has to run on each render, also while the header
  // is hidden.
  const color = useUnistyles().theme.colors.main.text.primary;
  // With the testID "web" the title gets `testProps('web/header-text')`. Without one this gives
  // undefined, and spreading that adds no props.
  const idOf = (part: string) => (testID ? testProps(`${testID}/${part}`) : undefined);
  if (!visible) return null;

  return (
    <View style={webViewStyles.row}>
      <Text style={styles.title} numberOfLines={1} {...(title && idOf('header-text'))}>
        {title}
      </Text>
      {handleBackPress && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Back"
          hitSlop={12}
          onPress={handleBackPress}
          style={styles.leftButton}
          {...idOf('header-back-button')}
        >
          <ChevronLeftIcon color={color} />
        </Pressable>
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        hitSlop={12}
        onPress={handleClose}
        style={webViewStyles.rightButton}
        {...idOf('header-close-button')}
      >
        <CrossIcon color={color} />
      </Pressable>
    </View>
  );
});

const button = {
  position: 'absolute',
  width: 24,
  height: 24,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

/** The screen that reads login codes draws its header alike. */
export const webViewStyles = StyleSheet.create(({ colors: { main } }) => ({
  row: {
    height: 56,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: main.bg.surfaceAlt,
  },
  rightButton: { ...button, right: 16 },
}));

/**
 * A button reaches from 16 to 40, and its hitSlop of 12 to 52, so a margin of 56 keeps a long
 * title clear of both.
 */
const styles = StyleSheet.create(({ colors: { main } }) => ({
  leftButton: { ...button, left: 16 },
  title: {
    marginHorizontal: 56,
    fontFamily: FONTS.regular,
    fontSize: 16,
    color: main.text.primary,
  },
}));
