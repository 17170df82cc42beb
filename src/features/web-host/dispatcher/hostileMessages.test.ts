import fc from 'fast-check';
import { WEB_VIEW_URL } from '@/config/environment/environment';
import { MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { i18n } from '@/config/texts/i18n';
import { useUserStore } from '@/data/api/session/userStore';
import { appReview } from '@/platform/app-review';
import { engagement } from '@/platform/engagement';
import { files } from '@/platform/files';
import { googleSignIn } from '@/platform/google-sign-in';
import { kycSdk } from '@/platform/kyc-sdk';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import { share } from '@/platform/share';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { dispatchPageMessage } from './dispatchPageMessage';
import { posted, scriptedHost } from './testing/scriptedHost';

const changes: string[] = [];
const noting = (name: string) => () => void changes.push(name);

const host = scriptedHost((call) => changes.push(call));

const text = 'text';
/** Each name, with a payload that the web application could send. */
const GOOD_PAYLOADS: Record<string, Record<string, unknown>> = {
  ...Object.fromEntries(Object.values(MESSAGE_TYPE).map((name) => [name, {}])),
  LOGIN_CLICKED: { path: text },
  SIGNUP_CLICKED: { path: text },
  USER_AUTHORIZED: { user: { id: 7, token: text }, navigateToHome: true },
  LOGIN_NOTIFICATION_SUCCESS: { user_id: 7, token: text },
  SIGNUP_NOTIFICATION_SUCCESS: { user_id: 7, token: text },
  OAUTH_BUTTON_CLICKED: { provider: 'google' },
  OPEN_LINK_IN_EXTERNAL_BROWSER: { url: 'https://elsewhere.test' },
  THEME_CHANGE: { theme: 'indian_light' },
  LOCALE_CHANGE: { locale: 'IT' },
  FILE_DOWNLOAD_REQUEST: { url: 'https://elsewhere.test/a.pdf', fileName: 'a.pdf' },
  IMAGE_DOWNLOAD_REQUEST: { url: 'https://elsewhere.test/a.png', fileName: 'a.png' },
  BLOB_DOWNLOAD_REQUEST: { data: text, filename: 'a.csv' },
  STORE_BASE64_IMAGES_IN_MEDIA: { data: 'AAAA', fileName: 'a.png' },
  LAUNCH_REACT_NATIVE_SHARE_SINGLE: { social: 'whatsapp' },
  LAUNCH_HYPERVERGE_SDK_KYC: { workflowId: text, transactionId: text },
  LAUNCH_IDFY_KYC_WEBVIEW: { url: 'https://elsewhere.test' },
};
const names = Object.keys(GOOD_PAYLOADS);
/** These the client takes from every page. */
const OPEN: string[] = [MESSAGE_TYPE.HISTORY, MESSAGE_TYPE.CONSOLE];

const own = new URL(WEB_VIEW_URL);

const noise = fc
  .oneof(
    fc.string(),
    fc.json(),
    fc.constantFrom('null', '[]', '{}', '{"messageType":"LOGOUT"', '"LOGOUT"', '['.repeat(50_000)),
  )
  .map((line) => ({ text: line, pageAddress: own.href, isFromOurFrame: true }));

const unknownName = fc
  .tuple(
    fc.oneof(
      fc.constantFrom('__proto__', 'constructor', 'toString', 'logout', 'LOGOUT ', 'VERSION'),
      fc.jsonValue().filter((name) => !names.includes(name as string)),
    ),
    fc.jsonValue(),
  )
  .map(([name, payload]) => posted(name, payload));

const noRecord = fc.oneof(
  fc.string(),
  fc.integer(),
  fc.boolean(),
  fc.constant(null),
  fc.array(fc.jsonValue()),
);

/** A message whose payload is no record, or whose first field is none of the kinds that it can be. */
const wrongPayload = fc
  .tuple(
    fc.constantFrom(
      ...Object.entries(GOOD_PAYLOADS).filter(([, payload]) => Object.keys(payload).length > 0),
    ),
    noRecord,
    fc.oneof(fc.boolean(), fc.array(fc.jsonValue()), fc.record({ x: fc.jsonValue() })),
    fc.boolean(),
  )
  .map(([[name, good], otherPayload, otherField, isFieldWrong]) => {
    const [field = ''] = Object.keys(good);
    const user = { id: otherField };
    const wrong = { ...good, [field]: field === 'user' ? user : otherField };
    return posted(name, isFieldWrong ? wrong : otherPayload);
  });

const fromElsewhere = fc
  .tuple(
    fc.constantFrom(...names.filter((name) => !OPEN.includes(name))),
    fc.oneof(
      fc.webUrl(),
      fc.constantFrom(
        `${own.origin}.elsewhere.test/app/home`,
        `https://elsewhere.test/${own.href}`,
        `https://${own.host}@elsewhere.test/`,
        own.href.replace(/^https?/, 'ftp'),
        'data:text/html,hello',
        'about:blank',
        'null',
        '',
      ),
    ),
  )
  .map(([name, pageAddress]) => posted(name, GOOD_PAYLOADS[name], pageAddress));

const fromOtherFrame = fc
  .constantFrom(...names)
  .map((name) => ({ ...posted(name, GOOD_PAYLOADS[name]), isFromOurFrame: false }));

/** What nobody reports when it changes. */
const memory = () =>
  JSON.stringify([webViewObjects, host.done, entriesOf(localStorage), entriesOf(sessionStorage)]);
const entriesOf = (storage: Storage) =>
  Array.from({ length: storage.length }, (_, index) => storage.getItem(storage.key(index) ?? ''));

beforeAll(() => {
  const services = {
    appReview,
    engagement,
    files,
    googleSignIn,
    kycSdk,
    links,
    permissions,
    share,
  };
  for (const [name, service] of Object.entries(services)) {
    for (const [call, value] of Object.entries(service ?? {})) {
      if (typeof value === 'function') {
        jest
          .spyOn(service as never, call as never)
          .mockImplementation(noting(`${name}.${call}`) as never);
      }
    }
  }
  useUserStore.subscribe(noting('user'));
  useWebViewStore.subscribe(noting('web view'));
  i18n.on('languageChanged', noting('language'));
});

it('leaves the client as it is, whatever comes', async () => {
  const before = memory();
  await fc.assert(
    fc.asyncProperty(
      fc.oneof(noise, unknownName, wrongPayload, fromElsewhere, fromOtherFrame),
      async (message) => {
        await dispatchPageMessage(message, host);
        expect(changes).toEqual([]);
        expect(memory()).toBe(before);
      },
    ),
    { numRuns: 10_000 },
  );
});

it('would notice a change', async () => {
  const before = memory();
  await dispatchPageMessage(posted('LOCALE_CHANGE', { locale: 'IT' }), host);
  expect(changes).toEqual(['language']);
  expect(memory()).not.toBe(before);
});
