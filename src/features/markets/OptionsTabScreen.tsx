/*
 * Loads the options chain for the asset and expiry in the tab's store, sorts it by strike price
 * and shows it in a table together with the user's option positions. The filters stay in place
 * while the table gives way to a loader. Polling is tied to the focus of the screen. While there
 * are no rows, the cached expiry information is marked stale, so that it can be fetched anew.
 */
import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { sortByStrikePrice } from '@/calculations/options-chain/optionsChain';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { useOptionsChainQuery } from '@/data/api/options-chain/useOptionsChainQuery';
import { productsSelector } from '@/data/api/products/useProductsSelector';
import { getPositionsOptionsData } from '@/data/socket/account/accountLists';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { LazyHOC } from '@/design-system/rendering/LazyHOC';
import { Loader } from '@/design-system/rendering/Loader';
import { OptionsFilters } from './options-table/OptionsFilters';
import { OptionsTable } from './options-table/OptionsTable';
import { useOptionsTabStore } from './options-table/optionsTabStore';

/** The older table of an options chain, with columns that the user chooses. */
export function OptionsTabScreen() {
  // Each value has a selector of its own, so other changes in the store do not render the screen.
  const asset = useOptionsTabStore((state) => state.asset);
  const expiry = useOptionsTabStore((state) => state.expiry);
  const isAscending = useOptionsTabStore((state) => state.isAscending);
  const { data, isLoading } = useOptionsChainQuery({
    assetSymbol: asset,
    pollApi: useIsFocused(),
    settleMentTime: expiry,
  });
  // Undefined until an answer has come, or when its result is empty.
  const chain = data?.result?.[0]?.chain;
  // The chain belongs to the query cache, so a copy is handed to the sorting; sorting the cached
  // array in place would reorder it for its other readers.
  const rows = useMemo(
    () => sortByStrikePrice(isAscending, chain && [...chain]),
    [isAscending, chain],
  );
  const positions = usePrivateChannelsStore((state) => state.positions);
  const optionPositions = useMemo(
    () => getPositionsOptionsData(positions, productsSelector.getProductById),
    [positions],
  );

  const queryClient = useQueryClient();
  // Reduced to a boolean so that the effect follows the change between empty and filled, not each
  // new array that polling brings.
  const hasRows = rows.length > 0;
  useEffect(() => {
    if (hasRows) return;
    // With `exact`, only the query with this one-part key is invalidated, not those whose longer
    // keys begin with it. This also happens on mounting, if the chain is not cached yet.
    const queryKey = [CACHE_KEYS.OPTIONS_EXPIRY_INFO];
    void queryClient.invalidateQueries({ exact: true, queryKey });
  }, [hasRows, queryClient]);

  // Without an expiry there is nothing to ask a chain for, so the loader stays even when the query
  // is not loading.
  return (
    <View style={styles.screen}>
      <OptionsFilters />
      <LazyHOC>
        {isLoading || !expiry ? <Loader /> : <OptionsTable data={rows} posData={optionPositions} />}
      </LazyHOC>
    </View>
  );
}

const styles = StyleSheet.create(({ legacy }) => ({
  screen: { backgroundColor: legacy.colors.appBackground, flex: 1 },
}));
