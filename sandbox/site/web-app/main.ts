import { listenToClient, openBridge, sendToClient } from './bridge/clientBridge';
import { followClient } from './bridge/followClient';
import { pageFor } from './pages/pageFor';
import { loadPreferences } from './preferences';
import { showPage, startRouter } from './router';
import { onSessionChange } from './session';
import { startTheme } from './theme';

startTheme();
openBridge();
listenToClient(followClient);
startRouter(pageFor);
onSessionChange(showPage);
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
