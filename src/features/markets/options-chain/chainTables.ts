import { ContractType } from '@/config/constants/trading';
import type { useMarketsStore } from '@/data/api/markets/marketsStore';

type Markets = ReturnType<typeof useMarketsStore.getState>;
export type TableType = Markets['tableType'];
export type ColumnType = Markets['columnType'];

/** The forms in which a chain can be read, in the order of their buttons. */
export const TABLE_TYPE = {
  T_SHAPE: 't-shape',
  ALL: 'all',
  CALLS: 'calls',
  PUTS: 'puts',
} as const satisfies Record<string, TableType>;

/** What analytics calls them. */
export const trackingMap: Readonly<Record<TableType, string>> = {
  't-shape': 't_shape',
  all: 'all',
  calls: 'call',
  puts: 'put',
};

/** What the T-shape can tell of each side. */
export const optionColTypeTabs = [
  { id: 'price', testID: 'price-tab', title: 'Price' },
  { id: 'oi-vol', testID: 'oi-vol-tab', title: 'OI/Vol' },
  { id: 'greeks', testID: 'Greeks-tab', title: 'Greeks' },
] as const satisfies readonly { id: ColumnType; testID: string; title: string }[];

export const CONTRACT_TYPES = {
  call: ContractType.CALL_OPTIONS,
  put: ContractType.PUT_OPTIONS,
} as const;
