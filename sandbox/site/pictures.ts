/*
 * Serves the exchange's pictures, some read from a folder and some drawn as SVG on request. Stored
 * pictures go through file and drawings through send, and both answer 404 when there is nothing to
 * show. Coin icons are drawn from the symbol in the requested name, so they need no stored file.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Hono } from 'hono';
import { noise } from '../world/random';

const FILES = join(__dirname, 'pictures');

const MARK = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48">
<path d="M16 0 48 16 32 24 16 16Z" fill="#fd7d02"/><path d="M16 48 48 32 32 24 16 32Z" fill="#168016"/>
<path d="M48 16V32L32 24Z" fill="#2cb72c"/><path d="M16 16V32L0 24Z" fill="#ff9300"/></svg>`;

const TYPES = { jpg: 'image/jpeg', png: 'image/png' } as const;

/** Drawn beforehand: phones show no vector drawings, and no app takes them from another one. */
async function file(name: string): Promise<Response> {
  // The name may hold word characters and hyphens before a single dot, so one with a slash never
  // reaches the disk. The captured ending also picks the content type.
  const ending = /^[\w-]+\.(jpg|png)$/.exec(name)?.[1] as keyof typeof TYPES | undefined;
  const content = ending && (await readFile(join(FILES, name)).catch(() => undefined));
  return content
    ? new Response(content, { headers: { 'Content-Type': TYPES[ending] } })
    : new Response(null, { status: 404 });
}

/** Pictures that the client loads from the exchange's static files. */
export function pictures() {
  const send = (drawing: string | undefined) =>
    drawing
      ? new Response(drawing, { headers: { 'Content-Type': 'image/svg+xml' } })
      : new Response(null, { status: 404 });

  // The route for the mark stands before the one with a name parameter, because file knows no svg
  // ending and would answer 404.
  return (
    new Hono()
      // The client also takes this file as proof that the exchange can be reached.
      .get('/favicon.ico', () => send(MARK))
      .get('/pictures/mark.svg', () => send(MARK))
      .get('/pictures/:name', (c) => file(c.req.param('name')))
      .get('/web/market-banners/:folder/:name', (c) => {
        const theme = c.req.param('folder').includes('dark') ? 'dark' : 'light';
        // The theme goes in before the ending: offer.jpg from a folder with dark in its name
        // becomes offer-dark.jpg. A png name stays as it is.
        return file(c.req.param('name').replace(/(?=\.jpg$)/, `-${theme}`));
      })
      .get('/common/icons/crypto-coins/:file', (c) => {
        // The ending is ignored, so btc.png also yields an SVG for BTC. Capitals, or a symbol
        // outside 2 to 6 characters, give 404.
        const symbol = /^([a-z0-9]{2,6})\.\w+$/.exec(c.req.param('file'))?.[1];
        return send(symbol && coin(symbol.toUpperCase()));
      })
  );
}

const COIN_COLOURS: Record<string, string> = {
  BTC: '#f7931a',
  ETH: '#627eea',
  SOL: '#8a63f5',
  XRP: '#3f4a5a',
  DOGE: '#c2a633',
  INR: '#168016',
  USD: '#2894f9',
  USDT: '#26a17b',
  USDC: '#2775ca',
};

function coin(symbol: string): string {
  // A symbol without a listed colour gets a hue from its bytes; a noise of 0.25 gives 90 degrees.
  const colour =
    COIN_COLOURS[symbol] ?? `hsl(${Math.round(noise(...Buffer.from(symbol)) * 360)} 55% 45%)`;
  // Only these two exact symbols have a currency sign; USDT shows U.
  const sign = { INR: '₹', USD: '$' }[symbol] ?? symbol.charAt(0);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><circle cx="32" cy="32" r="32" fill="${colour}"/>
<text x="32" y="43" text-anchor="middle" font-family="Inter, system-ui, sans-serif" font-size="32" font-weight="700" fill="#fff">${sign}</text></svg>`;
}
