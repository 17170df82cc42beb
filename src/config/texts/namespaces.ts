/**
 * Names the namespaces that precede the colon in text keys; `as const` keeps each value's literal
 * type.
 */
export const INTL_NAMESPACE = {
  AUTHENTICATION: 'authentication',
  BALANCES: 'balances',
  COMMON: 'common',
  ERRORS: 'errors',
  HOME_ACCOUNT: 'homeAndAccount',
  MARKETS: 'markets',
  NOTIFICATIONS: 'notifications',
  OPTIONS: 'options',
  PORTFOLIO: 'portfolio',
  TRADE: 'trade',
} as const;
