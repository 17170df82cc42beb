import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { finishCheck } from '../world/identityChecks';
import type { World } from '../world/world';
import { hostilePage } from './hostilePage';
import { liveChat } from './liveChat';
import { escaped, plainPage } from './plainPage';

/** Stand-ins for pages and services that do not belong to the exchange. */
export function outsidePages(exchangeOrigin: string, world: World): Hono {
  const pages = new Hono();
  /** By the name that the visitor uses for this machine, because names make different origins. */
  function exchangeAsSeenFrom(address: string): string {
    const own = new URL(exchangeOrigin);
    own.hostname = new URL(address).hostname;
    return own.origin;
  }
  pages.get('/oauth2/v3/userinfo', cors(), (c) => c.json({ email: c.req.query('access_token') }));
  pages.get('/api/auth/token', (c) => {
    const theme = c.req.query('theme')?.endsWith('dark') ? 'dark' : 'light';
    const body = '<p>Ask about the exchange’s API.</p>';
    return c.html(plainPage({ title: 'API assistant', theme, body }));
  });
  pages.get('/kyc', (c) => {
    const end = `/kyc/finish?${new URLSearchParams({ transaction: c.req.query('transaction') ?? '' })}`;
    const body = `<p>Your documents are checked here.</p><a href="${escaped(end)}">Finish</a>`;
    return c.html(plainPage({ title: 'Document check', body }));
  });
  pages.get('/kyc/finish', (c) => {
    finishCheck(world, c.req.query('transaction') ?? '', 'auto_approved');
    // The vendor's check ends by leading to exactly this address.
    return c.redirect(`${exchangeAsSeenFrom(c.req.url)}/app/account/identityVerification`);
  });
  // The inboxes of everybody, the latest code first.
  pages.get('/messages', (c) => {
    const codes = world.sentCodes.map(
      ({ receiver, code }) =>
        `<p data-receiver="${escaped(receiver)}">${escaped(receiver)}: <b>${code}</b></p>`,
    );
    const body = codes.reverse().join('') || '<p>No code has been sent.</p>';
    return c.html(plainPage({ title: 'Sent codes', body }));
  });
  pages.route('/', liveChat());
  pages.get('/hostile', (c) => {
    const { origin: outside } = new URL(c.req.url);
    return c.html(hostilePage({ own: exchangeAsSeenFrom(c.req.url), outside }));
  });
  pages.get('*', (c) => c.html(plainPage({ title: 'Outside page' })));
  return pages;
}
