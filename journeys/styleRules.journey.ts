/*
 * Guards against styles that lose their rules as screens mount and unmount. It notes which classes
 * lack a rule when the account screen is first open, then closes and opens that screen again and
 * again and expects the same list each time.
 */
import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

let client: Client;
afterEach(async () => {
  await client.close();
  expect(client.faults).toEqual([]);
});

/** Classes of drawn elements that no rule speaks of. A text, because the compiler would put helpers into it. */
const WITHOUT_RULE = `(() => {
  const rules = new Set([...document.getElementById('unistyles-web').sheet.cssRules].map((rule) => rule.selectorText));
  const classes = [...document.querySelectorAll('#root *')].flatMap((element) => [...element.classList]);
  return [...new Set(classes)].filter((name) => name.startsWith('unistyles_') && !rules.has('.' + name)).sort();
})()`;

const ROUNDS = 12;

it('keeps the look of every screen, however many have come and gone', async () => {
  client = await openClient({ path: '/client/' });
  const { page } = client;
  // The same test id may occur on a hidden screen too, so the first visible element is taken.
  const tap = (testId: string) => page.getByTestId(testId).locator('visible=true').first().tap();
  await logIn(page);
  await tap('my-account/iconButton');
  await page.getByTestId('logout').waitFor();
  // An empty style has no rule.
  const empty = await page.evaluate(WITHOUT_RULE);

  for (let round = 0; round < ROUNDS; round++) {
    await tap('header-cancel-btn/iconButton');
    await tap('my-account/iconButton');
    await page.getByTestId('logout').waitFor();
    // Compared with the first list and not with an empty one; both are sorted and free of
    // duplicates, so their order cannot differ by chance.
    expect(await page.evaluate(WITHOUT_RULE)).toEqual(empty);
  }
});
