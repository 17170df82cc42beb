/*
 * Builds a lookup from screen name to ticker symbols. Home ignores both arguments, while the
 * trading and portfolio screens take the selected contract or the held ones; other screens have no
 * entry, so callers need a fallback.
 */
import { compact } from 'es-toolkit/array/compact';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { MAIN_STACK, MAIN_TABS_STACK, PORTFOLIO_TABS_STACK } from '@/config/names/routeNames';

const HEADLINE_COINS = ['ETH', 'BTC', 'XRP', 'SOL'];

/** Whose tickers each screen shows. */
export function generateSubscriptionMap(
  tradeSymbol: string | undefined,
  positionSymbols: readonly string[],
): Readonly<Partial<Record<string, readonly string[]>>> {
  // Drops an undefined symbol, giving an empty list instead of a list holding undefined.
  const selected = compact([tradeSymbol]);
  return {
    [MAIN_STACK.HOME]: HEADLINE_COINS.map((coin) => coin + VANILLA_SETTLING_ASSET),
    [MAIN_TABS_STACK.TRADES]: selected,
    [MAIN_TABS_STACK.OPTIONS]: selected,
    [PORTFOLIO_TABS_STACK.BALANCES]: positionSymbols,
    [PORTFOLIO_TABS_STACK.POSITIONS]: positionSymbols,
  };
}
