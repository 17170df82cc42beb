import { isAndroid } from '@/config/layout/platformValues';
import { MAIN_STACK } from '@/config/names/routeNames';
import { webAppPathOf } from '@/shell/bridge/webAppOrigin';

interface Visit {
  address: string;
  /** What the web view showed before. */
  from?: string;
  /** The user is looking at the web view, and its first page has loaded. */
  isInFront: boolean;
  isMarketsNative: boolean;
}

interface Replacement {
  screen: string;
  /** A form, from which the user returns to the page that wanted it. */
  isForm?: boolean;
  takesOver(path: string, visit: Visit): boolean;
}

const BASKET_ORDER_ENTRY = 'basketOrder/trade?basketOrderViewOrigin=markets';

/** Pages of the web application that native screens replace. The first row that fits holds. */
const REPLACEMENTS: readonly Replacement[] = [
  { screen: MAIN_STACK.SIGN_UP, isForm: true, takesOver: (path) => path.startsWith('/signup') },
  { screen: MAIN_STACK.LOGIN, isForm: true, takesOver: (path) => path.startsWith('/login') },
  {
    screen: MAIN_STACK.MARKETS,
    takesOver: (path, { from, isMarketsNative }) =>
      isAndroid &&
      isMarketsNative &&
      Boolean(webAppPathOf(from)?.includes('/trade/')) &&
      path.includes(BASKET_ORDER_ENTRY),
  },
  {
    screen: MAIN_STACK.HOME,
    takesOver: (path, { isInFront }) => isInFront && path.startsWith('/home'),
  },
  {
    screen: MAIN_STACK.MARKETS,
    takesOver: (path, { isInFront, isMarketsNative }) =>
      isInFront && isMarketsNative && path.startsWith('/futures/markets'),
  },
];

export function replacementOf(visit: Visit): Replacement | undefined {
  const path = webAppPathOf(visit.address);
  if (path === undefined) return undefined;
  return REPLACEMENTS.find(({ takesOver }) => takesOver(path, visit));
}
