/**
 * The time limit of requests that have a code sent, or a check opened, by another service. They take their
 * time, and whoever gives up earlier gets a code without a screen to type it.
 */
export const CODE_SENDING_LIMIT_MS = 10_000;
