/*
 * Checks the toast helpers down to the call that would reach the native toast library. That
 * library is mocked, so each card shown is only recorded as an element with its options. The tests
 * trigger a toast, then render the recorded element to compare its texts, id and duration, or
 * assert that nothing was recorded. The hooks can be called outside a component here because they
 * merely pick a constant set of functions and use no React state.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { toast } from 'sonner-native';
import { log } from '@/config/reporting/log';
import { SmR } from '../text/Text';
import { handleErrorToast } from './handleErrorToast';
import { ToastNotifications } from './ToastNotifications';
import { useOrderApisToasts } from './useOrderApisToasts';
import { toastCards } from './useToast';

// Jest hoists this call above the imports, so the toast modules load with the fake. It has just
// the two functions that cards use.
jest.mock('sonner-native', () => ({ toast: { custom: jest.fn(), dismiss: jest.fn() } }));
const custom = jest.mocked(toast.custom);
const logError = jest.spyOn(log, 'error').mockImplementation();

// Clears the recorded calls but keeps the silent implementation of the log spy, so call counts
// start at zero in each test.
beforeEach(() => jest.clearAllMocks());

/** What the user reads on the card shown last, with its options. */
function lastCard() {
  // Without a recorded call both defaults apply and the result is undefined, which makes a matcher
  // that expects a card fail instead of the destructuring.
  const [card, { id, duration } = {}] = custom.mock.lastCall ?? [];
  if (!card) return undefined;
  render(card as ReactElement);
  const textOf = (name: string) => screen.queryByTestId(name)?.props.children;
  return { title: textOf('toast-title'), message: textOf('toast-message'), id, duration };
}

describe('toastCards', () => {
  // An undefined duration falls through to a default: 8000 is set by toastCards.error, while
  // success passes undefined on and gets the 5000 of showGlobalToast.
  it.each([
    ['error', undefined, 8000],
    ['success', undefined, 5000],
    ['success', 1500, 1500],
    ['error', 2000, 2000],
  ] as const)('%s with a duration of %s stays %s ms', (kind, duration, ms) => {
    toastCards[kind]('Title', 'Message', duration);
    expect(lastCard()).toMatchObject({ title: 'Title', message: 'Message', duration: ms });
  });

  // The upper bound of the random draw is exclusive, so 1000 is the highest id. A missing id would
  // become NaN and fail both comparisons.
  it('takes a number as id when there is none', () => {
    toastCards.info('Title');
    const id = Number(lastCard()?.id);
    expect(id).toBeGreaterThanOrEqual(1);
    expect(id).toBeLessThanOrEqual(1000);
  });
});

it('draws an element as message and leaves the cross out on request', () => {
  render(<ToastNotifications message={<SmR>Element</SmR>} showDimissButton={false} />);
  expect(screen.getByText('Element')).toBeTruthy();
  expect(screen.queryByTestId('toast-message')).toBeNull();
  expect(screen.queryByTestId('dismiss-toast/iconButton')).toBeNull();
});

describe('handleErrorToast', () => {
  const general = /^There is an issue in processing your request/;

  // The last two rows have no notice, so their id is a random number rather than a fixed name. A
  // string given to stringMatching becomes a pattern, so it matches as a part of the text too.
  it.each([
    ['bad_schema', 'change-margin', 'Error', general, 'bad-schema'],
    ['invalid_captcha', 'verify-attributes', 'Error', /^Invalid captcha/, 'invalid-captcha'],
    ['unauthorized', undefined, 'Unauthorized', /not authorized/, 'un-authorized'],
    ['internal_server_error', undefined, 'Error', /issue with our servers/, 'server-error'],
    ['unauth-query', undefined, /session has expired/, /^Unauthorized Request$/, 'unauth-query'],
    ['unheard_of', 'change-margin', 'Error', general, /^\d+$/],
    [undefined, 'change-margin', 'Error', general, /^\d+$/],
  ])('%s from %s', (code, mutationKey, title, message, id) => {
    handleErrorToast(code, mutationKey);
    expect(lastCard()).toEqual({
      title: expect.stringMatching(title),
      message: expect.stringMatching(message),
      id: expect.stringMatching(id),
      duration: 5000,
    });
  });

  // The last column counts log lines. A code with a notice returns before the log call, hence 0,
  // while other codes are logged even when no card is shown, hence 1.
  it.each([
    ['the profile screen shows it', 'bad_schema', 'user-profile', 0],
    ['the refused order shows it', 'bad_schema', 'place-order', 0],
    ['a login code', 'user_not_found', 'user-login', 1],
    ['a silent request', 'unheard_of', 'place-order', 1],
    ['a request without a key', 'unheard_of', undefined, 1],
    ['what the client sends by itself', 'internal_server_error', 'update-stories', 0],
  ])('shows nothing: %s', (_name, code, mutationKey, logLines) => {
    handleErrorToast(code, mutationKey);
    expect(custom).not.toHaveBeenCalled();
    expect(logError).toHaveBeenCalledTimes(logLines);
  });
});

describe('useOrderApisToasts', () => {
  // The rows cover the order of the checks: a size of 0 is still reported, 33.37 is cut to 33.3
  // rather than rounded to 33.4, and a missing context ends in the general text.
  it.each([
    ['leverage_limit_exceeded', { max_allowed_order_size: 0 }, /is 0 contracts/],
    ['leverage_limit_exceeded', { max_allowed_leverage: 33.37 }, /is 33\.3x/],
    ['leverage_limit_exceeded', undefined, /^There is an issue/],
    ['unsupported', undefined, /^Failed to update leverage/],
  ])('%s with %j', (code, context, message) => {
    useOrderApisToasts().handleErrorToast({ code, context });
    expect(lastCard()).toMatchObject({
      title: 'Request Failed',
      message: expect.stringMatching(message),
    });
  });

  it('keeps quiet about other codes', () => {
    useOrderApisToasts().handleErrorToast({ code: 'insufficient_margin' });
    expect(custom).not.toHaveBeenCalled();
  });
});
