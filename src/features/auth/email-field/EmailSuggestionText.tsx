/*
 * Draws the missing end of an address right behind the typed text. An invisible copy of the text
 * is laid out first; its measured width is stored and becomes the left offset of the suggestion.
 * The whole layer ignores touches, so presses still reach the field beneath it.
 */
import { memo, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { isAndroid } from '@/config/layout/platformValues';
import { scaleSize } from '@/config/layout/scaleSize';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { BsR, SmR } from '@/design-system/text/Text';

/** Between the edge of the field and its text. */
const TEXT_START = gutters.sm1HPadding.paddingHorizontal + (isAndroid ? 4 : 5);

interface EmailSuggestionTextProps {
  email: string;
  /** What would complete the address. */
  suggestion: string;
}

/** Continues the typed address within its field. */
export const EmailSuggestionText = memo(function EmailSuggestionText({
  email,
  suggestion,
}: EmailSuggestionTextProps) {
  // Zero means not measured yet, and nothing is drawn until then; otherwise the suggestion would
  // flash at the start of the field. An empty address also measures zero.
  const [width, setWidth] = useState(0);
  return (
    <View pointerEvents="none" style={styles.overlay} {...testProps('email-suggestion-text')}>
      <BsR
        numberOfLines={1}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.measure}
        {...testProps('email-suggestion-text-hidden-text')}
      >
        {email}
      </BsR>
      {width > 0 && (
        <SmR
          color="main.text.tertiary"
          numberOfLines={1}
          style={styles.suggestion(width + TEXT_START)}
          {...testProps('email-suggestion-text-suggestion')}
        >
          {suggestion}
        </SmR>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  overlay: {
    height: 60,
    justifyContent: 'center',
    left: 0,
    overflow: 'hidden',
    position: 'absolute',
    top: scaleSize(isAndroid ? 6 : 3),
    width: '90%',
    // Browsers write the text of a field a little higher.
    _web: { marginTop: -1 },
  },
  measure: { opacity: 0, position: 'absolute' },
  // A function because the offset is known only at run time: a text 60 wide puts the suggestion at
  // 60 plus `TEXT_START`.
  suggestion: (left: number) => ({ left, position: 'absolute' }),
});
