const AGAIN_AFTER_MS = 15_000;

/**
 * The refetch interval of what the account and the markets on show are worked out from. Whatever did
 * not come the last time is asked for again: one lost reply would leave amounts at zero, or a list empty.
 */
export const untilThere = ({ state }: { state: { status: string } }): number | false =>
  state.status !== 'success' && AGAIN_AFTER_MS;
