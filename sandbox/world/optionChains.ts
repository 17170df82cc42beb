interface OptionTerms {
  kind: 'C' | 'P';
  underlying: 'BTC' | 'ETH';
  strike: number;
  settlesAt: number;
}

/** The middle strike, and how far the next one is. Long chains are five times as dense. */
const CHAINS = {
  BTC: { middle: 96_000, step: 1000 },
  ETH: { middle: 3300, step: 50 },
} as const;

export const USUAL_STRIKES = 30;
const DENSITY = 5;

/** Calls and puts of both coins. Only the first expiry has more strikes than usual. */
export const optionChains = (expiries: readonly number[], strikeCount: number): OptionTerms[] =>
  (['BTC', 'ETH'] as const).flatMap((underlying) =>
    expiries.flatMap((settlesAt, place) =>
      strikesOf(underlying, place === 0 ? strikeCount : USUAL_STRIKES).flatMap((strike) =>
        (['C', 'P'] as const).map((kind) => ({ kind, underlying, strike, settlesAt })),
      ),
    ),
  );

function strikesOf(underlying: keyof typeof CHAINS, count: number): number[] {
  const { middle, step } = CHAINS[underlying];
  const distance = count > USUAL_STRIKES ? step / DENSITY : step;
  return Array.from({ length: count }, (_, place) => middle + (place - count / 2) * distance);
}
