/*
 * Chooses the page for an address by testing its path against a table of patterns, and builds it
 * from the same request. An address that fits no pattern still gets a page, with a title made from
 * its path.
 */
import { el } from '../dom';
import type { Page, PageRequest } from '../router';
import { analyticsPage } from './analyticsPage';
import { balancesPage } from './balancesPage';
import { bankDetailsPage } from './bankDetailsPage';
import { chartPage } from './chartPage';
import { depositPage } from './depositPage';
import { developerPage } from './developerPage';
import { historyPage } from './historyPage';
import { homePage } from './homePage';
import { identityPage } from './identityPage';
import { loginPage } from './loginPage';
import { marketsPage } from './marketsPage';
import { otherPage } from './otherPage';
import { positionsPage } from './positionsPage';
import { reactivationPage } from './reactivationPage';
import { tradePage } from './tradePage';

/** Stands here while a native screen is in front. */
const waitingPage = (): Page => ({ title: '', content: el('main'), isBare: true });

/** A trade page can open on its chart. */
const tradeOrChartPage = (request: PageRequest) =>
  request.query.get('chart_orderbook_tab') === 'chart' ? chartPage(request) : tradePage(request);

/**
 * Each pattern covers the whole path from start to end, so "/trade_history" is not taken for
 * "/trade". A trade address with a contract has four parts, such as "/futures/trade/BTC/BTCUSD".
 * Makers that need no request simply ignore the argument.
 */
const PAGES: [path: RegExp, make: (request: PageRequest) => Page][] = [
  [/^\/loader$/, waitingPage],
  [/^\/home$/, homePage],
  [/^\/auth\/login$/, loginPage],
  [/^\/trade$|^\/\w+\/trade\/[^/]+\/[^/]+$/, tradeOrChartPage],
  [/^\/chart$/, chartPage],
  [/^(\/account)?\/positions$/, positionsPage],
  [/^\/\w+\/markets(\/\w+)?$|^\/spot-market$/, marketsPage],
  [/^\/options_analytics$/, analyticsPage],
  [/^\/trade_history$/, historyPage],
  [/^\/account\/balances$/, balancesPage],
  [/^\/account\/bank_details$/, bankDetailsPage],
  [/^\/account\/deposit$/, depositPage],
  [/^\/account\/identityVerification$/, identityPage],
  [/^\/reactivation$/, reactivationPage],
  [/^\/developer$/, developerPage],
];

export function pageFor(request: PageRequest): Page {
  // The first match wins, so a wider pattern has to stand after a narrower one that it would also
  // fit.
  const make = PAGES.find(([path]) => path.test(request.path))?.[1] ?? otherPage;
  return make(request);
}
