/*
 * Walks through the screens of the client, as a visitor and then logged in, and checks that no
 * text or control lies under the system's bars. The page is opened with a kind of bars in its
 * address, and the matching insets go into a script that probes points in the strips at the top
 * and bottom. Each screen must be left in the way the next step expects, since the whole walk
 * happens on one page.
 */
import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

const HEIGHT = 844;

let client: Client;
afterEach(async () => {
  await client.close();
  expect(client.faults).toEqual([]);
});

/**
 * What the user could read or press under the system's bars. A text, because the test's compiler would put
 * helpers of its own into a function.
 */
const UNDER_BARS = ([top, bottom]: readonly [number, number]) => `(() => {
  const found = new Set();
  const strips = [[2, ${top} - 4], [innerHeight - ${bottom} + 4, innerHeight - 2]];
  for (const [from, to] of strips)
    for (let y = from; y <= to; y += 6)
      for (let x = 4; x < innerWidth; x += 6) {
        const element = document.elementFromPoint(x, y);
        if (!element) continue;
        const control = element.closest('[role=button], [role=tab], a, button, input');
        // A sheet's backdrop closes it, and covers the whole window.
        if (control && control.getBoundingClientRect().height < innerHeight / 2) found.add(control.dataset.testid);
        for (const node of element.childNodes) {
          if (node.nodeType !== Node.TEXT_NODE) continue;
          const range = document.createRange();
          range.selectNode(node);
          for (const box of range.getClientRects())
            if (x >= box.left && x <= box.right && y >= box.top && y <= box.bottom) found.add(node.data);
        }
      }
  return [...found];
})()`;

// Each pair holds the heights of the top and bottom bar. For 59 and 34 in a window 844 high, the
// probed rows lie between 2 and 55 and between 814 and 842, six points apart; the few points at
// each edge are spared.
it.each([
  ['cut-out', [59, 34]],
  ['android', [24, 48]],
] as const)('keeps every screen clear of the bars of a phone: %s', async (bars, insets) => {
  client = await openClient({ path: `/client/?bars=${bars}`, height: HEIGHT });
  const { page } = client;
  page.setDefaultTimeout(15_000);
  const tap = (testId: string) => page.getByTestId(testId).locator('visible=true').first().tap();
  const expectClear = async (place: string) => {
    // Screens and sheets come to rest.
    await page.waitForTimeout(600);
    // The place stands on both sides so that a failure names the screen along with what was found
    // there.
    expect({ place, under: await page.evaluate(UNDER_BARS(insets)) }).toEqual({ place, under: [] });
  };

  await expectClear('visitor');
  await tap('search-icon/iconButton');
  await expectClear('search');
  await tap('cancel-search/button');
  await logIn(page);
  await expectClear('home');
  await tap('my-account/iconButton');
  await expectClear('account');
  await tap('header-cancel-btn/iconButton');
  await page.getByText('Why?').tap();
  await expectClear('sheet');
  // An open sheet covers the window, so it has to go before a tab can be tapped.
  await tap('close-button/iconButton');
  await tap('tabMarkets');
  await page.getByTestId('futures-table').waitFor();
  await expectClear('markets');
  await page.getByText('Options', { exact: true }).locator('visible=true').first().tap();
  await expectClear('options chain');
  await tap('tabTrade');
  await expectClear('trade');
});
