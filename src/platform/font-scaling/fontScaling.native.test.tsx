/*
 * Renders a text and an input that both ask for scaling, and checks that `turnFontScalingOff`
 * overrules them.
 */
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { turnFontScalingOff } from './index.native';

interface TextProps {
  allowFontScaling?: boolean;
  children?: string;
  testID?: string;
}

it('never scales a text, also when it asks for it', () => {
  turnFontScalingOff();
  // Read after the call: constants taken earlier would still hold the original components.
  const { Text, TextInput } = require('react-native') as Record<
    'Text' | 'TextInput',
    ComponentType<TextProps>
  >;
  const { getByText, getByTestId } = render(
    <>
      <Text allowFontScaling>Balance</Text>
      <TextInput allowFontScaling testID="amount" />
    </>,
  );
  expect(getByText('Balance').props.allowFontScaling).toBe(false);
  expect(getByTestId('amount').props.allowFontScaling).toBe(false);
  // The replacement must carry over the static members of the original.
  expect(TextInput).toHaveProperty('State');
});
