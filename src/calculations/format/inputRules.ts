export const VALID_DECIMAL_NUM = /^\d*\.?\d*$/;
export const VALID_NUMBER_ONLY = /^[0-9]*$/;
export const VALID_SEARCH_QUERY = /^[a-zA-Z0-9\s-]+$/;

const TYPED_NUMBER = /^-?[\d.,]*$/;

/** Whether a text is a number, or may become one while it is being typed. */
export const checkInputValue = (text: string): boolean => TYPED_NUMBER.test(text);

/** Reads the comma of other keyboards as a decimal point. */
export const getFormattedInputValue = (text: string, fallback = ''): string =>
  checkInputValue(text) ? text.replaceAll(',', '.') : fallback;
