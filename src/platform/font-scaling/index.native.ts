import { type ComponentType, createElement } from 'react';
import type { TurnFontScalingOff } from './contract';

type TextComponent = ComponentType<{ allowFontScaling?: boolean }>;

/** Function components have no defaults that could be changed from outside, so others take their place. */
export const turnFontScalingOff: TurnFontScalingOff = () => {
  // Not an import: the build would point that to the components that follow the theme, which take
  // these over when they load.
  const components: Record<string, TextComponent> = require('react-native');

  for (const name of ['Text', 'TextInput']) {
    const Original = components[name] as TextComponent;
    // biome-ignore lint/correctness/noComponentHookFactories: made once for each name
    const Unscaled = (props: object) =>
      createElement(Original, { ...props, allowFontScaling: false });
    // Libraries look for `TextInput.State`, and the style runtime for the display name.
    Object.assign(Unscaled, Original, { displayName: name });
    Object.defineProperty(components, name, { get: () => Unscaled });
  }
};
