const POLL_MS = 5000;

/** Market data polls only while its screen asks for it, and never in the background. */
export const refetchInterval = (shouldPoll?: boolean, intervalMs = POLL_MS): number | false =>
  shouldPoll ? intervalMs : false;
