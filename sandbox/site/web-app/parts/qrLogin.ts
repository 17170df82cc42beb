/*
 * Shows a login code and waits until it has been approved. Each code brings its own token, which
 * the loop then polls for until a user comes back, the exchange refuses, or the signal is aborted.
 * A refusal swaps the code for a button that starts over with a fresh one.
 */
import { el, fill } from '../dom';
import { get, post, Refused } from '../exchange/request';
import type { User } from '../session';

const ASK_AGAIN_MS = 1000;

/** A code that logs this computer in once a phone that is logged in has approved it. */
export function qrLogin(signal: AbortSignal, finish: (user: User) => void): HTMLElement {
  const element = el('section', { class: 'stack qr-login' });

  async function showCode() {
    const { token, drawing } = await post<{ token: string; drawing: string }>(
      '/v2/login/qrcode/new_token',
      {},
    );
    const picture = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
    fill(
      element,
      el('img', { src: picture, alt: 'Login code', testId: 'web-qr-code', 'data-token': token }),
      el('p', { class: 'soft' }, 'Or scan this code with the app on your phone.'),
    );
    waitForApproval(token);
  }

  async function waitForApproval(token: string) {
    while (!signal.aborted) {
      await new Promise((resolve) => setTimeout(resolve, ASK_AGAIN_MS));
      try {
        const user = await get<User | null>(`/v2/login/qrcode/session?token=${token}`);
        // The signal is looked at again because the page may have been left while the request was
        // under way.
        if (user && !signal.aborted) return finish(user);
      } catch (error) {
        // Without a connection the code is still good.
        if (error instanceof Refused) return showEnd();
      }
    }
  }

  const showEnd = () =>
    fill(
      element,
      el('p', { class: 'soft', testId: 'web-qr-expired' }, 'This code has run out.'),
      el('button', { type: 'button', class: 'quiet', onclick: start }, 'Show a new one'),
    );
  // Catches only a failed request for a code; the polling is not awaited and deals with its own
  // errors.
  const start = () => void showCode().catch(showEnd);
  start();
  return element;
}
