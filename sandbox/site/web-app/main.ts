import { listenToClient, openBridge, sendToClient } from './bridge/clientBridge';
import { followClient } from './bridge/followClient';
import { pageFor } from './pages/pageFor';
import { showPage, startRouter } from './router';
import { onSessionChange } from './session';
import { startTheme } from './theme';

startTheme();
openBridge();
listenToClient(followClient);
startRouter(pageFor);
onSessionChange(showPage);
sendToClient('APP_LOADED');
