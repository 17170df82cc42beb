/*
 * Turns a fixed table of addresses into a Hono application with one GET route per entry. A page's
 * text and links are joined into one HTML body when sitePages() runs, while plainPage wraps that
 * body at each request. The links are absolute paths, so those that lead from one of these pages
 * to another fit as long as the application is mounted at the root.
 */
import { Hono } from 'hono';
import { plainPage } from './plainPage';

interface SitePage {
  title: string;
  text: string;
  /** Addresses of other pages by their names. */
  links?: Record<string, string>;
}

const PAGES: Record<string, SitePage> = {
  '/offers': {
    title: 'Offers',
    text: 'Calls and puts cost no fee in their last 12 hours.',
    links: { 'Trade now': '/app/trade' },
  },
  '/referral-program': { title: 'Referral program', text: 'Invite friends and share the fees.' },
  '/support': {
    title: 'Support',
    text: 'How can we help?',
    links: { 'Find an answer': '/support/solutions', 'Write to us': '/support/ticket' },
  },
  '/support/ticket': { title: 'New ticket', text: 'Describe what happened.' },
  '/support/tickets/new': { title: 'New ticket', text: 'Describe what happened.' },
  '/support/solutions': { title: 'Help centre', text: 'Answers to common questions.' },
  '/blog': { title: 'Blog', text: 'News from the exchange.' },
  '/fees': { title: 'Fees', text: 'What trading costs.' },
  '/contracts': {
    title: 'Contracts',
    text: 'Futures, options, MOVE contracts and spot pairs.',
    links: { 'See all markets': '/app/futures/markets' },
  },
  '/privacy-policy-india-app': { title: 'Privacy policy', text: 'How personal data is handled.' },
  '/terms-of-use-india-app': { title: 'Terms of use', text: 'The rules of the exchange.' },
};

/** Pages of the exchange's site that lie beside the web application. */
export function sitePages(): Hono {
  const pages = new Hono();
  for (const [path, { title, text, links = {} }] of Object.entries(PAGES)) {
    // Pages without links get the empty default, so their body is just the paragraph. "/support"
    // gets its paragraph followed by two anchors, in the order of the table.
    const ways = Object.entries(links).map(([name, address]) => `<a href="${address}">${name}</a>`);
    const body = `<p>${text}</p>${ways.join('')}`;
    pages.get(path, (c) => c.html(plainPage({ title, body, isOwn: true })));
  }
  return pages;
}
