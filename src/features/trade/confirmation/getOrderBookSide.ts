import type { Numeric } from '@/calculations/numeric';
import { SIDE } from '@/config/constants/trading';
import { isNaNum } from '@/config/values/valueTests';

/** The rows of one side that have a price, best price first: a buy of options finds them reversed. */
export function getOrderBookSide<Level extends { price?: Numeric | null }>(
  levels: readonly Level[] | undefined,
  isOptionsContract: boolean,
  side: string,
): Level[] | undefined {
  const priced = levels?.filter(({ price }) => !isNaNum(price));
  return isOptionsContract && side === SIDE.BUY ? priced?.reverse() : priced;
}
