/** How long requests wait for their answer. */
export const USUAL_LIMIT_MS = 5000;

/**
 * Where the exchange itself asks another service, to send a code or to open a check. Whoever gives up
 * earlier gets a code without a screen to type it.
 */
export const OTHER_SERVICE_LIMIT_MS = 10_000;

/** For what takes long on a slow line, and would be given up again and again. */
export const SLOW_LINE_LIMIT_MS = 30_000;
