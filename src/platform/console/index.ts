/*
 * Prints coloured lines in a browser's console, where colours are given as CSS.
 */
import type { LogColour, PrintLine } from './contract';

const CSS_COLOURS: Record<LogColour, string> = {
  blueBright: 'dodgerblue',
  cyan: 'darkcyan',
  green: 'green',
  grey: 'grey',
  magentaBright: 'orchid',
  redBright: 'orangered',
  white: 'inherit',
  yellowBright: 'goldenrod',
};

/**
 * The text goes in through %s, so a percent sign within it is not read as a format.
 */
export const printLine: PrintLine = (colour, text, values) => {
  // biome-ignore lint/suspicious/noConsole: the loggers of development builds end here
  console.log('%c%s', `color: ${CSS_COLOURS[colour]}`, text, ...values);
};
