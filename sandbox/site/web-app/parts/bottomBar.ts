/*
 * Builds a row of links from a fixed table and marks the one that belongs to the page on screen.
 * Inside the client a press is first offered to the native application: if a message is sent for
 * that tab, the link is not followed. Every other press stays an ordinary link below /app. No
 * state is kept here, so the marked tab is settled when the bar is built, and marking another one
 * takes a new bar.
 */
import { isInClient, sendToClient } from '../bridge/clientBridge';
import { el, icon } from '../dom';

export type BottomTab = 'home' | 'markets' | 'trade' | 'chart' | 'positions';

/**
 * The order of the keys is the order of the tabs on screen, and each key also ends the test id of
 * its link. `line` and `solid` are SVG path data for the same icon, as an outline and as a filled
 * shape. The Record type makes a tab without an entry a type error.
 */
const TABS: Record<BottomTab, { label: string; path: string; line: string; solid: string }> = {
  home: {
    label: 'Home',
    path: '/home',
    line: 'M4 10.25 12 3.75l8 6.5v8.5a1.5 1.5 0 0 1-1.5 1.5h-13a1.5 1.5 0 0 1-1.5-1.5ZM9.5 20.25v-5.5h5v5.5',
    solid:
      'M11.53 3.17a.75.75 0 0 1 .94 0l8 6.5a.75.75 0 0 1 .28.58v8.5a2.25 2.25 0 0 1-2.25 2.25H15.5v-6a1.25 1.25 0 0 0-1.25-1.25h-4.5A1.25 1.25 0 0 0 8.5 15v6h-3a2.25 2.25 0 0 1-2.25-2.25v-8.5a.75.75 0 0 1 .28-.58Z',
  },
  markets: {
    label: 'Markets',
    path: '/futures/markets',
    line: 'M5.5 4.5h13a2 2 0 0 1 2 2v11a2 2 0 0 1 -2 2h-13a2 2 0 0 1 -2 -2v-11a2 2 0 0 1 2 -2ZM7 14.5l3.25-3.5 3 2.5L17 9.25',
    solid:
      'M5.5 3.75h13a2.75 2.75 0 0 1 2.75 2.75v11a2.75 2.75 0 0 1 -2.75 2.75h-13a2.75 2.75 0 0 1 -2.75 -2.75v-11a2.75 2.75 0 0 1 2.75 -2.75ZM6.45 13.99L9.7 10.49A.75 .75 0 0 1 10.73 10.42L13.17 12.46L16.44 8.75A.75 .75 0 0 1 17.56 9.75L13.81 14A.75 .75 0 0 1 12.77 14.08L10.32 12.03L7.55 15.01A.75 .75 0 0 1 6.45 13.99Z',
  },
  trade: {
    label: 'Trade',
    path: '/trade',
    line: 'M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0 -17 0ZM8 10.25h7.75L13.25 7.75M16 13.75H8.25l2.5 2.5',
    solid:
      'M2.75 12a9.25 9.25 0 1 0 18.5 0a9.25 9.25 0 1 0 -18.5 0ZM8 9.5L13.94 9.5L12.72 8.28A.75 .75 0 0 1 13.78 7.22L16.28 9.72A.75 .75 0 0 1 15.75 11L8 11A.75 .75 0 0 1 8 9.5ZM16 14.5L10.06 14.5L11.28 15.72A.75 .75 0 0 1 10.22 16.78L7.72 14.28A.75 .75 0 0 1 8.25 13L16 13A.75 .75 0 0 1 16 14.5Z',
  },
  chart: {
    label: 'Charts',
    path: '/chart',
    line: 'M4.75 11.5h2a1 1 0 0 1 1 1v6.75a1 1 0 0 1 -1 1h-2a1 1 0 0 1 -1 -1v-6.75a1 1 0 0 1 1 -1ZM11 3.75h2a1 1 0 0 1 1 1v14.5a1 1 0 0 1 -1 1h-2a1 1 0 0 1 -1 -1v-14.5a1 1 0 0 1 1 -1ZM17.25 8h2a1 1 0 0 1 1 1v10.25a1 1 0 0 1 -1 1h-2a1 1 0 0 1 -1 -1v-10.25a1 1 0 0 1 1 -1Z',
    solid:
      'M4.5 10.75h2.5a1.5 1.5 0 0 1 1.5 1.5v7.25a1.5 1.5 0 0 1 -1.5 1.5h-2.5a1.5 1.5 0 0 1 -1.5 -1.5v-7.25a1.5 1.5 0 0 1 1.5 -1.5ZM10.75 3h2.5a1.5 1.5 0 0 1 1.5 1.5v15a1.5 1.5 0 0 1 -1.5 1.5h-2.5a1.5 1.5 0 0 1 -1.5 -1.5v-15a1.5 1.5 0 0 1 1.5 -1.5ZM17 7.25h2.5a1.5 1.5 0 0 1 1.5 1.5v10.75a1.5 1.5 0 0 1 -1.5 1.5h-2.5a1.5 1.5 0 0 1 -1.5 -1.5v-10.75a1.5 1.5 0 0 1 1.5 -1.5Z',
  },
  positions: {
    label: 'Portfolio',
    path: '/positions',
    line: 'M5.5 6.5h13a2 2 0 0 1 2 2v9.5a2 2 0 0 1 -2 2h-13a2 2 0 0 1 -2 -2v-9.5a2 2 0 0 1 2 -2ZM20.5 10.75h-4a2.5 2.5 0 0 0 0 5h4M5.25 6.5l9.2-2.95a1.5 1.5 0 0 1 1.97 1.43V6.5',
    solid:
      'M14.2 2.85a2.25 2.25 0 0 1 2.97 2.13v.77H18.5a2.75 2.75 0 0 1 2.75 2.75V10H16.5a3.25 3.25 0 0 0 0 6.5h4.75V18a2.75 2.75 0 0 1-2.75 2.75h-13A2.75 2.75 0 0 1 2.75 18V8.5a2.75 2.75 0 0 1 2.1-2.67ZM16.5 11.5h4.75V15H16.5a1.75 1.75 0 0 1 0-3.5Z',
  },
};

/** The page's own bar. It looks like the client's, which is not on screen while the page is. */
export function bottomBar(active?: BottomTab): HTMLElement {
  const tabs = Object.entries(TABS).map(([name, { label, path, line, solid }]) => {
    // If `active` is left out, no name equals it, so every tab gets the outline icon and none is
    // marked as the current page.
    const isActive = name === active;
    return el(
      'a',
      {
        href: `/app${path}`,
        'aria-current': isActive && 'page',
        testId: `web-tab-${name}`,
        onclick: (event) => {
          // The link is stopped only when a native screen takes over. Without this the page would
          // also move to the link after the message was sent.
          if (openNatively(name as BottomTab)) event.preventDefault();
        },
      },
      icon(isActive ? solid : line, isActive ? 'solid' : 'line'),
      label,
    );
  });
  return el('nav', { id: 'mobile-bottom-navigation' }, tabs);
}

/** The client has a home of its own, and markets when they are switched on. */
function openNatively(tab: BottomTab): boolean {
  // Outside the client the link itself does the work, so the press is left alone.
  if (!isInClient()) return false;
  if (tab === 'home') {
    sendToClient('GO_TO_HOME', { reset: true, navigateToHome: true });
    return true;
  }
  // The client must have set this flag on `window`. If it has not, the markets tab falls through
  // to false and its link opens /app/futures/markets instead.
  if (tab === 'markets' && window.isRNMarketsScreen) {
    sendToClient('GO_TO_MARKETS');
    return true;
  }
  // Trade, charts and portfolio end here even inside the client, and are followed as links.
  return false;
}
