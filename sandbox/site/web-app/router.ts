import { fill } from './dom';
import { type BottomTab, bottomBar } from './parts/bottomBar';

export interface PageRequest {
  /** Below /app, such as "/trade". */
  path: string;
  query: URLSearchParams;
  /** Ends when the user leaves the page. */
  signal: AbortSignal;
}

export interface Page {
  title: string;
  content: HTMLElement;
  /** The tab that the page belongs to. Without one the bottom bar is still there. */
  tab?: BottomTab;
  /** For pages that want the screen for themselves. */
  isBare?: boolean;
}

type MakePage = (request: PageRequest) => Page;

const BASE = '/app';
let makePage: MakePage;
let leave = new AbortController();

/** Shows the page of the current address, and of every later one. */
export function startRouter(make: MakePage): void {
  makePage = make;
  window.addEventListener('popstate', showPage);
  document.addEventListener('click', (event) => {
    const link = (event.target as Element).closest('a');
    const isOwn = link?.origin === location.origin && link.pathname.startsWith(`${BASE}/`);
    if (!link || !isOwn || link.target || event.defaultPrevented) return;
    event.preventDefault();
    openPage(link.pathname.slice(BASE.length) + link.search, { isFromPage: true });
  });
  showPage();
}

/** Opens a page by its path below /app. */
export function openPage(path: string, state: { isFromPage: boolean } | null = null): void {
  const address = BASE + path;
  if (address !== location.pathname + location.search) history.pushState(state, '', address);
  showPage();
}

/** Whether a link on another page led here; the client may have asked for the page itself. */
export const isFromPage = () => history.state?.isFromPage === true;

export const pathNow = () => location.pathname.slice(BASE.length) + location.search;

export function showPage(): void {
  leave.abort();
  leave = new AbortController();
  const path = location.pathname.slice(BASE.length);
  const page = makePage({
    path,
    query: new URLSearchParams(location.search),
    signal: leave.signal,
  });
  document.title = page.title;
  document.body.dataset.path = path;
  fill(document.body, page.content, !page.isBare && bottomBar(page.tab));
  window.scrollTo(0, 0);
}
