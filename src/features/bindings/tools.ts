/** Filters for options and spreads, and small tools for pictures and logs. */
export { getSettlementTimesFromOptionsExpiry as getSettlementTimes } from '@/calculations/options-chain/expiries';
export {
  allExpiry,
  filteredAndSortedCombos,
  filteredBtcCombos,
  optionsFilteredData,
  optionsFilterPredicate,
  SPREADS_TYPE,
  spreadsTypeFilterPredicate,
  strikeFilterPredicate,
} from '@/calculations/options-chain/optionFilters';
export { assetImageLink } from '@/config/layout/assetImageLink';
export { debugToolLog } from '@/config/reporting/debugToolLog';
export { logStoreUpdates } from '@/config/reporting/logStoreUpdates';
