import { DEMO_PASSWORD } from '../sandbox/world/users';
import type { Client } from './openClient';

/** Another user logs in on the hosted page, which tells the client, while a native screen may lie over it. */
export async function logInOnPage({ context, page, sandbox }: Client, email: string) {
  const answer = await context.request.post(`${sandbox.origin}/v2/login`, {
    data: { email, password: DEMO_PASSWORD, recaptcha_response: 'human' },
  });
  const { result: user } = await answer.json();
  const message = { messageType: 'USER_AUTHORIZED', payload: { user, navigateToHome: false } };
  const hosted = page.getByTestId('main-web-view').frameLocator('iframe');
  await hosted.locator('body').evaluate((_body, text) => {
    const host = window as unknown as { ReactNativeWebView: { postMessage(text: string): void } };
    host.ReactNativeWebView.postMessage(text);
  }, JSON.stringify(message));
}
