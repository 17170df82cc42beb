import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { ColorScheme } from '@/config/environment/designNames';
import { Empty } from '@/design-system/feedback/Empty';
import { images } from '@/design-system/feedback/images';
import { gutters } from '@/design-system/layout/gutters';
import { LgSB } from '@/design-system/text/Text';
import { SearchResultList } from './SearchResultList';
import { SearchSectionHeader } from './SearchSectionHeader';
import type { SearchGroup } from './searchGroups';
import { type SearchEnd, useOpenSearched } from './useOpenSearched';

interface SearchResultsProps extends SearchEnd {
  items: readonly SearchGroup[];
  totalCount: number;
}

/** What the exchange has found, by families of contracts. */
export const SearchResults = memo(function SearchResults({
  items,
  totalCount,
  ...end
}: SearchResultsProps) {
  const gotoTradesTab = useOpenSearched(end);
  if (totalCount === 0) return <NothingFound />;
  return items
    .filter(({ count }) => count > 0)
    .map(({ key, header, count, items: found }) => (
      <View key={key} style={gutters.md2BMargin}>
        <SearchSectionHeader title={header} count={count} />
        <SearchResultList itemList={found} gotoTradesTab={gotoTradesTab} />
      </View>
    ));
});

function NothingFound() {
  const { t } = useTranslation();
  const isDark = useUnistyles().rt.themeName === ColorScheme.IND_DARK;
  return (
    <Empty
      imgSource={isDark ? images.NoResultsImgDark : images.NoResultsImgLight}
      customEmptyText={<LgSB style={styles.text}>{t('common:emptyMessage.noResults')}</LgSB>}
      testID="search-results"
    />
  );
}

const styles = StyleSheet.create(({ spacing }) => ({ text: { marginTop: spacing.sm } }));
