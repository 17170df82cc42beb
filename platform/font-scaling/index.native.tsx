import type { ComponentType } from 'react';
import { Text, TextInput } from 'react-native';
import type { TurnFontScalingOff } from './contract';

export const turnFontScalingOff: TurnFontScalingOff = () => {
  replaceWithUnscaled('Text', Text);
  replaceWithUnscaled('TextInput', TextInput);
};

/** Function components have no defaults that could be changed from outside, so others take their place. */
function replaceWithUnscaled(
  name: string,
  Original: ComponentType<{ allowFontScaling?: boolean }>,
) {
  const Unscaled = (props: object) => <Original {...props} allowFontScaling={false} />;
  // Libraries look for `TextInput.State`, and the style runtime for the display name.
  Object.assign(Unscaled, Original, { displayName: name });
  Object.defineProperty(require('react-native'), name, { get: () => Unscaled });
}
