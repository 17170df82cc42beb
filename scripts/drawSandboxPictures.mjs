// Draws the banners and story slides of the local exchange: node scripts/drawSandboxPictures.mjs
// They are photographs' kind of file, which every phone draws and every app takes. Commit what it writes.
import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { findChromium } from './setup/chromium.mjs';
import { projectDir } from './setup/projectDir.mjs';

const folder = join(projectDir, 'sandbox', 'site', 'pictures');

/** [file name, title, line, colours] */
const BANNERS = [
  ['welcome', 'Trade with friends', 'Invite them and share the rewards', ['#fd7d02', '#c2410c']],
  ['sign-up', 'Open your account', 'Ready to trade in a few minutes', ['#2cb72c', '#14532d']],
  ['fee-holiday', 'Fee holiday', 'No fees on options bought today', ['#2894f9', '#1c3faa']],
];

/** [slide, kind, title, lines, colours, curve from 0 (low) to 100 (high)] */
const SLIDES = [
  [
    111,
    'Week ahead',
    'Inflation figures are due',
    ['Thursday 18:00 IST. The last three', 'releases moved Bitcoin by 2 to 4 %.'],
    ['#1c53a4', '#0b1e3d'],
    [30, 38, 34, 52, 44, 60, 48, 70, 66, 88],
  ],
  [
    112,
    'Week ahead',
    'Options expect calm',
    ['Implied volatility of the monthly expiry', 'fell to its lowest since summer.'],
    ['#6d34d0', '#2e1065'],
    [90, 74, 80, 62, 66, 48, 52, 36, 38, 28],
  ],
  [
    113,
    'Week ahead',
    'Between two round numbers',
    ['Most open interest lies at strikes', 'just below and above the price.'],
    ['#c2410c', '#431407'],
    [50, 66, 44, 60, 40, 58, 46, 62, 48, 54],
  ],
  [
    121,
    'Options basics',
    'What is a call?',
    ['The right to buy at a fixed price.', 'It gains when the market rises.'],
    ['#15803d', '#052e16'],
    [26, 26, 26, 26, 26, 40, 54, 68, 82, 96],
  ],
  [
    122,
    'Options basics',
    'What is a put?',
    ['The right to sell at a fixed price.', 'It gains when the market falls.'],
    ['#b91c1c', '#450a0a'],
    [96, 82, 68, 54, 40, 26, 26, 26, 26, 26],
  ],
];

const faces = { Regular: 400, SemiBold: 600, Bold: 700 };
const fonts = Object.entries(faces).map(([face, weight]) => {
  const font = readFileSync(join(projectDir, 'public', 'fonts', `Aileron-${face}.ttf`), 'base64');
  return `@font-face { font-family: Aileron; font-weight: ${weight}; src: url(data:font/ttf;base64,${font}); }`;
});

const ground = ([from, to], direction) =>
  `<defs><linearGradient id="g" x1="0" y1="0" x2="${direction}" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`;

const banner = ([, title, line, colours], isDark) => `
<svg xmlns="http://www.w3.org/2000/svg" width="1086" height="204">${ground(colours, 1)}
<rect width="1086" height="204" fill="#101317"/><rect width="1086" height="204" fill="url(#g)" opacity="${isDark ? 0.86 : 1}"/>
<g fill="none" stroke="#fff" stroke-opacity=".16" stroke-width="30"><circle cx="880" cy="102" r="64"/><circle cx="880" cy="102" r="122"/></g>
<path d="M820 130l34-36 27 22 48-56" fill="none" stroke="#fff" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/>
<text x="44" y="96" font-size="48" font-weight="700" fill="#fff">${title}</text>
<text x="44" y="148" font-size="33" fill="#fff" fill-opacity=".9">${line}</text></svg>`;

/** The client shows the middle of a slide, so its edges hold nothing to read. */
function slide([, kind, title, lines, colours, curve]) {
  const points = curve.map((height, place) => `${place * 120},${1220 - height * 4.2}`).join(' ');
  const text = lines.map(
    (line, row) =>
      `<text x="72" y="${586 + row * 58}" font-size="44" fill="#fff" fill-opacity=".88">${line}</text>`,
  );
  return `
<svg xmlns="http://www.w3.org/2000/svg" width="1080" height="1512">${ground(colours, 0)}
<rect width="1080" height="1512" fill="url(#g)"/>
<path d="M0 800H1080M0 1010H1080M0 1220H1080" stroke="#fff" stroke-opacity=".14" stroke-width="2"/>
<polygon points="0,1512 ${points} 1080,1512" fill="#fff" fill-opacity=".1"/>
<polyline points="${points}" fill="none" stroke="#fff" stroke-width="10" stroke-linejoin="round"/>
<text x="72" y="410" font-size="36" font-weight="600" fill="#fff" fill-opacity=".75">${kind}</text>
<text x="72" y="494" font-size="68" font-weight="700" fill="#fff">${title}</text>${text.join('')}</svg>`;
}

const MARK = `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 48 48">
<path d="M16 0 48 16 32 24 16 16Z" fill="#fd7d02"/><path d="M16 48 48 32 32 24 16 32Z" fill="#168016"/>
<path d="M48 16V32L32 24Z" fill="#2cb72c"/><path d="M16 16V32L0 24Z" fill="#ff9300"/></svg>`;

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({ viewport: { width: 1100, height: 1600 } });
mkdirSync(folder, { recursive: true });

async function draw(name, drawing, options) {
  await page.setContent(
    `<style>${fonts.join('\n')} body { margin: 0 } svg { display: block; font-family: Aileron }</style>${drawing}`,
  );
  await page.evaluate(() => document.fonts.ready);
  await page.locator('svg').screenshot({ path: join(folder, name), ...options });
}

const photograph = { type: 'jpeg', quality: 82 };
for (const poster of BANNERS) {
  await draw(`${poster[0]}-light.jpg`, banner(poster, false), photograph);
  await draw(`${poster[0]}-dark.jpg`, banner(poster, true), photograph);
}
for (const poster of SLIDES) await draw(`story-${poster[0]}.jpg`, slide(poster), photograph);
await draw('mark.png', MARK, { omitBackground: true });
await browser.close();
