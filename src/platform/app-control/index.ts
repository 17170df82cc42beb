import type { AppControl } from './contract';

const START_KEY = 'client:start-of-history';

/** How many pages the tab's history held when it came to the client. Later loads only add to them. */
const lengthAtStart = () => {
  const [load] = window.top?.performance.getEntriesByType('navigation') ?? [];
  const isArrival = (load as PerformanceNavigationTiming | undefined)?.type === 'navigate';
  if (isArrival) sessionStorage.setItem(START_KEY, String(history.length));
  return Number(sessionStorage.getItem(START_KEY) ?? history.length);
};
const start = globalThis.history ? lengthAtStart() : 0;

export const appControl: AppControl = {
  /** Back to what the tab showed before. Where that was nothing, the client goes out of sight. */
  exit() {
    if (!globalThis.history) return;
    history.go(start - history.length - 1);
    document.body.hidden = true;
  },
  restart: () => location.reload(),
};
