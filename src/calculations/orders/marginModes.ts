import { MARGIN_MODE } from '@/config/constants/trading';
import { isCallOrPutOption, isFutures } from '../products/instruments';

type MarginModeText = string | null | undefined;

export const isIsolatedMarginMode = (marginMode: MarginModeText): boolean =>
  marginMode === MARGIN_MODE.ISOLATED;

export const isPortfolioMarginMode = (marginMode: MarginModeText): boolean =>
  marginMode === MARGIN_MODE.PORTFOLIO;

export const isCrossMarginMode = (marginMode: MarginModeText): boolean =>
  marginMode === MARGIN_MODE.CROSS;

/**
 * Whether the account's margin mode rules a contract out: portfolio margin covers listed indices
 * only, cross margin only contracts that settle in the app's own currency.
 */
export function showPortfolioTradeBlockedMessage({
  marginMode,
  enabledPortfolios,
  contractType,
  spotIndexSymbol = '',
  settlingAssetSymbol,
  vanillaSettlingAsset,
}: {
  marginMode: MarginModeText;
  /** By spot index symbol */
  enabledPortfolios?: Readonly<Record<string, unknown>> | null;
  contractType?: string;
  spotIndexSymbol?: string;
  settlingAssetSymbol?: string;
  vanillaSettlingAsset: string;
}): boolean {
  if (!isFutures(contractType) && !isCallOrPutOption(contractType)) return false;
  if (isPortfolioMarginMode(marginMode)) return !enabledPortfolios?.[spotIndexSymbol];
  return isCrossMarginMode(marginMode) && settlingAssetSymbol !== vanillaSettlingAsset;
}
