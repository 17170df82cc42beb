/** Indented JSON for logs. A value that JSON cannot hold must not fail the log that shows it. */
export function stringifyPretty(value: unknown): string | undefined {
  try {
    return JSON.stringify(value, null, 4);
  } catch {
    return String(value);
  }
}

export const parseObject = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));

export const removeUndefinedKeys = <Fields extends object>(record: Fields): Partial<Fields> =>
  Object.fromEntries(
    Object.entries(record).filter(([, value]) => value !== undefined),
  ) as Partial<Fields>;
