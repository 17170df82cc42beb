import { create } from 'zustand';
import type { ApiError } from './ApiError';
import { failureKindOf } from './failureKind';

/** Requests in a row that brought nothing: no answer came, or none of the exchange's own. */
export const useFailedRequests = create(() => ({ count: 0, wasAnswered: true }));

/** Without a failure it has succeeded. A refusal is of use as well: the exchange is there. */
export function requestEnded(failure?: ApiError) {
  const isOfUse = failure === undefined || failureKindOf(failure) === 'refused';
  const wasAnswered = isOfUse || failure.status !== undefined;
  useFailedRequests.setState(({ count }) => ({ count: isOfUse ? 0 : count + 1, wasAnswered }));
}
