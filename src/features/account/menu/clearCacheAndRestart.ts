import { MixPanelEventNames } from '@/config/constants/eventNames';
import { appEventBus } from '@/config/names/appEventBus';
import { EVENT_NAMES } from '@/config/names/appEvents';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { appControl } from '@/platform/app-control';
import { clearLocalStorage } from '../clearLocalStorage';

/** Forgets what is stored here and in the web application, and starts anew. The user stays logged in. */
export async function clearCacheAndRestart() {
  trackEventOfUser(MixPanelEventNames.DELETE_CACHE_AND_RELOAD_CLICKED);
  appEventBus.emit(EVENT_NAMES.CLEAR_CACHE);
  await clearLocalStorage();
  appControl.restart();
}
