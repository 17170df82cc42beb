// Draws the client's pictures from their sources: node scripts/drawImages.mjs
// Run it after a change in src/assets/drawings and commit what it writes.
import { mkdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { chromium } from 'playwright-core';
import { findChromium } from './setup/chromium.mjs';
import { projectDir } from './setup/projectDir.mjs';

const assets = join(projectDir, 'src', 'assets');

/** File name endings by pixels per layout point. Phones scale the larger picture to their screens. */
const DENSITIES = { 1: '', 3: '@3x' };

const THEMES = {
  dark: {
    accent: '#fe8935',
    fall: '#eb5454',
    glass: '#22242cd9',
    ink: '#ffffff',
    line: '#71747a',
    paper: '#2d303a',
    rise: '#00a876',
    shade: '#2d303a',
  },
  light: {
    accent: '#fe6c02',
    fall: '#eb5454',
    glass: '#ffffffd9',
    ink: '#121214',
    line: '#adb1b7',
    paper: '#e6e9ef',
    rise: '#00a876',
    shade: '#ebecf0',
  },
};

/** [drawing, image, theme] */
const IMAGES = [
  ['aadhar', 'images/aadhar'],
  ['ladybug', 'images/ladybug'],
  ['logo', 'images/vedadAvedizizUzozeLogo/dark/vantu-india-logo-dark', 'dark'],
  ['logo', 'images/vedadAvedizizUzozeLogo/light/vantu-india-logo-light', 'light'],
  ['emptySearchResults', 'images/emptySearchResultsDark', 'dark'],
  ['emptySearchResults', 'images/emptySearchResultsLight', 'light'],
  ['emptyWatchList', 'images/emptyWatchListDark', 'dark'],
  ['emptyWatchList', 'images/emptyWatchListLight', 'light'],
  ['noData', 'images/noData'],
  ['noSearchResults', 'images/noSearchResultsDark', 'dark'],
  ['noSearchResults', 'images/noSearchResultsLight', 'light'],
  ['settings', 'images/settings'],
  ...['btc', 'eth', 'usdt', 'qira', 'sol', 'xrp', 'usdc'].map((coin) => [
    `coins/${coin}`,
    `images/coins/${coin}`,
  ]),
  ...[1, 2, 3].flatMap((stage) => [
    [`straddle/stage${stage}`, `images/straddleDark/straddleStage${stage}Dark`, 'dark'],
    [`straddle/stage${stage}`, `images/straddleLight/straddleStage${stage}Light`, 'light'],
  ]),
  ['splashLogo', 'splash/logo'],
  ['vantuExcText', 'splash/vantuExcText'],
  ['indiaText', 'splash/indiaText'],
];

/** For the system, which makes all the sizes it needs: [drawing, image, pixels per point]. */
const SYSTEM_IMAGES = [
  ['appIcon', 'icon/appIcon', 1],
  ['appIconAndroid', 'icon/appIconAndroid', 1],
  ['appIconOneColour', 'icon/appIconOneColour', 1],
  ['splashLogo', 'icon/startPicture', 4],
  // 24 points wide on the densest screens, as the status bar wants it.
  ['splashLogo', 'icon/notification', 0.96],
];

const fontFaces = Object.entries({ SemiBold: 600, Bold: 700 }).map(([face, weight]) => {
  const font = readFileSync(join(projectDir, 'public', 'fonts', `Aileron-${face}.ttf`), 'base64');
  return `@font-face { font-family: Aileron; font-weight: ${weight}; src: url(data:font/ttf;base64,${font}); }`;
});

function pageOf(drawing, theme) {
  const colors = Object.entries(THEMES[theme]).map(([name, color]) => `--${name}: ${color};`);
  return `
    <style>
      ${fontFaces.join('\n')}
      body { margin: 0; }
      svg { display: block; font-family: Aileron; ${colors.join(' ')} }
    </style>
    ${readFileSync(join(assets, 'drawings', `${drawing}.svg`), 'utf8')}`;
}

const browser = await chromium.launch({ executablePath: findChromium() });

async function draw(drawing, image, density, theme = 'dark') {
  const page = await browser.newPage({ deviceScaleFactor: density });
  await page.setContent(pageOf(drawing, theme));
  await page.evaluate(() => document.fonts.ready);
  const path = join(assets, `${image}.png`);
  mkdirSync(dirname(path), { recursive: true });
  await page.locator('svg').screenshot({ path, omitBackground: true });
  await page.close();
}

for (const [density, ending] of Object.entries(DENSITIES)) {
  for (const [drawing, image, theme] of IMAGES) {
    await draw(drawing, image + ending, Number(density), theme);
  }
}
for (const [drawing, image, density] of SYSTEM_IMAGES) await draw(drawing, image, density);
await browser.close();
