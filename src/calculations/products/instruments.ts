import { ContractType, NotionalType } from '@/config/constants/trading';

type Text = string | null | undefined;

/** Call, put, MOVE and combo options; turbo options are told by `isTurboOptions`. */
export const isOptions = (contractType: Text): boolean =>
  isCallOrPutOption(contractType) || isMoveOption(contractType) || isOptionsCombos(contractType);

export const isTurboOptions = (contractType: Text): boolean =>
  contractType === ContractType.CALL_OPTIONS_TURBO ||
  contractType === ContractType.PUT_OPTIONS_TURBO;

/** Every kind of option, turbo options included. */
export const isAnyOption = (contractType: Text): boolean =>
  isOptions(contractType) || isTurboOptions(contractType);

export const isCallOrPutOption = (contractType: Text): boolean =>
  isCallOption(contractType) || isPutOption(contractType);

export const isCallOption = (contractType: Text): boolean =>
  contractType === ContractType.CALL_OPTIONS;

export const isPutOption = (contractType: Text): boolean =>
  contractType === ContractType.PUT_OPTIONS;

export const isMoveOption = (contractType: Text): boolean =>
  contractType === ContractType.MOVE_OPTIONS;

export const isOptionsCombos = (contractType: Text): boolean =>
  contractType === ContractType.OPTIONS_COMBOS;

/** Dated and perpetual futures. */
export const isFutures = (contractType: Text): boolean =>
  contractType === ContractType.FUTURES || isPerpetualFuture(contractType);

export const isPerpetualFuture = (contractType: Text): boolean =>
  contractType === ContractType.PERPETUAL_FUTURES;

export const isSpot = (contractType: Text): boolean => contractType === ContractType.SPOT;

export const isSpreads = (contractType: Text): boolean => contractType === ContractType.SPREADS;

export const isIrs = (contractType: Text): boolean =>
  contractType === ContractType.INTEREST_RATE_SWAPS;

export const isTracker = (contractType: Text): boolean => contractType === ContractType.TRACKER;

export const isNotionalInverse = (notionalType: Text): boolean =>
  notionalType === NotionalType.INVERSE;

export const isNotionalVanilla = (notionalType: Text): boolean =>
  notionalType === NotionalType.VANILLA;

const USD_CONVERTED: readonly Text[] = ['USD', 'USDT', 'USDC', 'IR'];

/** Whether amounts of the asset already count as US dollars. */
export const isUSDConverted = (assetSymbol: Text): boolean => USD_CONVERTED.includes(assetSymbol);

/** An order can only reduce a position while it carries no bracket; spot has no positions. */
export const isReduceOnlyEnabled = (order: {
  contractType?: string | null;
  showBracketOrder?: boolean;
}): boolean => !isSpot(order.contractType) && order.showBracketOrder === false;

/** A bracket can be added where none is set yet. */
export const isBracketOrderEnabled = (bracket?: unknown): boolean =>
  bracket === undefined || bracket === null;
