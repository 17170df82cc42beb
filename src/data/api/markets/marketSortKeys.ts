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

/** The names by which analytics events call the columns. */
export const sortTrackingMap: Readonly<Record<MarketsSortKey, string>> = {
  [MARKETS_SORT_KEY.ATM]: 'near_atm',
  [MARKETS_SORT_KEY.CHANGE]: 'change24',
  [MARKETS_SORT_KEY.CONTRACT]: 'contract',
  [MARKETS_SORT_KEY.OI]: 'oi',
  [MARKETS_SORT_KEY.OI_CHANGE]: 'oiChg',
  [MARKETS_SORT_KEY.PRICE]: 'price',
  [MARKETS_SORT_KEY.VOLUME]: 'volume',
};
