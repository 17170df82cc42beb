import { isDevMode } from '../environment/appConstants';
import { createLogger } from './createLogger';

/** For native screens, calculations and the data layer. Release builds write nothing. */
export const log = createLogger(isDevMode);

/** For start-up, push, bridge, downloads, the web view and the asynchronous store. */
export const shellLog = createLogger(isDevMode, { mixpanel: 'cyan' });
