/** By what the lists of the markets can be sorted. */
export const MARKETS_SORT_KEY = {
  ATM: 'near_atm',
  CHANGE: 'chg',
  CONTRACT: 'contract',
  OI: 'oi',
  OI_CHANGE: 'oiChg',
  PRICE: 'price',
  VOLUME: 'vol',
} as const;
export type MarketsSortKey = (typeof MARKETS_SORT_KEY)[keyof typeof MARKETS_SORT_KEY];
