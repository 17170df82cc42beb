/*
 * Holds the state of the options tab in a zustand store and keeps the column settings in storage.
 * On start, merge lays the stored settings over the initial state; later changes go through the
 * setters. useOptionsTableConfig is the way in for the table and its settings sheet.
 */
import { useCallback } from 'react';
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { createKeyValuePersistor } from '@/config/storage/keyValueStorage';

export interface ColumnSetting {
  /**
   * Must equal the key of a column in tableColumns, because the two lists are joined by it.
   */
  key: string;
  title: string;
  visible: boolean;
}

const column = (key: string, title: string): ColumnSetting => ({ key, title, visible: true });

/** The columns that users may hide. */
export const OPTIONS_TABLE_COLUMNS_CONFIG: readonly ColumnSetting[] = [
  column('bidQty', 'Bid Quantity'),
  column('askQty', 'Ask Quantity'),
  column('pos', 'POS'),
  column('24HVolume', '24h Vol.'),
  column('oi6HChange', '6H OI Chg.'),
  column('delta', 'Delta'),
  column('gamma', 'Gamma'),
  column('vega', 'Vega'),
  column('theta', 'Theta'),
];

export type OptionType = 'all' | 'call' | 'put';

interface OptionsTabState {
  asset: string;
  /** A settlement time as the exchange writes it; empty while none is chosen. */
  expiry: string;
  isAscending: boolean;
  optionType: OptionType;
  tableConfig: readonly ColumnSetting[];
  setAsset(asset: string): void;
  setExpiry(expiry: string): void;
  setOptionType(optionType: OptionType): void;
  setTableConfig(tableConfig: readonly ColumnSetting[]): void;
  toggleSortOrder(): void;
}

/** What the options table shows. Only the choice of columns outlives the process. */
export const useOptionsTabStore = create<OptionsTabState>()(
  persist(
    (set) => ({
      asset: 'BTC',
      expiry: '',
      isAscending: true,
      optionType: 'all',
      tableConfig: OPTIONS_TABLE_COLUMNS_CONFIG,
      setAsset: (asset) => set({ asset }),
      setExpiry: (expiry) => set({ expiry }),
      setOptionType: (optionType) => set({ optionType }),
      setTableConfig: (tableConfig) => set({ tableConfig }),
      toggleSortOrder: () => set(({ isAscending }) => ({ isAscending: !isAscending })),
    }),
    {
      name: STORAGE_KEYS.OPTIONS_COLUMN,
      storage: createJSONStorage(createKeyValuePersistor),
      // Leaves asset, expiry, sort order and option type out of storage, so these start from the
      // defaults above.
      partialize: ({ tableConfig }) => ({ tableConfig }),
      merge(stored, state) {
        // Spreading turns an undefined or null stored value into an empty object, so the
        // destructuring cannot throw.
        const { tableConfig } = { ...(stored as Partial<OptionsTabState>) };
        // Anything but an array leaves the default columns in place. A stored array replaces them
        // whole, without merging by key.
        return Array.isArray(tableConfig) ? { ...state, tableConfig } : state;
      },
    },
  ),
);

export function useOptionsTableConfig() {
  // Two selectors instead of one that builds an object, which would look like a change at every
  // store update.
  const tableConfig = useOptionsTabStore((state) => state.tableConfig);
  const setTableConfig = useOptionsTabStore((state) => state.setTableConfig);
  /** True for a column that is shown, whatever the name says. */
  const isColumnHidden = useCallback(
    (key: string) => tableConfig.find((setting) => setting.key === key)?.visible,
    [tableConfig],
  );
  return { tableConfig, setTableConfig, isColumnHidden };
}
