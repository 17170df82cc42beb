/** Every pattern in which the client writes a date, in the tokens of the date library. */
export const DATE_FORMATS = {
  FORMAT_1: 'Do MMM YY, h:mm:ss A',
  FORMAT_2: 'DD MMM',
  FORMAT_3: 'Do MMM YYYY',
  FORMAT_4: 'DD MMM YY',
  FORMAT_5: 'Do, MMM YYYY',
  FORMAT_6: 'WW-YYYY',
  FORMAT_7: 'YYYY-MM-DD',
  FORMAT_8: 'DD MM YYYY',
  FORMAT_9: 'DD MMM YYYY',
  FORMAT_10: 'yyyy-MM-dd',
  FORMAT_11: 'DD-MM-YYYY HH:mm',
  FORMAT_12: 'MMMM Do YYYY, h:mm:ss a',
  FORMAT_13: 'DD/MM/YY[,] h:mm a',
  FORMAT_14: 'DD/MM/YYYY',
  FORMAT_15: 'DD/MM/YY',
  FORMAT_16: 'DD-MMM-YYYY h:mm:ss A',
  FORMAT_17: 'h:mm:ss A',
  FORMAT_18: 'hh:mm:ss A',
  FORMAT_19: 'h:mm:ss a',
  FORMAT_20: 'HH[h]:mm[m]:ss[s]',
  FORMAT_21: 'HH:mm:ss',
  FORMAT_22: 'HH.mm',
  FORMAT_23: 'hh:mm A',
  FORMAT_24: 'MMM YYYY',
  FORMAT_25: 'D MMM YY',
  FORMAT_26: 'YYYY-MM-dd',
  FORMAT_27: 'LT',
  FORMAT_28: 'L',
  FORMAT_29: 'mm:ss',
  FORMAT_30: 'MMM DD YYYY',
  FORMAT_31: 'YYYY-MM-DDTHH:mm:ss',
  FORMAT_32: 'hh:mm A z, DD-MM-YY',
  FORMAT_33: 'MMMM',
  FORMAT_34: 'Do MMM YYYY, HH:mm',
  FORMAT_35: 'MMM DD YYYY h:mm:ss a',
  FORMAT_36: 'DD MMM LT',
  FORMAT_37: 'DD MMM, YYYY',
} as const;

/** Lengths of time in milliseconds. A month counts 31 days and a year 12 such months. */
export const TIME_MS = {
  SECOND: 1_000,
  MINUTE: 60_000,
  HOUR: 3_600_000,
  DAY: 86_400_000,
  WEEK: 604_800_000,
  MONTH: 2_678_400_000,
  YEAR: 32_140_800_000,
} as const;

/** Lengths of time in seconds. */
export const TIME_S = {
  NON_LEAP_YEAR: 31_536_000,
  TWO_DAYS: 172_800,
} as const;

export const TIMEZONES = {
  INDIA: 'Asia/Kolkata',
  UTC: 'UTC',
} as const;
