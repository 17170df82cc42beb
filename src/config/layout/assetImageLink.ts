import { STATIC_URL } from '../environment/addresses';

/** The address of a coin's icon. */
export const assetImageLink = (symbol: string) =>
  `${STATIC_URL}/common/icons/crypto-coins/${symbol.toLowerCase()}.png`;
