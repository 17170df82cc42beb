/**
 * What a write rejects with when its outcome concerns nobody any more: its login has ended, or the user
 * has left the screen that it belonged to. It calls for no notice.
 */
export class GivenUpError extends Error {
  override readonly name = 'GivenUpError';
}

export const isGivenUp = (failure: unknown) => failure instanceof GivenUpError;

/** Sends only what is wanted, and hands on its outcome, good or bad, only if it still is. */
export async function whileWanted<Result>(
  isWanted: () => boolean,
  send: () => Promise<Result>,
): Promise<Result> {
  if (!isWanted()) throw new GivenUpError();
  const [outcome] = await Promise.allSettled([send()]);
  if (!isWanted()) throw new GivenUpError();
  if (outcome.status === 'rejected') throw outcome.reason;
  return outcome.value;
}
