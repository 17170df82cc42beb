/*
 * Hands out the multi-collateral record and its wallets; the record itself must never be null.
 */
import { usePrivateChannelsStore } from '../account/positionsAndOrdersStore';

export function useMultiCollateralSocketSelectors() {
  const multiCollateralData = usePrivateChannelsStore((state) => state.multi_collateral);
  return { multiCollateralData, multiCollateralWallets: multiCollateralData.wallets };
}
