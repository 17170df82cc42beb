/** The assets whose balances the client lists, in display order. */
export const ENABLED_WALLETS = [
  'USDT',
  'USDC',
  'BTC',
  'QIRA',
  'ETH',
  'XRP',
  'SOL',
  'USD',
  'INR',
] as const;
