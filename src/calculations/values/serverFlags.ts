/** The server writes flags as booleans, as 1 and as "true". */
export const getBoolean = (value: unknown): boolean =>
  value === true || value === 1 || value === 'true';

export const stringifyBoolean = (value: unknown): 'true' | 'false' =>
  value === true ? 'true' : 'false';
