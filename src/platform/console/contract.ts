export type LogColour =
  | 'blueBright'
  | 'cyan'
  | 'green'
  | 'grey'
  | 'magentaBright'
  | 'redBright'
  | 'white'
  | 'yellowBright';

/** Writes one line: the text in colour, the further values as the console shows them. */
export type PrintLine = (colour: LogColour, text: string, values: unknown[]) => void;
