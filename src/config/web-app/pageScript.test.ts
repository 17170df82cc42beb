/*
 * Runs each generated script against a fake `window` and compares what reaches `postMessage` with
 * the data that went in.
 */
import { generateOnMessageFunction } from './pageScript';

/** What the page receives when the script runs in it. */
function messageOf(script: string) {
  const postMessage = jest.fn();
  // `window` is the script's only parameter. No test passes an origin, so the script never reads
  // `location`.
  new Function('window', script)({ postMessage });
  return postMessage.mock.calls;
}

it.each([
  ['data', { route: '/home', type: 'NAVIGATE' }],
  ['no data', null],
  [
    'text that tries to end the script',
    { name: `</script><script>alert(1)</script>'"\`\\ \u2028\u2029` },
  ],
])('hands the page %s as it is', (_name, data) => {
  const script = generateOnMessageFunction('NAVIGATE', data);
  expect(messageOf(script)).toEqual([
    [{ payload: { data, name: 'NAVIGATE' }, type: 'RN_MESSAGE_EVENTS' }, '*'],
  ]);
  // The raw characters must be gone from the script text, although the page still receives them.
  expect(script).not.toMatch(/[<\u2028\u2029]/);
  expect(script).toMatch(/true;$/);
});

it('leaves absent data out', () => {
  const [[message]] = messageOf(generateOnMessageFunction('LOGOUT'));
  expect(Object.keys(message.payload)).toEqual(['name']);
});
