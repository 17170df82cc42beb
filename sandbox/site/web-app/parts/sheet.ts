/*
 * Opens a dialog over the page and gives back the function that closes it. The close button, a
 * press beside the dialog, the client's message and the end of the caller's signal all lead to
 * that same function. The confirmation is such a sheet with one more button.
 */
import { listenToClient, sendToClient } from '../bridge/clientBridge';
import { el, icon } from '../dom';

/** A dialog from the bottom edge. The phone's back button closes it, which the client has to know. */
export function openSheet(title: string, content: HTMLElement, signal: AbortSignal): () => void {
  const life = new AbortController();
  const close = () => {
    if (life.signal.aborted) return;
    // Ends both the listening to the client and the listener on the caller's signal.
    life.abort();
    sheet.remove();
    sendToClient('WEBVIEW_BACK_ENABLED', { enabled: false, closeModal: false });
  };
  const sheet = el(
    'div',
    {
      class: 'sheet',
      onclick: (event) => {
        // Presses inside the dialog bubble up to here too, but with another target.
        if (event.target === sheet) close();
      },
    },
    el(
      'section',
      { role: 'dialog', 'aria-modal': 'true', 'aria-label': title, testId: 'web-sheet' },
      el(
        'header',
        {},
        el('h2', {}, title),
        el(
          'button',
          { class: 'plain', 'aria-label': 'Close', testId: 'web-sheet-close', onclick: close },
          icon('M6 6l12 12M18 6 6 18'),
        ),
      ),
      content,
    ),
  );
  document.body.append(sheet);
  sendToClient('WEBVIEW_BACK_ENABLED', { enabled: false, closeModal: true });
  listenToClient(({ name }) => {
    if (name === 'CLOSE_MODAL') close();
  }, life.signal);
  signal.addEventListener('abort', close, { signal: life.signal });
  return close;
}

/** Asks before something that cannot be taken back. */
export function confirmInSheet(
  { title, text, action }: { title: string; text: string; action: string },
  signal: AbortSignal,
  confirmed: () => void,
): void {
  const close = openSheet(
    title,
    el(
      'div',
      { class: 'stack' },
      el('p', { class: 'soft' }, text),
      el(
        'button',
        {
          class: 'main',
          testId: 'web-confirm',
          onclick: () => {
            // Closing comes first, so that a sheet opened by the callback reports itself to the
            // client after this one has signed off.
            close();
            confirmed();
          },
        },
        action,
      ),
    ),
    signal,
  );
}
