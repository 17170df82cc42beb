/*
 * Picks a coin's logo from a map and renders it without props; `memo` skips the render while the
 * symbol stays the same.
 */
import { memo } from 'react';
import { CoinBtcIcon } from './CoinBtcIcon';
import { CoinEthIcon } from './CoinEthIcon';
import { CoinQiraIcon } from './CoinQiraIcon';
import { CoinSolIcon } from './CoinSolIcon';
import { CoinUsdcIcon } from './CoinUsdcIcon';
import { CoinUsdtIcon } from './CoinUsdtIcon';
import { CoinXrpIcon } from './CoinXrpIcon';

const ICONS = new Map([
  ['BTC', CoinBtcIcon],
  ['QIRA', CoinQiraIcon],
  ['ETH', CoinEthIcon],
  ['XRP', CoinXrpIcon],
  ['SOL', CoinSolIcon],
  ['USDC', CoinUsdcIcon],
]);

/** The logo of a coin, by its symbol. */
export const CoinIcons = memo(function CoinIcons({ coin }: { coin?: string }) {
  // Keys match exactly, so 'btc' is not found. A missing or unknown symbol gets the USDT logo, and
  // so does 'USDT', which has no entry of its own.
  const Icon = ICONS.get(coin ?? '') ?? CoinUsdtIcon;
  return <Icon />;
});
