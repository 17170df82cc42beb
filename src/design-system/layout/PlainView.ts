import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';
// @ts-expect-error The package has no types.
import View from 'react-native-web/dist/exports/View';

/**
 * For places and sizes that change all the time. In a browser every other view adds a rule to the page
 * for each value that it has not met before. Takes no entries of the theme's style sheets.
 */
export const PlainView = View as ComponentType<ViewProps>;
