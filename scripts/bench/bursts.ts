import type { Feed } from './feeds';

const priceOf = (symbol: number, round: number) => (90_000 + round + symbol / 2000).toFixed(4);

/** The texts of one frame for each symbol, with new prices in each round. */
export const burstOf = (feed: Feed, symbols: number, round: number) =>
  Array.from({ length: symbols }, (_, symbol) => feed.frame(symbol, priceOf(symbol, round)));

/** One subscriber for each symbol. */
export function subscribersOf(feed: Feed, symbols: number) {
  const heard: unknown[] = Array(symbols).fill(undefined);
  const subscriptions = heard.map((_, symbol) =>
    feed.subscribe(symbol, (price) => {
      heard[symbol] = price;
    }),
  );

  return {
    /** Throws unless everybody was told the price of this round. */
    check(round: number) {
      const missed = heard.findIndex((price, symbol) => price !== priceOf(symbol, round));
      if (missed >= 0) {
        throw new Error(`${feed.name}: symbol ${missed} heard ${heard[missed]} in round ${round}`);
      }
    },
    end() {
      for (const unsubscribe of subscriptions) unsubscribe();
    },
  };
}
