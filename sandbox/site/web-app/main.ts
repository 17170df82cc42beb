import { listenToClient, openBridge, sendToClient } from './bridge/clientBridge';
import { followClient } from './bridge/followClient';
import { pageFor } from './pages/pageFor';
import { loadPreferences } from './preferences';
import { showPage, startRouter } from './router';
import { currentUser, onSessionChange } from './session';
import { startTheme } from './theme';

/** What would be lost, or move from under the user's thumb: an order, a dialog, the button of a position. */
const IN_USE = 'form, .sheet, .holdings button';

startTheme();
openBridge();
listenToClient(followClient);
startRouter(pageFor);
onSessionChange((former) => {
  const isRenewed = currentUser()?.id === former?.id;
  // Other pages have read their data once, and this brings them up to date.
  if (!isRenewed || !document.querySelector(IN_USE)) showPage();
});
onSessionChange(loadPreferences);
loadPreferences();
sendToClient('APP_LOADED');

// While a native screen is in front the browser fetches no fonts, and the first texts would come late.
setTimeout(() => {
  for (const name of ['Regular', 'SemiBold']) {
    // Without a connection the texts stay in the browser's own font.
    document.fonts.load(`14px Aileron-${name}`).catch(() => {});
  }
}, 500);
