/*
 * Shows a search field with a cancel button and, below it, a scrolling body that is a loader, the
 * results or the trending contracts. `useSearchResults` holds the query and the data, and its
 * result is spread into SearchBody, which picks one of the three. `useOpenSearched` builds on the
 * same result and gives both lists their way to open a contract. Recent searches are fetched again
 * on each visit of a signed-in user.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { Button } from '@/design-system/buttons/Button';
import { testProps } from '@/design-system/layout/testProps';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { SearchBar } from './search/SearchBar';
import { SearchResults } from './search/SearchResults';
import { TrendingContracts } from './search/TrendingContracts';
import { type OpenSearched, useOpenSearched } from './search/useOpenSearched';
import { useSearchResults } from './search/useSearchResults';

/** Finds a contract by a part of its symbol. */
export function Search() {
  const { t } = useTranslation();
  const search = useSearchResults();
  // Needs the result of the search hook, so the order of these two calls is fixed.
  const openSearched = useOpenSearched(search);
  useSearchVisit(search.refetchRecentSearch);

  return (
    <View style={styles.screen} {...testProps('search-screen')}>
      <View style={styles.top}>
        <View style={styles.field}>
          <SearchBar
            value={search.query}
            onChangeText={search.handleChange}
            onClear={search.clearQuery}
          />
        </View>
        <Button
          hitSlop={10}
          onPress={search.onCancel}
          testID="cancel-search"
          title={t('common:cancel')}
          titleProps={CANCEL}
          truncate
          variant="default"
        />
      </View>
      <ScrollView
        contentContainerStyle={styles.body}
        keyboardDismissMode="on-drag"
        // The first press is for the contract, not for the keyboard.
        keyboardShouldPersistTaps="handled"
        style={styles.results}
      >
        <SearchBody {...search} openSearched={openSearched} />
      </ScrollView>
    </View>
  );
}
Search.displayName = 'Universal Search';

/**
 * Takes everything the search hook returns, so a field added there arrives here without a change
 * to Search.
 */
interface SearchBodyProps extends ReturnType<typeof useSearchResults> {
  openSearched: OpenSearched;
}

function SearchBody({ openSearched, searchResults, trendingData, ...search }: SearchBodyProps) {
  // Comes first, so that results still held from the previous query are not shown while a new one
  // runs.
  if (search.isSearching) return <View testID="search-loader" />;
  // An empty array is truthy: a search that found nothing still goes to SearchResults, with no
  // items. Only a missing result falls through to the trending contracts.
  if (searchResults) {
    return (
      <SearchResults
        items={searchResults}
        totalCount={search.totalCount}
        openSearched={openSearched}
      />
    );
  }
  // Nothing trending is treated like still loading, so recent searches do not show either until
  // there is a trending contract.
  if (trendingData.length === 0) return <View testID="search-loader" />;
  return (
    <TrendingContracts
      trendingItems={trendingData}
      recentSearches={search.recentSearches}
      openSearched={openSearched}
    />
  );
}

/**
 * Besides focus, a change of the sign-in state or of the refetch function runs the effect again,
 * so signing in while the screen is open loads the recent searches. The refetch function has to
 * keep its identity between renders, or each render would fetch.
 */
function useSearchVisit(refetchRecentSearch: () => unknown) {
  const { isAuthenticated } = useAuthToken();
  useFocusEffect(
    useCallback(() => {
      // True here, where the markets screens set false, so each screen has to write its own value
      // on focus.
      webViewObjects.setIsFromNonHomeScreen(true, MAIN_STACK.SEARCH);
      // Skipped for a visitor who is not signed in; the promise is not awaited, as an effect
      // cannot wait for it.
      if (isAuthenticated) void refetchRecentSearch();
    }, [isAuthenticated, refetchRecentSearch]),
  );
}

/**
 * One constant, so the button gets the same object on each render.
 */
const CANCEL = { color: 'textPrimary', variant: 'b2SemiBoldBold' } as const;

const styles = StyleSheet.create(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.main.bg.surfaceAlt, flex: 1 },
  top: {
    alignItems: 'center',
    borderBottomColor: colors.divider.primary,
    borderBottomWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
  },
  field: { width: '82%' },
  results: { flex: 1 },
  body: { paddingBottom: spacing.xl, paddingHorizontal: spacing.md, paddingTop: spacing.lg },
}));
