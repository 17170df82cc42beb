/*
 * Checks which title and visibility an address leads to, for a change of history and for a web
 * view's report. The titles come from the imported route tables, so a new wording there has to be
 * repeated here. Each case stands alone, as the rules keep no state.
 */
import { routes } from '@/config/web-app/routes';
import { getWebViewHeader, headerAfterHistoryChange } from './webViewHeaderRules';

const site = 'https://www.vantu.example';
const shown = (title: string) => ({ title, visible: true });
const hidden = { title: '', visible: false };

// Only three parts after the first slash are looked up. The whole address splits into "https:",
// "", the host and "app", so the first part looked at is empty, not "app", and the header shows.
it.each([
  ['a markets page', '/app/futures/markets', hidden],
  ['a page around the web application', '/support', shown('Support Center')],
  ['a titled page within it', '/app/offers', shown('Offers')],
  [
    'the strategy builder',
    '/app/optionsdesk?underlying=BTC',
    { ...shown('Strategy Builder'), visible: false },
  ],
  ['a whole address', `${site}/app/trade`, shown('')],
  ['no address', undefined, shown('')],
  ['a name that every object has', '/app/constructor', hidden],
])('after a change of history to %s', (_name, address, header) => {
  expect(headerAfterHistoryChange(address)).toEqual(header);
});

// `false` means that the present header stays. While it loads, the strategy builder is hidden, as
// its path starts with "app" and no part of it has a title; afterwards a rule of its own shows it.
it.each([
  ['a titled page while it loads', '/fees', true, shown('Fees')],
  ['the same page later', '/fees', false, false],
  [
    'a page of the support center with a title of its own',
    routes.resources.taxInfo,
    true,
    shown('Tax Information'),
  ],
  ['an outside page without a title', '/unknown', true, shown('')],
  ['a page of the web application', '/app/trade', true, hidden],
  ['a markets page at any time', '/futures/markets', false, hidden],
  ['an offer', '/x?utm_medium=banner&utm_campaign=a', true, shown('Offers & Promotions')],
  [
    'the one offer with its own title',
    '/fees?utm_medium=banner&utm_campaign=100apy_card',
    true,
    shown('Fees'),
  ],
  ['the strategy builder', '/app/optionsdesk?underlying=BTC', false, shown('Strategy Builder')],
  [
    'the strategy builder while it loads',
    '/app/optionsdesk?underlying=BTC',
    true,
    { title: 'Strategy Builder', visible: false },
  ],
])('for %s', (_name, path, isLoading, header) => {
  // A report carries a whole address, so the paths are resolved against the site first.
  expect(getWebViewHeader({ url: new URL(path, site).href, isLoading })).toEqual(header);
});
