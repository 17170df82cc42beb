import { Hono } from 'hono';
import { noise } from '../world/random';

interface Poster {
  title: string;
  line: string;
  colours: [string, string];
}

const BANNERS: Record<string, Poster> = {
  'welcome.svg': {
    title: 'Trade with friends',
    line: 'Invite them and share the rewards',
    colours: ['#fd7d02', '#c2410c'],
  },
  'sign-up.svg': {
    title: 'Open your account',
    line: 'Ready to trade in a few minutes',
    colours: ['#2cb72c', '#14532d'],
  },
  'fee-holiday.svg': {
    title: 'Fee holiday',
    line: 'No fees on options bought today',
    colours: ['#2894f9', '#1c3faa'],
  },
};

const STORY_SLIDES: Record<string, Poster> = {
  'story-111.svg': {
    title: 'Week ahead',
    line: 'Inflation figures are due',
    colours: ['#1c53a4', '#0b1e3d'],
  },
  'story-112.svg': {
    title: 'Volatility',
    line: 'Options expect calm markets',
    colours: ['#7c3aed', '#2e1065'],
  },
  'story-113.svg': {
    title: 'Levels to watch',
    line: 'Bitcoin between two round numbers',
    colours: ['#c2410c', '#431407'],
  },
  'story-121.svg': {
    title: 'What is a call?',
    line: 'The right to buy at a fixed price',
    colours: ['#15803d', '#052e16'],
  },
  'story-122.svg': {
    title: 'What is a put?',
    line: 'The right to sell at a fixed price',
    colours: ['#b91c1c', '#450a0a'],
  },
};

const MARK = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48">
<path d="M16 0 48 16 32 24 16 16Z" fill="#fd7d02"/><path d="M16 48 48 32 32 24 16 32Z" fill="#168016"/>
<path d="M48 16V32L32 24Z" fill="#2cb72c"/><path d="M16 16V32L0 24Z" fill="#ff9300"/></svg>`;

/** Pictures that the client loads from the exchange's static files. */
export function pictures() {
  const send = (drawing: string | undefined) =>
    drawing
      ? new Response(drawing, { headers: { 'Content-Type': 'image/svg+xml' } })
      : new Response(null, { status: 404 });
  const own = (posters: Record<string, Poster>, name: string) =>
    Object.hasOwn(posters, name) ? posters[name] : undefined;

  return (
    new Hono()
      // The client also takes this file as proof that the exchange can be reached.
      .get('/favicon.ico', () => send(MARK))
      .get('/pictures/mark.svg', () => send(MARK))
      .get('/pictures/:name', (c) => {
        const poster = own(STORY_SLIDES, c.req.param('name'));
        return send(poster && storySlide(poster));
      })
      .get('/web/market-banners/:folder/:name', (c) => {
        const poster = own(BANNERS, c.req.param('name'));
        return send(poster && banner(poster, c.req.param('folder').includes('dark')));
      })
      .get('/common/icons/crypto-coins/:file', (c) => {
        const symbol = /^([a-z0-9]{2,6})\.\w+$/.exec(c.req.param('file'))?.[1];
        return send(symbol && coin(symbol.toUpperCase()));
      })
  );
}

function banner({ title, line, colours }: Poster, isDark: boolean): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 656 176" font-family="Inter, system-ui, sans-serif">
<defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${colours[0]}"/><stop offset="1" stop-color="${colours[1]}"/></linearGradient></defs>
<rect width="656" height="176" fill="url(#g)" opacity="${isDark ? 0.82 : 1}"/>
<g fill="none" stroke="#fff" stroke-opacity=".16" stroke-width="26"><circle cx="572" cy="88" r="54"/><circle cx="572" cy="88" r="102"/></g>
<path d="M522 112l28-30 22 18 40-46" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>
<text x="36" y="84" font-size="36" font-weight="700" fill="#fff">${title}</text>
<text x="36" y="122" font-size="22" fill="#fff" fill-opacity=".86">${line}</text></svg>`;
}

function storySlide({ title, line, colours }: Poster): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 540 960" font-family="Inter, system-ui, sans-serif">
<defs><linearGradient id="g" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${colours[0]}"/><stop offset="1" stop-color="${colours[1]}"/></linearGradient></defs>
<rect width="540" height="960" fill="url(#g)"/>
<path d="M0 700L90 640 160 672 250 560 330 604 420 470 540 520V960H0Z" fill="#fff" fill-opacity=".08"/>
<path d="M0 700L90 640 160 672 250 560 330 604 420 470 540 520" fill="none" stroke="#fff" stroke-opacity=".6" stroke-width="5" stroke-linejoin="round"/>
<text x="44" y="300" font-size="54" font-weight="700" fill="#fff">${title}</text>
<text x="44" y="350" font-size="25" fill="#fff" fill-opacity=".86">${line}</text></svg>`;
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
  const colour =
    COIN_COLOURS[symbol] ?? `hsl(${Math.round(noise(...Buffer.from(symbol)) * 360)} 55% 45%)`;
  const sign = { INR: '₹', USD: '$' }[symbol] ?? symbol.charAt(0);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><circle cx="32" cy="32" r="32" fill="${colour}"/>
<text x="32" y="43" text-anchor="middle" font-family="Inter, system-ui, sans-serif" font-size="32" font-weight="700" fill="#fff">${sign}</text></svg>`;
}
