/*
 * Renders the buttons and checks what a user meets: whether a press acts, what is shown while
 * busy, and which ids and colours result. One mock handler serves the tests and is cleared before
 * each, so the call counts start from zero.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Button } from './Button';
import { IconButton } from './IconButton';
import { ToggleIconButton } from './ToggleIconButton';
import { VantuButton } from './VantuButton';

const onPress = jest.fn();
/**
 * Merges the nested style list into one object, in which the later entries have won, so a test
 * reads the final value.
 */
const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

beforeEach(() => onPress.mockClear());

it.each<[string, ReactElement, boolean]>([
  ['a button', <Button key="" title="Buy" onPress={onPress} testID="buy" />, true],
  ['a disabled one', <Button key="" title="Buy" disabled onPress={onPress} testID="buy" />, false],
  ['a busy one', <Button key="" title="Buy" loading onPress={onPress} testID="buy" />, false],
  ['the newer button', <VantuButton key="" title="Buy" onPress={onPress} testID="buy" />, true],
  [
    'a busy newer one',
    <VantuButton key="" title="Buy" loading onPress={onPress} testID="buy" />,
    false,
  ],
])('acts on a press unless disabled or busy: %s', (_name, element, isPressed) => {
  render(element);
  const button = screen.getByRole('button');
  fireEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(isPressed ? 1 : 0);
  // The state told to assistive technology has to agree with what the press did, for busy buttons
  // as well.
  expect(button.props.accessibilityState.disabled).toBe(!isPressed);
});

it('shows only a spinner while busy, without dimming', () => {
  render(<Button title="Buy" icon={<Text>icon</Text>} loading variant="success-t1" testID="buy" />);
  expect(screen.getByTestId('buy/button-loader')).toBeTruthy();
  expect(screen.getByRole('button', { busy: true })).toBeTruthy();
  expect(screen.queryByText('Buy')).toBeNull();
  expect(screen.queryByText('icon')).toBeNull();
  // The disabled style of "success-t1" sets an opacity, so an undefined one shows that loading did
  // not apply it.
  expect(styleOf('buy/button').opacity).toBeUndefined();
});

it('leaves a title alone that is an element', () => {
  render(<Button title={<Text testID="own">Buy</Text>} variant="text" testID="buy" />);
  // The element was given no style, so any style found here would have been added by the button.
  expect(screen.getByTestId('own').props.style).toBeUndefined();
  expect(screen.queryByTestId('buy/button-title')).toBeNull();
});

it('dims a newer button while busy', () => {
  render(<VantuButton title="Buy" loading testID="buy" />);
  // Loading counts as disabled in this button, so the default "primary-brand" takes its disabled
  // fill.
  expect(styleOf('buy').backgroundColor).toBe('#592705');
});

it('keeps the background of a newer button that only looks active', () => {
  render(<VantuButton active title="Buy" type="secondary" testID="buy" />);
  // The secondary type gets a background only from a real press. `active` reaches just the title,
  // which takes the colour for text on a fill.
  expect(styleOf('buy').backgroundColor).toBeUndefined();
  expect(styleOf('vantu-btn-txt').color).toBe('#FFFFFF');
});

it('keeps the press of an icon from the row around it, even without a handler', () => {
  render(
    <Pressable onPress={onPress}>
      <IconButton testID="star" />
    </Pressable>,
  );
  // The star has no onPress, so the default handler runs; the made-up event then records that it
  // was stopped.
  const stopPropagation = jest.fn();
  fireEvent.press(screen.getByTestId('star/iconButton'), { stopPropagation });
  expect(stopPropagation).toHaveBeenCalled();
});

it('shows the icon of its state and tells it in its name', async () => {
  const icons = { iconDefault: <Text>hidden</Text>, iconToggled: <Text>shown</Text> };
  const { rerender } = render(<ToggleIconButton {...icons} onToggle={onPress} testID="eye" />);
  expect(screen.getByText('hidden')).toBeTruthy();
  // The id ends in "off" because isToggled is absent, which counts as not toggled.
  await userEvent.press(screen.getByTestId('eye-off/iconButton'));
  expect(onPress).toHaveBeenCalledTimes(1);

  // The press above changed nothing on show by itself; only the new prop brings the other icon.
  rerender(<ToggleIconButton {...icons} isToggled testID="eye" />);
  expect(screen.getByText('shown')).toBeTruthy();
  expect(screen.getByTestId('eye-on/iconButton')).toBeTruthy();

  rerender(<ToggleIconButton {...icons} hide testID="eye" />);
  expect(screen.toJSON()).toBeNull();
});
