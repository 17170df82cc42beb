import { el } from '../dom';
import type { Page, PageRequest } from '../router';
import { homePage } from './homePage';
import { loginPage } from './loginPage';
import { tradePage } from './tradePage';

/** What the client leaves here while a native screen is in front. */
const waitingPage = (): Page => ({ title: '', content: el('main'), isBare: true });

const PAGES: [path: RegExp, make: (request: PageRequest) => Page][] = [
  [/^\/loader$/, waitingPage],
  [/^\/home$/, homePage],
  [/^\/auth\/login$/, loginPage],
  [/^\/trade$|^\/[^/]+\/trade\/[^/]+\/[^/]+$/, tradePage],
];

export function pageFor(request: PageRequest): Page {
  const make = PAGES.find(([path]) => path.test(request.path))?.[1] ?? tradePage;
  return make(request);
}
