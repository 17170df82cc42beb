import { WRITE_AT_ONCE } from '../cache/writeAtOnce';
import { useApiMutation } from '../requests/useApiMutation';

/** A write that acts on the user's money: sent once and now, or not at all. */
export const useTradingMutation: typeof useApiMutation = (write) =>
  useApiMutation({ ...write, ...WRITE_AT_ONCE, retry: false });
