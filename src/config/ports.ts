import type { SessionUser } from './names/sessionUser';

export interface MobileInfo {
  carrier?: string;
  /** Brand, model and system version in one text. */
  device?: string;
  networkMode?: string;
}

/** What config reads from stores of later rooms. */
export interface ConfigPorts {
  /** The logged-in user; an empty record when nobody is. */
  getUserDetails(): SessionUser;
  /** Calls back when the user may have changed. Returns the way to stop. */
  subscribeToUser(onChange: () => void): () => void;
  /** Empty until the device has been looked at. */
  getMobileInfo(): MobileInfo;
}

const NOBODY: SessionUser = {};

export const configPorts: ConfigPorts = {
  getUserDetails: () => NOBODY,
  subscribeToUser: () => () => {},
  getMobileInfo: () => ({}),
};

/** Called once at start-up, before the first screen. */
export function registerConfigPorts(ports: ConfigPorts) {
  Object.assign(configPorts, ports);
}
