/*
 * Draws a row for each product found and connects the rows to the user's favorites. Signed-out
 * users get isFavorite as undefined rather than false, which makes a row leave out its star.
 */
import { memo } from 'react';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import type { SearchedProduct } from '@/data/api/markets/searchQueries';
import { useHandleMarketsFavorites } from '../useHandleMarketsFavorites';
import { SearchResultRow, type SearchResultRowProps } from './SearchResultRow';

interface SearchResultListProps extends Pick<SearchResultRowProps, 'gotoTradesTab'> {
  itemList: readonly SearchedProduct[];
}

export const SearchResultList = memo(function SearchResultList({
  itemList,
  gotoTradesTab,
}: SearchResultListProps) {
  const { isAuthenticated } = useAuthToken();
  const { favoritesIds, handleFavorite } = useHandleMarketsFavorites('universal search');
  // The rows are memoised and compare their props, so a handler with a new identity on each render
  // would redraw the whole list.
  const toggleFavorite = useLatestCallback(handleFavorite);
  return itemList.map((item) => (
    <SearchResultRow
      key={item.product_id}
      item={item}
      isFavorite={isAuthenticated ? favoritesIds.includes(item.product_id) : undefined}
      gotoTradesTab={gotoTradesTab}
      toggleFavorite={toggleFavorite}
    />
  ));
});
