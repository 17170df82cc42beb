const AGAIN_AFTER_MS = 15_000;

/**
 * The refetch interval of what the figures of an account are worked out from. Whatever never came is
 * asked for again: one lost reply would leave them standing still, or at zero.
 */
export const untilThere = ({ state }: { state: { dataUpdatedAt: number } }): number | false =>
  state.dataUpdatedAt === 0 && AGAIN_AFTER_MS;
