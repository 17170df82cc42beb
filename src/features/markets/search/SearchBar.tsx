/*
 * Draws the search field with its icon and a clear button. The text belongs to the parent, which
 * gets each edit through onChangeText and passes it back as value; only the focus is tracked here,
 * for the border. Focus is asked for at mount and once more after a delay.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, TextInput, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { IconButton } from '@/design-system/buttons/IconButton';
import { CancelCircledIcon } from '@/design-system/icons/CancelCircledIcon';
import { SearchLineIcon } from '@/design-system/icons/SearchLineIcon';
import { TouchableWithoutFeedback } from '@/design-system/inputs/TouchableWithoutFeedback';
import { radius } from '@/design-system/theme/sizes';
import { typeScale } from '@/design-system/theme/typography';

interface SearchBarProps {
  value: string;
  onChangeText: (text: string) => void;
  /**
   * The parent must set value to an empty text here; that also removes the button.
   */
  onClear: () => void;
}

/** The screen slides in over the field, which may lose the focus to it. */
const SECOND_FOCUS_MS = 400;

export function SearchBar({ value, onChangeText, onClear }: SearchBarProps) {
  const { t } = useTranslation();
  const { colors } = useUnistyles().theme;
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  // Lets a press anywhere in the box reach the field, not just one on the text.
  const focus = () => input.current?.focus();

  // Runs once per mount. Keyboard.dismiss in the listener blurs the field, so onBlur takes the
  // coloured border away too, and the next press on the box is a real change of focus.
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), SECOND_FOCUS_MS);
    // Android's back button takes the keyboard away and leaves the field in use: a press on it would
    // not bring the keyboard back.
    const hiding = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
    // Without this the timer and the listener would outlive the screen, and the listener would go
    // on dismissing keyboards elsewhere.
    return () => {
      clearTimeout(timer);
      hiding.remove();
    };
  }, []);

  // The wrapper is not accessible itself, so screen readers reach the field and the button inside.
  // Font scaling is off because the box has a fixed height.
  return (
    <TouchableWithoutFeedback accessible={false} focusable={false} onPress={focus}>
      <View style={[styles.box, isFocused && { borderColor: colors.brand.border.primary }]}>
        <SearchLineIcon />
        <TextInput
          ref={input}
          allowFontScaling={false}
          autoCapitalize="none"
          autoCorrect={false}
          autoFocus
          onBlur={() => setIsFocused(false)}
          onChangeText={onChangeText}
          onFocus={() => setIsFocused(true)}
          placeholder={t('common:search')}
          placeholderTextColor={colors.main.text.tertiary}
          returnKeyType="done"
          style={styles.input}
          testID="search-bar/searchBar"
          value={value}
        />
        {value !== '' && (
          <IconButton
            accessibilityLabel="Clear Search"
            icon={<CancelCircledIcon />}
            hitSlop={8}
            onPress={onClear}
            size="sm"
            testID="clear-search"
          />
        )}
      </View>
    </TouchableWithoutFeedback>
  );
}

/**
 * The input drops its own padding to fit that height, and minWidth 0 lets it shrink beside the
 * icons. On the web the browser's outline is removed, as the border shows the focus.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  box: {
    alignItems: 'center',
    backgroundColor: colors.main.bg.primaryAlt,
    borderColor: colors.divider.primary,
    borderRadius: radius.rd6,
    borderWidth: 1,
    flexDirection: 'row',
    gap: spacing.sm,
    height: scaleSize(36),
    paddingHorizontal: spacing.md,
  },
  input: {
    color: colors.main.text.primary,
    flex: 1,
    fontFamily: typeScale.b3SemiBoldBold.fontFamily,
    fontSize: typeScale.b3SemiBoldBold.fontSize,
    height: '100%',
    minWidth: 0,
    padding: 0,
    _web: { outlineStyle: 'none' },
  },
}));
