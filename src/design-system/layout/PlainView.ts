import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';
// @ts-expect-error The package has no types.
import View from 'react-native-web/dist/exports/View';

/**
 * For places and sizes that change all the time. In a browser all other views share one style sheet,
 * which is written anew for each value it has not met before, and only after the first layout.
 * Takes no entries of the theme's style sheets.
 */
export const PlainView = View as ComponentType<ViewProps>;
