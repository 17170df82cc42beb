const AGAIN_AFTER_MS = 15_000;

/**
 * The refetch interval of what the account on show is worked out from. Whatever never came is asked
 * for again: one lost reply would leave amounts standing still, or at zero.
 */
export const untilThere = ({ state }: { state: { dataUpdatedAt: number } }): number | false =>
  state.dataUpdatedAt === 0 && AGAIN_AFTER_MS;
