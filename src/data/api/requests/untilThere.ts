import { failureKindOf } from '../http/failureKind';

const SOON_AFTER_MS = 3000;
const AGAIN_AFTER_MS = 15_000;
/** Several views may have asked within the first second. */
const MOST_SOON = 3;

interface Attempts {
  status: string;
  errorUpdateCount: number;
}

/**
 * The refetch interval of what the account and the markets on show are worked out from. Whatever did
 * not come the last time is asked for again: one lost reply would leave amounts at zero, or a list empty.
 * At first soon, as most troubles are short; then rarely, to spare an exchange in lasting trouble.
 */
export const untilThere = ({ state }: { state: Attempts }): number | false => {
  if (state.status === 'success') return false;
  const isFresh = state.status === 'error' && state.errorUpdateCount <= MOST_SOON;
  return isFresh ? SOON_AFTER_MS : AGAIN_AFTER_MS;
};

/** The same for what the exchange may refuse: its word holds, and a screen acts on it. */
export const untilAnswered = ({ state }: { state: Attempts & { error: unknown } }) =>
  state.error !== null && failureKindOf(state.error) === 'refused' ? false : untilThere({ state });
