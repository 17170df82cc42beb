import { listenToClient, openBridge, sendToClient } from './bridge/clientBridge';
import { followClient } from './bridge/followClient';
import { pageFor } from './pages/pageFor';
import { loadPreferences } from './preferences';
import { pathNow, showPage, startRouter } from './router';
import { currentUser, onSessionChange } from './session';
import { startTheme } from './theme';

startTheme();
openBridge();
listenToClient(followClient);
startRouter(pageFor);
onSessionChange((former) => {
  // A renewed login leaves a half-filled order alone. Only the developer page is drawn with the token.
  const isOtherUser = currentUser()?.id !== former?.id;
  if (isOtherUser || pathNow().startsWith('/developer')) showPage();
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
