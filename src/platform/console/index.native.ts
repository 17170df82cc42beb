import type { LogColour, PrintLine } from './contract';

const ANSI_COLOURS: Record<LogColour, number> = {
  blueBright: 94,
  cyan: 36,
  green: 32,
  grey: 90,
  magentaBright: 95,
  redBright: 91,
  white: 37,
  yellowBright: 93,
};

export const printLine: PrintLine = (colour, text, values) => {
  // biome-ignore lint/suspicious/noConsole: the loggers of development builds end here
  console.log(`\u001b[${ANSI_COLOURS[colour]}m${text}\u001b[0m`, ...values);
};
