const LOCALE = 'en-US';
const formats = new Map<number, Intl.NumberFormat>();

export function decimal(value: number, decimals = 2): string {
  if (!Number.isFinite(value)) return '–';
  let format = formats.get(decimals);
  if (!format) {
    format = new Intl.NumberFormat(LOCALE, {
      minimumFractionDigits: decimals,
      maximumFractionDigits: decimals,
    });
    formats.set(decimals, format);
  }
  return format.format(value);
}

export const amount = (value: number) => `${decimal(value)} USD`;

/** With its sign always in front, as results are shown. */
export const signed = (value: number, decimals = 2) =>
  `${value > 0 ? '+' : ''}${decimal(value, decimals)}`;

/** "up", "down" or neither: the class that colours a result. */
export const direction = (value: number) => (value > 0 ? 'up' : value < 0 ? 'down' : '');

/** How many decimals a price step has. */
export const decimalsOf = (step: string) => step.split('.')[1]?.length ?? 0;

const SHORT = new Intl.NumberFormat(LOCALE, { notation: 'compact', maximumFractionDigits: 2 });
export const short = (value: number) => SHORT.format(value);
