/*
 * Logs a user in by password, Google or, outside the client, a QR code, and asks for a second code
 * where the exchange wants one. Password, Google and code answers all go through one receiver,
 * which either finishes the login or puts up the code form, and that form reports to the same
 * receiver. Finishing tells the client, starts the session and then opens the next page. A user
 * who is already logged in gets a link to trading in place of the forms.
 */
import { isInClient, listenToClient, sendToClient } from '../bridge/clientBridge';
import { el, fill } from '../dom';
import { refusalText } from '../exchange/refusalText';
import { post } from '../exchange/request';
import { qrLogin } from '../parts/qrLogin';
import { toast } from '../parts/toast';
import { openPage, type Page, type PageRequest } from '../router';
import { currentUser, startSession, type User } from '../session';

/**
 * What the exchange answers when a password or Google token is not enough. The token has to go
 * back with the typed code, and "code" says which kind of code is wanted.
 */
interface SecondStep {
  pre_2fa_token: string;
  code: string;
}

/** The bot check of the real site has no counterpart here: any text passes. */
const CHECKED = { recaptcha_response: 'web-application' };
const DEMO = { email: 'demo@example.com', password: 'demo-pass' };

export function loginPage({ query, signal }: PageRequest): Page {
  const content = el('main', { class: 'login' });
  const wanted = query.get('return');
  const user = currentUser();

  // The session is started before a page is opened, because pages look up the current user while
  // they are being built.
  const finish = (next: User) => {
    // The client leads to its own home unless the user came from a page and wants back there.
    sendToClient('USER_AUTHORIZED', { user: next, navigateToHome: !wanted });
    sendToClient('LOGIN_NOTIFICATION_SUCCESS', { user_id: next.id, token: next.token });
    startSession(next);
    // Only a path on this site is opened. In the client, a login without a wanted page opens
    // nothing here, since the client was just asked to lead to its home.
    if (wanted?.startsWith('/')) openPage(wanted);
    else if (!isInClient()) openPage('/home');
  };
  const receive = (result: User | SecondStep) => {
    // The user has left the form, or the client has told of a login made there meanwhile.
    if (signal.aborted) return;
    // A finished login has a "token" and a second step has only "pre_2fa_token", so this key tells
    // the two apart. Handing the receiver on lets one code be followed by a request for another.
    if ('token' in result) finish(result);
    else fill(content, brand('Enter your code'), codeForm(result, signal, receive));
  };

  listenToClient(({ name, data }) => {
    if (name !== 'OAUTH_SIGNIN_RESPONSE') return;
    const answer = data as { provider?: string; status?: string; data?: { idToken?: string } };
    const token = answer.data?.idToken;
    // A success without an id token is treated as a failure, as there would be nothing to send to
    // the exchange.
    if (answer.status === 'success' && token) {
      send('/v2/oauth/register', { oauth: 'google', oauth_token: token }, receive);
    } else toast('The Google sign-in did not succeed.', 'bad');
  }, signal);

  if (user) {
    fill(
      content,
      brand('You are logged in'),
      el('p', { class: 'soft' }, user.email),
      el('a', { class: 'main', href: '/app/trade' }, 'Trade'),
    );
  } else {
    // The QR login passes a complete user straight to the end, without the receiver and its second
    // step.
    const code = !isInClient() && qrLogin(signal, finish);
    fill(content, brand('Log in'), passwordForm(receive), code);
  }
  return { title: 'Log in', content };
}

const brand = (title: string) =>
  el(
    'header',
    {},
    el('img', { src: '/pictures/mark.svg', width: 40, height: 40, alt: '' }),
    el('h1', {}, title),
  );

function passwordForm(receive: (result: User | SecondStep) => void): HTMLElement {
  const email = field('E-mail', 'web-email', { type: 'email', autocomplete: 'username' });
  const password = field('Password', 'web-password', {
    type: 'password',
    autocomplete: 'current-password',
  });
  return el(
    'form',
    {
      class: 'stack',
      onsubmit: (event) => {
        // Otherwise the browser would submit the form itself and load the page anew.
        event.preventDefault();
        const login = { email: email.input.value.trim(), password: password.input.value };
        send('/v2/login', { ...login, ...CHECKED, device_id: '' }, receive);
      },
    },
    email.element,
    password.element,
    el('button', { class: 'main', testId: 'web-login' }, 'Log in'),
    isInClient() &&
      el(
        'button',
        {
          type: 'button',
          class: 'second',
          testId: 'web-google',
          // This only asks the client to begin. The answer comes later as OAUTH_SIGNIN_RESPONSE,
          // to the listener that the page has set up.
          onclick: () => sendToClient('OAUTH_BUTTON_CLICKED', { provider: 'google' }),
        },
        'Continue with Google',
      ),
    el(
      'button',
      {
        type: 'button',
        class: 'quiet',
        testId: 'web-fill-demo',
        // Fills in the fields but sends nothing, so the demo login takes the same way as a typed
        // one.
        onclick: () => {
          email.input.value = DEMO.email;
          password.input.value = DEMO.password;
        },
      },
      'Fill in the demo login',
    ),
    isInClient() &&
      el(
        'p',
        { class: 'soft' },
        'New here? ',
        el(
          'button',
          {
            type: 'button',
            class: 'quiet',
            testId: 'web-signup',
            onclick: () => sendToClient('SIGNUP_CLICKED', { path: '/trade' }),
          },
          'Open an account',
        ),
      ),
  );
}

function codeForm(
  step: SecondStep,
  signal: AbortSignal,
  receive: (result: User | SecondStep) => void,
): HTMLElement {
  // "mfa_code" shows only the authenticator's field, and "phone_otp" only the field for the sent
  // code. Another value that contains "mfa" shows both fields. The path follows the same order:
  // authenticator first, then phone, and mail for whatever is left.
  const wantsAuthenticator = step.code.includes('mfa');
  const wantsCode = step.code !== 'mfa_code';
  const numeric = { inputmode: 'numeric', maxlength: 6, autocomplete: 'one-time-code' };
  const code = field('Code from your mail or phone', 'web-code', numeric);
  const authenticator = field('Code from your authenticator', 'web-mfa-code', numeric);
  const path = wantsAuthenticator
    ? '/v2/login/mfa_auth'
    : step.code === 'phone_otp'
      ? '/v2/login/login_with_phone_otp'
      : '/v2/login_with_email_code';
  // The code is only put into the field, and the user still has to press Continue.
  if (step.code.startsWith('phone')) readSms(signal, (text) => (code.input.value = text));
  return el(
    'form',
    {
      class: 'stack',
      onsubmit: (event) => {
        event.preventDefault();
        // The one typed code is sent under both the mail and the phone name, so the form need not
        // know which applies. A field that is not shown goes along empty. Though marked as
        // required, it cannot block the form, as it is never part of it.
        const codes = {
          pre_2fa_token: step.pre_2fa_token,
          email_otp: code.input.value,
          phone_otp: code.input.value,
          mfa_code: authenticator.input.value,
        };
        send(path, { ...codes, ...CHECKED }, receive);
      },
    },
    wantsCode && code.element,
    wantsAuthenticator && authenticator.element,
    el('button', { class: 'main', testId: 'web-login' }, 'Continue'),
    step.code.startsWith('phone') &&
      window.parent.__receiveTextMessage &&
      el(
        'button',
        {
          type: 'button',
          class: 'quiet',
          testId: 'web-receive-sms',
          onclick: () => window.parent.__receiveTextMessage?.('123456 is your code.'),
        },
        'Receive the message',
      ),
  );
}

/** The client can read the message with the code, if the user lets it. */
function readSms(signal: AbortSignal, received: (code: string) => void): void {
  // Listening begins before the client is asked, so that a quick answer is not missed. When the
  // page is left, the client is told to stop waiting for a message.
  listenToClient(({ name, data }) => {
    if (name === 'MOBILE_OTP_RECEIVED') received(String((data as { otp?: string }).otp ?? ''));
  }, signal);
  signal.addEventListener('abort', () => sendToClient('REMOVE_OTP_LISTENER'));
  sendToClient('FETCH_OTP_FROM_SMS');
}

/**
 * Gives back the input for reading its value and the label for placing it in a form. The
 * attributes come last, so a caller can override "required".
 */
function field(label: string, testId: string, attributes: Record<string, unknown>) {
  const input = el('input', { required: true, testId, ...attributes });
  return { input, element: el('label', { class: 'field' }, label, input) };
}

/**
 * After a refusal the form stays as it was, with what the user has typed, and only a toast
 * appears.
 */
function send(path: string, body: object, receive: (result: User | SecondStep) => void): void {
  post<User | SecondStep>(path, body).then(receive, (error) => toast(refusalText(error), 'bad'));
}
