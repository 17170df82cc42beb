/*
 * Checks `SheetPresence` without an engine: each case is a list of steps by caller, user and
 * engine, and `play` records in one list what both sides are told. Order and repetition count, so
 * a missing, early or doubled call fails the case.
 */
import { SheetPresence } from './SheetPresence';

type Step =
  | 'caller opens'
  | 'caller closes'
  | 'back button'
  | 'is drawn'
  | 'is open'
  | 'has left'
  | 'is forgotten';

/** Takes a sheet through the steps. Returns what the engine and the caller are told. */
function play(steps: Step[]) {
  const calls: string[] = [];
  // Animated by default, so an opened sheet stays in `coming` until the step 'is drawn'.
  const presence = new SheetPresence();
  const sheet = { present: () => calls.push('present'), dismiss: () => calls.push('dismiss') };
  const actions: Record<Step, () => unknown> = {
    'caller opens': () => presence.open(sheet),
    'caller closes': () => presence.close(),
    'back button': () => presence.closeForUser(),
    'is drawn': () => presence.appeared(),
    'is open': () => presence.opened(),
    'has left': () => presence.closed() && calls.push('onClose'),
    'is forgotten': () => {
      // Both this step and 'has left' may report the user's closing. A doubled `onClose` would
      // show up in the list.
      if (presence.dismissed()) calls.push('onClose');
      // `dismissed` puts off its next look at the caller's wish to the next frame. Running the
      // timers lets that frame pass, so a waiting wish to open shows as a second 'present'.
      jest.runAllTimers();
    },
  };
  for (const step of steps) actions[step]();
  return calls;
}

// Must be in place before `play` runs, because `requestAnimationFrame` is faked along with the
// timers.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Take 'opened while it leaves': the second opening finds the phase `leaving` and only notes the
// wish. 'has left' reports nothing, 'is forgotten' sets `gone`, and the frame after it presents
// again.
it.each<[string, Step[], string[]]>([
  [
    'a swipe down is reported, the caller’s answer changes nothing',
    ['caller opens', 'is drawn', 'has left', 'caller closes', 'is forgotten'],
    ['present', 'onClose'],
  ],
  [
    'the back button counts as the user’s doing',
    ['caller opens', 'is drawn', 'back button', 'has left', 'caller closes', 'is forgotten'],
    ['present', 'dismiss', 'onClose'],
  ],
  [
    'the back button while it comes up: it does not come back',
    ['caller opens', 'is drawn', 'back button', 'is forgotten'],
    ['present', 'dismiss', 'onClose'],
  ],
  [
    'the back button before it is drawn',
    ['caller opens', 'back button', 'is drawn', 'is forgotten'],
    ['present', 'dismiss', 'onClose'],
  ],
  [
    'closed with its first move, which the engine misses',
    ['caller opens', 'is drawn', 'caller closes', 'is open', 'has left', 'is forgotten'],
    ['present', 'dismiss', 'dismiss'],
  ],
  [
    'closing by the caller is not reported',
    ['caller opens', 'is drawn', 'is open', 'caller closes', 'has left', 'is forgotten'],
    ['present', 'dismiss'],
  ],
  [
    'closed before it is drawn: waits, or the engine never shows it again',
    ['caller opens', 'caller closes', 'is drawn', 'has left', 'is forgotten', 'caller opens'],
    ['present', 'dismiss', 'present'],
  ],
  [
    'opened while it leaves: comes back',
    ['caller opens', 'is drawn', 'caller closes', 'caller opens', 'has left', 'is forgotten'],
    ['present', 'dismiss', 'present'],
  ],
  ['never opened', ['caller closes', 'back button'], []],
])('%s', (_name, steps, calls) => {
  expect(play(steps)).toEqual(calls);
});

it('leaves the back button to the screens when no sheet is open', () => {
  const presence = new SheetPresence();
  expect(presence.closeForUser()).toBe(false);
  presence.open({ present() {}, dismiss() {} });
  // Not drawn yet, but the press is taken: it is remembered, and `appeared` dismisses the sheet.
  expect(presence.closeForUser()).toBe(true);
  presence.appeared();
  presence.closed();
  // The phase is `leaving` here, which is enough to let the press go, even before `dismissed`.
  expect(presence.closeForUser()).toBe(false);
});
