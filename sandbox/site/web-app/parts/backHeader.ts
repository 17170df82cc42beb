import { isInClient, sendToClient } from '../bridge/clientBridge';
import { el, icon } from '../dom';
import { isFromPage } from '../router';

/** The head of a page that leads back to where it was opened, which may be a native screen. */
export const backHeader = (title: string) =>
  el(
    'header',
    { class: 'title' },
    el(
      'button',
      {
        class: 'plain',
        'aria-label': 'Back',
        testId: 'web-back',
        onclick: () =>
          isInClient() && !isFromPage() ? sendToClient('GO_TO_HOME', {}) : navigation.back(),
      },
      icon('M19.5 12h-15M11 5.5 4.5 12l6.5 6.5'),
    ),
    el('h1', {}, title),
  );
