/*
 * Checks that both replaced components render with scaling off even where a prop asks for it, and
 * that the static `TextInput.State`, which libraries read, is still there on the replacement.
 */
import { render } from '@testing-library/react-native';
import { turnFontScalingOff } from './index.native';

it('never scales a text, also when it asks for it', () => {
  turnFontScalingOff();
  // Read as the screens do, which load after the call.
  const { Text, TextInput } = require('react-native') as typeof import('react-native');
  const { getByText, getByTestId } = render(
    <>
      <Text allowFontScaling>Balance</Text>
      <TextInput allowFontScaling testID="amount" />
    </>,
  );
  expect(getByText('Balance').props.allowFontScaling).toBe(false);
  expect(getByTestId('amount').props.allowFontScaling).toBe(false);
  expect(TextInput.State).toBeDefined();
});
