import { indiaDark, indiaLight } from '../modules/app/src/design-system/theme/colorTree';
import {
  vantuDarkThemeInd,
  vantuLightThemeInd,
} from '../modules/app/src/design-system/theme/legacyColors';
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

const part = (testId: string) => client.page.getByTestId(testId).first();

it('shows every control in both themes, and each answers', async () => {
  client = await openClient({ path: '/client/?gallery', width: 360 });
  client.page.setDefaultTimeout(10_000);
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
  await page.getByText('OK', { exact: true }).tap();
}

/** Texts that end at an edge without an ellipsis, where nothing scrolls. */
const clippedTexts = () =>
  client.page.evaluate(() => {
    const clipped: string[] = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const text = walker.currentNode;
      const range = document.createRange();
      range.selectNodeContents(text);
      const { left, right, width } = range.getBoundingClientRect();
      if (!width) continue;
      for (let box = text.parentElement; box; box = box.parentElement) {
        const { overflowX, textOverflow } = getComputedStyle(box);
        if (overflowX === 'auto' || overflowX === 'scroll' || textOverflow === 'ellipsis') break;
        const edge = box.getBoundingClientRect();
        // What lies beyond an edge as a whole is another page of a pager.
        if (right <= edge.left || left >= edge.right) break;
        const isEdge = overflowX === 'hidden' || overflowX === 'clip' || box === document.body;
        if (isEdge && (left < edge.left - 1 || right > edge.right + 1)) {
          clipped.push(text.textContent ?? '');
          break;
        }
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
