/*
 * Shows the matches of a search as sections, one for each family with a non-zero count, or a
 * message when the total is zero. Each section joins a header that carries the family's full count
 * to a list of its items, so the number in the header can exceed the rows below it. Presses on a
 * row go straight to `openSearched`.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Empty } from '@/design-system/feedback/Empty';
import { images } from '@/design-system/feedback/images';
import { gutters } from '@/design-system/layout/gutters';
import { LgSB } from '@/design-system/text/Text';
import { useIsDark } from '@/design-system/theme/useIsDark';
import { SearchResultList } from './SearchResultList';
import { SearchSectionHeader } from './SearchSectionHeader';
import type { SearchGroup } from './searchGroups';
import type { OpenSearched } from './useOpenSearched';

interface SearchResultsProps {
  items: readonly SearchGroup[];
  totalCount: number;
  openSearched: OpenSearched;
}

/** What the exchange has found, by families of contracts. */
export const SearchResults = memo(function SearchResults({
  items,
  totalCount,
  openSearched,
}: SearchResultsProps) {
  // The total decides this, not the length of `items`: `groupsOf` returns an entry for every
  // family, even one with a count of 0.
  if (totalCount === 0) return <NothingFound />;
  return items
    .filter(({ count }) => count > 0)
    .map(({ key, header, count, items: found }) => (
      <View key={key} style={gutters.md2BMargin}>
        <SearchSectionHeader title={header} count={count} />
        <SearchResultList itemList={found} gotoTradesTab={openSearched} />
      </View>
    ));
});

function NothingFound() {
  const { t } = useTranslation();
  const isDark = useIsDark();
  return (
    <Empty
      imgSource={isDark ? images.NoResultsImgDark : images.NoResultsImgLight}
      customEmptyText={<LgSB style={styles.text}>{t('common:emptyMessage.noResults')}</LgSB>}
      testID="search-results"
    />
  );
}

const styles = StyleSheet.create(({ spacing }) => ({ text: { marginTop: spacing.sm } }));
