import { range } from 'es-toolkit/math/range';
import { useEffect, useRef, useState } from 'react';
import { Platform, TextInput, type TextInputProps, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { testProps } from '../layout/testProps';
import { noteTyping } from '../screen/doubleTaps';
import { LegacyText } from '../text/LegacyText';
import { radius } from '../theme/sizes';
import { BlinkingCursor } from './BlinkingCursor';
import { moveCaretToEnd } from './moveCaretToEnd';

interface OTPInputFieldsProps {
  cellCount: number;
  value: string;
  setValue: (value: string) => void;
  error: boolean;
  autoFocus?: boolean;
  accessibilityLabel?: string;
}

/**
 * A row of cells for a one-time code. One unseen text input lies over all of them, so that codes can
 * be pasted, and filled in by the system.
 */
export function OTPInputFields({
  cellCount,
  value,
  setValue,
  error,
  autoFocus = true,
  accessibilityLabel,
}: OTPInputFieldsProps) {
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [width, setWidth] = useState(0);
  const isFull = value.length >= cellCount;

  useEffect(() => {
    if (isFull) input.current?.blur();
  }, [isFull]);

  /** Keyboards put a code from a message, or a pasted one, behind what stands there. It is meant alone. */
  function codeIn(text: string) {
    const digits = text.replace(/\D/g, '');
    const added = digits.startsWith(value) ? digits.slice(value.length) : '';
    return added.length === cellCount ? added : digits;
  }

  /** The code starts anew from the cell that was touched. */
  function cutAt(position: number) {
    const cell = Math.floor((position / width) * cellCount);
    if (width > 0 && cell < value.length) setValue(value.slice(0, Math.max(0, cell)));
  }

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.row}>
      {range(cellCount).map((index) => (
        <Cell
          key={index}
          digit={value.charAt(index)}
          hasError={error}
          index={index}
          isActive={isFocused && index === value.length}
        />
      ))}
      <TextInput
        ref={input}
        accessibilityLabel={accessibilityLabel}
        autoComplete={Platform.OS === 'web' ? 'one-time-code' : 'sms-otp'}
        autoFocus={autoFocus}
        keyboardType="number-pad"
        onBlur={() => setIsFocused(false)}
        onChangeText={(text) => {
          noteTyping();
          setValue(codeIn(text).slice(0, cellCount));
        }}
        onFocus={() => setIsFocused(true)}
        // The unseen text is not where the cells are, so the system may put the caret anywhere.
        onSelectionChange={() => moveCaretToEnd(input.current, value)}
        style={styles.input}
        textContentType="oneTimeCode"
        value={value}
        {...onTap(cutAt)}
        {...testProps('verification-field')}
      />
    </View>
  );
}
OTPInputFields.displayName = 'OTPInputFields';

/** Browsers know the position of a click, phones that of a tap. */
function onTap(cutAt: (position: number) => void): TextInputProps {
  if (Platform.OS !== 'web') return { onPress: ({ nativeEvent }) => cutAt(nativeEvent.locationX) };
  const onClick = ({ nativeEvent }: { nativeEvent: MouseEvent }) => cutAt(nativeEvent.offsetX);
  return { onClick } as TextInputProps;
}

interface CellProps {
  digit: string;
  hasError: boolean;
  index: number;
  isActive: boolean;
}

function Cell({ digit, hasError, index, isActive }: CellProps) {
  styles.useVariants({ border: hasError ? 'error' : isActive ? 'active' : undefined });
  return (
    <View style={styles.cell} {...testProps(`otp-cell-${index}`)}>
      {digit || !isActive ? (
        <LegacyText color="textPrimary" variant="h2SemiBold">
          {digit}
        </LegacyText>
      ) : (
        <BlinkingCursor />
      )}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  cell: {
    alignItems: 'center',
    backgroundColor: theme.colors.main.bg.primaryAlt,
    borderRadius: radius.rd1,
    borderWidth: 1,
    height: scaleSize(50, 'height'),
    justifyContent: 'center',
    minWidth: scaleSize(46),
    variants: {
      border: {
        default: { borderColor: 'transparent' },
        active: { borderColor: theme.colors.brand.border.primary },
        error: { borderColor: theme.legacy.colors.error },
      },
    },
  },
  input: {
    ...StyleSheet.absoluteFillObject,
    backgroundColor: 'transparent',
    color: 'transparent',
    // Quite without opacity, phones take it for absent.
    opacity: 0.02,
    _web: { caretColor: 'transparent', cursor: 'pointer', outlineStyle: 'none' },
  },
}));
