/*
 * Tests the shared `i18n` instance together with the real text catalogue, language detector and
 * storage: which text a key finds, how a change of language is stored, and how mounted components
 * follow it. Every test works on the same instance and the same stored language, so a test that
 * switches either one depends on the clean-up after each test to start the next in English.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Trans, useTranslation } from 'react-i18next';
import { Text } from 'react-native';
import { STORAGE_KEYS } from '../names/storageKeys';
import { log } from '../reporting/log';
import * as storage from '../storage/keyValueStorage';
import { i18n, tFunc } from './i18n';

function Tabs() {
  // Two namespaces are given, but a key without a prefix is sought in 'markets' alone. 'tabs.home'
  // is not there, so its own path is shown, while 'common:tabs.home' names its namespace and is
  // found.
  const { t } = useTranslation(['markets', 'common']);
  return <Text>{`${t('tabs.spot')} ${t('tabs.home')} ${t('common:tabs.home')}`}</Text>;
}

const storedLanguage = () => storage.getItemFromStorage(STORAGE_KEYS.LANGUAGE, '');

// Mocks are restored first, so that the change back to English is stored by the real storage
// function and not by one that a test made to throw.
afterEach(async () => {
  jest.restoreAllMocks();
  await i18n.changeLanguage('en');
});

// Each row gives a key, its options and the exact English result. In the markup row, `a` goes in
// verbatim and `b` brings in the text '{{a}}', which is not filled a second time.
// 'user.constructor' must not find the member that every object inherits, so the default text
// wins.
it.each([
  ['the singular', 'trade:contract', { count: 1 }, 'Contract'],
  ['"_plural" for other counts', 'trade:contract', { count: 2 }, 'Contracts'],
  ['"_plural" for none', 'trade:contract', { count: 0 }, 'Contracts'],
  ['"_one"', 'common:contract', { count: 1 }, 'contract'],
  ['"_other"', 'common:contract', { count: 3 }, 'contracts'],
  ['the same text for all counts', 'common:stop', { count: 2 }, 'stop'],
  [
    'a plural form cited by name',
    'errors:user.invalid_psw_plural',
    { count: 1 },
    'Invalid password. 1 attempts left',
  ],
  ['a name with odd signs', 'authentication:loginT&C.rule', {}, '3(1)(b)'],
  [
    'an unfilled placeholder',
    'notifications:body.redirectingTo',
    {},
    'Redirecting to {{screen}}...',
  ],
  ['a value without content', 'common:redirectingIn', { time: undefined }, 'Redirecting in ...'],
  ['a tiny number', 'common:redirectingIn', { time: 1e-7 }, 'Redirecting in 0.0000001...'],
  [
    'a value that looks like markup, a citation and a placeholder',
    'common:noSuchText',
    { defaultValue: '{{a}}|{{ b }}', a: '<b>&$t(common:close)', b: '{{a}}' },
    '<b>&$t(common:close)|{{a}}',
  ],
  ['a missing text', 'errors:user.no_such_code', {}, 'user.no_such_code'],
  ['a code that every object has', 'errors:user.constructor', { defaultValue: 'Failed' }, 'Failed'],
  ['a code with signs of its own', 'errors:user.a:b, $t(c)?', {}, 'user.a:b, $t(c)?'],
  ['a branch', 'errors:user', { defaultValue: 'Failed' }, 'Failed'],
  ['a missing namespace', 'nowhere:close', {}, 'close'],
])('finds %s', (_name, key, options, text) => {
  expect(tFunc(key, options)).toBe(text);
});

// A regional code uses its base language: 'it-CH' with a count of 2 gives 'contratti'. English
// steps in for a single absent entry, for a namespace without Italian texts, and for 'fr', which
// has no texts at all, though `i18n.language` still reports 'fr'.
it.each([
  ['it', 'common:tabs.markets', {}, 'Mercati'],
  ['it-CH', 'common:contract', { count: 2 }, 'contratti'],
  ['it', 'authentication:passwordStatus.average', {}, 'Average'],
  ['it', 'notifications:title.requestFailed', {}, 'Request Failed'],
  ['fr', 'common:tabs.markets', {}, 'Markets'],
])('translates into %s: %s', async (language, key, options, text) => {
  await i18n.changeLanguage(language);
  expect(i18n.language).toBe(language);
  expect(tFunc(key, options)).toBe(text);
});

it('starts in English and stores that, whatever language was stored', () => {
  storage.setItemToStorage(STORAGE_KEYS.LANGUAGE, 'it');
  // An isolated registry runs the module's set-up again, now with 'it' in storage. The fixed
  // starting language wins over it and is written back through the detector.
  jest.isolateModules(() => {
    const started: typeof import('./i18n') = require('./i18n');
    expect(started.tFunc('common:tabs.markets')).toBe('Markets');
  });
  expect(storedLanguage()).toBe('en');
});

it('stores the chosen language, and changes it even when that fails', async () => {
  await i18n.changeLanguage('it');
  expect(storedLanguage()).toBe('it');

  const logged = jest.spyOn(log, 'error').mockImplementation();
  // The write throws inside the detector, which catches and logs the error, so the switch to
  // English still completes.
  jest.spyOn(storage, 'setItemToStorage').mockImplementation(() => {
    throw new Error('full');
  });
  await i18n.changeLanguage('en');
  expect(tFunc('common:tabs.markets')).toBe('Markets');
  expect(logged).toHaveBeenCalledWith('i18n:', 'Error setting language', expect.any(Error));
});

it('falls back to the stored language, or English, when a change names none', async () => {
  // Stored in capitals to show that the detector lower-cases what it reads: 'IT' becomes 'it'.
  storage.setItemToStorage(STORAGE_KEYS.LANGUAGE, 'IT');
  await i18n.changeLanguage();
  expect(i18n.language).toBe('it');

  storage.removeItemFromStorage(STORAGE_KEYS.LANGUAGE);
  await i18n.changeLanguage();
  expect(i18n.language).toBe('en');
});

it('redraws screens in the new language and looks in their first namespace only', async () => {
  render(<Tabs />);
  expect(screen.getByText('Spot tabs.home Home')).toBeTruthy();

  // `act` lets the redraw caused by the change finish before the text is looked up.
  await act(() => i18n.changeLanguage('it'));
  expect(screen.getByText('Punto tabs.home Home')).toBeTruthy();
});

it('puts texts into the slots of a rich text, values unchanged', () => {
  // The children of `Trans` are slots filled by position, counted from 0. The value contains what
  // looks like the tag of slot 1, yet it must appear as plain text inside slot 0.
  render(
    <Text>
      <Trans i18nKey="authentication:agreeToTerms" values={{ exchangeName: '<1>A & B</1>' }}>
        <Text testID="agree" />
        <Text testID="terms" />
      </Trans>
    </Text>,
  );
  expect(screen.getByTestId('agree')).toHaveTextContent('I agree to the <1>A & B</1>');
  expect(screen.getByTestId('terms')).toHaveTextContent('Terms of Use');
});
