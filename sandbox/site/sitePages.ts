import { Hono } from 'hono';
import { plainPage } from './plainPage';

const PAGES: Record<string, { title: string; text: string }> = {
  '/offers': { title: 'Offers', text: 'All current offers of the exchange.' },
  '/referral-program': { title: 'Referral program', text: 'Invite friends and share the fees.' },
  '/support': { title: 'Support', text: 'How can we help?' },
  '/support/ticket': { title: 'New ticket', text: 'Describe what happened.' },
  '/support/tickets/new': { title: 'New ticket', text: 'Describe what happened.' },
  '/support/solutions': { title: 'Help centre', text: 'Answers to common questions.' },
  '/blog': { title: 'Blog', text: 'News from the exchange.' },
  '/fees': { title: 'Fees', text: 'What trading costs.' },
  '/contracts': { title: 'Contracts', text: 'Everything that can be traded.' },
  '/privacy-policy-india-app': { title: 'Privacy policy', text: 'How personal data is handled.' },
  '/terms-of-use-india-app': { title: 'Terms of use', text: 'The rules of the exchange.' },
};

/** Pages of the exchange's site that lie beside the web application. */
export function sitePages(): Hono {
  const pages = new Hono();
  for (const [path, { title, text }] of Object.entries(PAGES)) {
    pages.get(path, (c) => c.html(plainPage({ title, body: `<p>${text}</p>` })));
  }
  return pages;
}
