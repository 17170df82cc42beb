import type { PortfolioCoin } from '@/config/constants/trading';

/** In which steps the index prices of coins are shown. */
export const TICK_SIZE_MAP: Readonly<Record<PortfolioCoin, string>> = {
  BTC: '0.5',
  ETH: '0.05',
  SOL: '0.0001',
  XRP: '0.0001',
};
