import { indiaDark, indiaLight } from '../src/design-system/theme/colorTree';
import { vantuDarkThemeInd, vantuLightThemeInd } from '../src/design-system/theme/legacyColors';
import { type Client, openClient } from './openClient';

let client: Client;
afterEach(async () => {
  await client.close();
  expect(client.faults).toEqual([]);
});

const valuesOf = (tree: object): string[] =>
  Object.values(tree).flatMap((value) => (typeof value === 'object' ? valuesOf(value) : value));
const DARK = valuesOf([indiaDark, vantuDarkThemeInd.colors]);
const LIGHT = valuesOf([indiaLight, vantuLightThemeInd.colors]);

/** Beside others in a row, texts shrink by themselves only in browsers. */
const TEXTS_AS_ON_PHONES = ':where([dir=auto]) { flex-shrink: 0; max-width: 100% }';

const part = (testId: string) => client.page.getByTestId(testId).first();

it('shows every control in both themes, and each answers', async () => {
  client = await openClient({ path: '/client/?gallery', width: 360 });
  client.page.setDefaultTimeout(10_000);
  await client.page.addStyleTag({ content: TEXTS_AS_ON_PHONES });
  for (const [name, own, other] of [
    ['Dark', DARK, LIGHT],
    ['Light', LIGHT, DARK],
  ] as const) {
    await part('switch-theme').getByText(name).waitFor();
    await tryControls();
    expect(await clippedTexts()).toEqual([]);
    expect(await leftOvers({ own, other })).toEqual([]);
    await part('switch-theme').tap();
  }
});

async function tryControls() {
  const { page } = client;
  const isChecked = async (testId: string) =>
    (await part(testId).getAttribute('aria-checked')) === 'true';

  await part('basic-decimal').pressSequentially('1.x5');
  expect(await part('basic-decimal').inputValue()).toBe('1.5');
  await part('basic-decimal').clear();

  const wasChecked = await isChecked('Reduce only');
  await part('Reduce only').tap();
  expect(await isChecked('Reduce only')).toBe(!wasChecked);

  await part('Spot/button-group').tap();
  expect(await isChecked('Spot/button-group')).toBe(true);
  await part('Futures/button-group').tap();

  await part('show error').tap();
  await part('dismiss-toast/iconButton').tap();

  await part('open content').tap();
  const sheet = page.getByText('As high as its content');
  await sheet.waitFor();
  await page.keyboard.press('Escape');
  await sheet.waitFor({ state: 'detached' });

  await part('open one button').tap();
  const answer = page.getByText('OK', { exact: true });
  await answer.tap();
  // A dialog that goes gives the focus back, and the page scrolls there.
  await answer.waitFor({ state: 'detached' });
}

/** Texts that reach out of the box around them, or are cut off at its edge without an ellipsis. */
const clippedTexts = () =>
  client.page.evaluate(() => {
    const clipped: string[] = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const range = document.createRange();
      range.selectNodeContents(walker.currentNode);
      const text = range.getBoundingClientRect();
      for (let box = walker.currentNode.parentElement; box; box = box.parentElement) {
        const { overflowX, position, textOverflow } = getComputedStyle(box);
        const edge = box.getBoundingClientRect();
        // What lies outside as a whole is another page of a pager.
        const isOutside = text.right <= edge.left || text.left >= edge.right;
        const isScrolled = overflowX === 'auto' || overflowX === 'scroll';
        if (isOutside || isScrolled || textOverflow === 'ellipsis') break;
        // A broken line ends in a blank, which hangs out.
        if (text.left < edge.left - 1 || text.right > edge.right + 4) {
          clipped.push(walker.currentNode.textContent ?? '');
          break;
        }
        if (position === 'absolute') break;
      }
    }
    return clipped;
  });

/** Elements in colours that only the other theme has. */
const leftOvers = (themes: { own: string[]; other: string[] }) =>
  client.page.evaluate(({ own, other }) => {
    const probe = document.body.appendChild(document.createElement('i'));
    const asBrowsersWriteIt = (colour: string) => {
      probe.style.color = colour;
      return getComputedStyle(probe).color;
    };
    const foreign = new Set(other.map(asBrowsersWriteIt));
    for (const colour of own) foreign.delete(asBrowsersWriteIt(colour));
    probe.remove();

    return [...document.body.querySelectorAll('*')].flatMap((element) => {
      const { color, backgroundColor, borderTopColor, fill, stroke } = getComputedStyle(element);
      const found = [color, backgroundColor, borderTopColor, fill, stroke].find((colour) =>
        foreign.has(colour),
      );
      return found ? [`${found}: ${element.outerHTML.slice(0, 150)}`] : [];
    });
  }, themes);
