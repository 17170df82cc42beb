/*
 * Restarts the client on a phone by having Expo reload the app.
 */
import { reloadAppAsync } from 'expo';
import type { RestartApp } from './contract';

export const restartApp: RestartApp = () => {
  reloadAppAsync('Asked for by the client');
};
