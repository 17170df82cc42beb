/*
 * Restarts the client in a browser by loading the page again.
 */
import type { RestartApp } from './contract';

export const restartApp: RestartApp = () => globalThis.location.reload();
