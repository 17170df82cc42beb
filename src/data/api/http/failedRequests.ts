import { create } from 'zustand';

/** Requests in a row that brought nothing, because no answer came or the servers had failed. */
export const useFailedRequests = create(() => ({ count: 0, wasAnswered: true }));

const FIRST_SERVER_FAULT = 500;

/** Without a status no answer came. */
export function requestEnded(status: number | undefined) {
  const wasAnswered = status !== undefined;
  const isOfUse = wasAnswered && status < FIRST_SERVER_FAULT;
  useFailedRequests.setState(({ count }) => ({ count: isOfUse ? 0 : count + 1, wasAnswered }));
}
