/** Prices of European options without interest, in the quote currency per unit of underlying. */
export interface OptionTerms {
  spot: number;
  strike: number;
  /** Years until expiry. */
  years: number;
  /** 0.32 stands for 32 % a year. */
  volatility: number;
}

export interface Greeks {
  delta: number;
  gamma: number;
  /** For one point of volatility. */
  vega: number;
  /** For one day. */
  theta: number;
}

export function callPrice(terms: OptionTerms): number {
  const { spot, strike, years, volatility } = terms;
  if (years <= 0) return Math.max(spot - strike, 0);
  const { d1, d2 } = distances(spot, strike, years, volatility);
  return Math.max(spot * cumulative(d1) - strike * cumulative(d2), 0);
}

export function putPrice(terms: OptionTerms): number {
  return Math.max(callPrice(terms) - terms.spot + terms.strike, 0);
}

export function callGreeks({ spot, strike, years, volatility }: OptionTerms): Greeks {
  if (years <= 0) return { delta: spot > strike ? 1 : 0, gamma: 0, vega: 0, theta: 0 };
  const { d1 } = distances(spot, strike, years, volatility);
  const density = Math.exp((-d1 * d1) / 2) / Math.sqrt(2 * Math.PI);
  return {
    delta: cumulative(d1),
    gamma: density / (spot * volatility * Math.sqrt(years)),
    vega: (spot * density * Math.sqrt(years)) / 100,
    theta: (-spot * density * volatility) / (2 * Math.sqrt(years)) / 365,
  };
}

/** The volatility at which a price is fair, or undefined when none gives it. */
export function impliedVolatility(
  price: number,
  priceAt: (volatility: number) => number,
): number | undefined {
  let low = 0.001;
  let high = 8;
  if (price <= priceAt(low) || price >= priceAt(high)) return undefined;
  for (let halvings = 0; halvings < 50; halvings++) {
    const middle = (low + high) / 2;
    if (priceAt(middle) < price) low = middle;
    else high = middle;
  }
  return (low + high) / 2;
}

function distances(spot: number, strike: number, years: number, volatility: number) {
  const spread = volatility * Math.sqrt(years);
  const d1 = Math.log(spot / strike) / spread + spread / 2;
  return { d1, d2: d1 - spread };
}

/** The normal distribution function, exact to seven decimals. */
function cumulative(x: number): number {
  const t = 1 / (1 + (0.3275911 * Math.abs(x)) / Math.SQRT2);
  const series =
    ((((1.061405429 * t - 1.453152027) * t + 1.421413741) * t - 0.284496736) * t + 0.254829592) * t;
  const tail = (series * Math.exp((-x * x) / 2)) / 2;
  return x < 0 ? tail : 1 - tail;
}
