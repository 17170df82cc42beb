export const noop = (..._args: unknown[]): void => undefined;

/** Never completes. */
export const promisifiedNoop = (): Promise<never> => new Promise(() => undefined);

export const wait = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));
