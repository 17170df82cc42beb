import { isInClient, sendToClient } from '../bridge/clientBridge';
import { el, icon } from '../dom';

/** The head of a page that a native screen may have opened, and that leads back to it. */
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
        onclick: () => (isInClient() ? sendToClient('GO_TO_HOME', {}) : history.back()),
      },
      icon('M19.5 12h-15M11 5.5 4.5 12l6.5 6.5'),
    ),
    el('h1', {}, title),
  );
