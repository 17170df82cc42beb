/*
 * Renders the two text inputs and drives them with events, from filtering and key presses to the
 * label, the border and the text held within a sheet. Checks rest on the props that reach the
 * native input and on the calls of the shared `onChangeText` mock, which is cleared before each
 * test. The bottom sheet package is replaced by the mock it ships, so no real sheet is needed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { TextInputBasic } from './TextInputBasic';
import { TextInputMaterial } from './TextInputMaterial';

jest.mock('@gorhom/bottom-sheet', () => require('@gorhom/bottom-sheet/mock'));

const onChangeText = jest.fn();
const input = () => screen.getByTestId('input');

beforeEach(() => onChangeText.mockClear());

// The last column is the text that the caller must receive. Null means no call at all, which
// differs from an empty string being reported.
it.each<[string, 'decimal' | 'integer' | undefined, string, string | null]>([
  ['blanks are taken out', undefined, ' 12 34\n', '1234'],
  ['a blank alone empties', undefined, ' ', ''],
  ['a pasted number may have blanks', 'decimal', '1 000.25', '1000.25'],
  ['an emptied number', 'decimal', '', ''],
  ['a point before its digits', 'decimal', '.5', '.5'],
  ['a point after its digits', 'decimal', '0.', '0.'],
  ['two points', 'decimal', '1.2.3', null],
  ['a comma', 'decimal', '1,5', null],
  ['a sign', 'decimal', '-1', null],
  ['an exponent', 'decimal', '1e5', null],
  ['a point in a whole number', 'integer', '1.0', null],
])('filters what is typed: %s', (_name, inputNumberType, typed, expected) => {
  render(<TextInputBasic {...{ inputNumberType, onChangeText }} testID="input" />);
  fireEvent.changeText(input(), typed);
  // Comparing the whole list of calls also catches a text that is reported twice.
  expect(onChangeText.mock.calls).toEqual(expected === null ? [] : [[expected]]);
});

it('keeps the blanks of a free text when asked to', () => {
  render(<TextInputMaterial keepBlanks onChangeText={onChangeText} testID="input" />);
  // Without `keepBlanks` the two words would arrive joined together.
  fireEvent.changeText(input(), 'Asha Rao');
  expect(onChangeText).toHaveBeenCalledWith('Asha Rao');
});

// The field holds `1.5`, and a single character is judged by the text it would produce, so `a`
// fails as `1.5a`. The last three rows must pass without that check.
it.each([
  ['a second point', { key: '.' }, true],
  ['a letter', { key: 'a' }, true],
  ['a digit', { key: '5' }, false],
  ['a key that deletes', { key: 'Backspace' }, false],
  ['a key that moves on', { key: 'Tab' }, false],
  ['pasting', { key: 'v', ctrlKey: true }, false],
])('holds back keys that spoil a number: %s', (_name, nativeEvent, isHeldBack) => {
  const preventDefault = jest.fn();
  const onKeyPress = jest.fn();
  render(
    <TextInputBasic inputNumberType="decimal" value="1.5" onKeyPress={onKeyPress} testID="input" />,
  );
  fireEvent(input(), 'keyPress', { nativeEvent, preventDefault });
  expect(preventDefault).toHaveBeenCalledTimes(isHeldBack ? 1 : 0);
  // A field with a number type uses key presses for its own filter and does not pass them on.
  expect(onKeyPress).not.toHaveBeenCalled();
});

it('turns the placeholder into a label while focused or filled', () => {
  const { rerender } = render(<TextInputMaterial placeholder="Email" testID="input" />);
  expect(input().props.placeholder).toBe('Email');
  expect(screen.queryByTestId('focused-placeholder')).toBeNull();

  fireEvent(input(), 'focus');
  // The label now carries the name, so the input itself must show none.
  expect(input().props.placeholder).toBe('');
  expect(screen.getByTestId('focused-placeholder')).toHaveTextContent('Email');

  fireEvent(input(), 'blur');
  expect(screen.queryByTestId('focused-placeholder')).toBeNull();
  // A value alone has to raise the label, without any focus.
  rerender(<TextInputMaterial placeholder="Email" testID="input" value="a@b.c" />);
  expect(screen.getByTestId('focused-placeholder')).toBeTruthy();
});

it('colours the border for as long as asked', () => {
  // The border sits on an ancestor two steps above the input in the rendered tree, so another
  // wrapper around the input would break this lookup.
  const borderColor = () => StyleSheet.flatten(input().parent?.parent?.props.style)?.borderColor;
  const { rerender } = render(<TextInputBasic borderColor="error" testID="input" />);
  expect(borderColor()).toBe('#FF5C5C');
  rerender(<TextInputBasic borderColor="error" borderOnFocus testID="input" />);
  // Until the focus comes, the transparent border of the base style shows.
  expect(borderColor()).toBe('transparent');
  fireEvent(input(), 'focus');
  expect(borderColor()).toBe('#FF5C5C');
});

it('takes nothing while disabled', () => {
  const onFocus = jest.fn();
  render(<TextInputMaterial disabled {...{ onChangeText, onFocus }} testID="input" />);
  // The handlers are called directly because `fireEvent` does not deliver to an input that is not
  // editable, and the guards inside the hook would go untested.
  input().props.onFocus();
  input().props.onChangeText('1');
  expect(input().props.editable).toBe(false);
  expect(onFocus).not.toHaveBeenCalled();
  expect(onChangeText).not.toHaveBeenCalled();
});

const sheetProps = {
  bottomSheetTextEnabled: true,
  inputNumberType: 'decimal',
  testID: 'input',
} as const;
/**
 * The suffix is added only to the sheet's input, so finding it also shows that this branch was
 * rendered.
 */
const sheetInput = () => screen.getByTestId('input/bottom-sheet-text');
const type = (text: string) => fireEvent.changeText(sheetInput(), text);

it('keeps the text typed into a sheet until a value is forced on it', () => {
  const { rerender } = render(<TextInputBasic {...sheetProps} value="1" />);
  type('12');
  // The decimal filter refuses this text, so `12` stays.
  type('12a');
  rerender(<TextInputBasic {...sheetProps} value="3" />);
  expect(sheetInput().props.value).toBe('12');
  // The forced text goes from undefined to `3`. That was never typed here, so it replaces `12`.
  rerender(<TextInputBasic {...sheetProps} setForceValue value="3" />);
  expect(sheetInput().props.value).toBe('3');
});

it('loses nothing typed into a sheet while its own value comes back late', () => {
  const props = { ...sheetProps, setForceValue: true };
  const { rerender } = render(<TextInputBasic {...props} value="" />);
  type('1');
  type('1.');
  // The texts `1` and `1.` are both still waiting to come back. The arrival of `1` settles the
  // first and leaves `1.` waiting, so the field is not overwritten.
  rerender(<TextInputBasic {...props} value="1" />);
  expect(sheetInput().props.value).toBe('1.');
  type('1.5');
  // This matches the newest typed text, so nothing is left waiting.
  rerender(<TextInputBasic {...props} value="1.5" />);
  expect(sheetInput().props.value).toBe('1.5');
  // The same `1` now counts as a change by the caller, because it is no longer among the waiting
  // texts, and it replaces `1.5`.
  rerender(<TextInputBasic {...props} value="1" />);
  expect(sheetInput().props.value).toBe('1');
});
