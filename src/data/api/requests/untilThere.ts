const AGAIN_AFTER_MS = 15_000;

/**
 * The refetch interval of what the account on show is worked out from. Whatever did not come the last
 * time is asked for again: one lost reply would leave amounts standing still, or at zero.
 */
export const untilThere = ({ state }: { state: { status: string } }): number | false =>
  state.status !== 'success' && AGAIN_AFTER_MS;
