import { NavigationContext, useNavigation } from '@react-navigation/native';
import { memo, type PropsWithChildren, Suspense, useMemo, useState } from 'react';
import { SearchBox } from '@/design-system/header/SearchBox';
import { Loader } from '@/design-system/rendering/Loader';
import { loadedLater } from '@/design-system/rendering/loadedLater';
import { MarketTabs } from '@/features/markets/MarketsScreen';

// Its code waits until somebody searches.
const Search = loadedLater(async () => (await import('@/features/markets/Search')).Search);

interface SelectContractProps {
  onClose: () => void;
  /** The search has come, or gone. */
  onSearch?: (isSearching: boolean) => void;
}

/** The markets, and the search in their place once its field is pressed. */
export const SelectContract = memo(function SelectContract({
  onClose,
  onSearch,
}: SelectContractProps) {
  const [isSearching, setIsSearching] = useState(false);
  function showSearch(isShown: boolean) {
    setIsSearching(isShown);
    onSearch?.(isShown);
  }
  if (isSearching) {
    return (
      <BackTo onBack={() => showSearch(false)}>
        <Suspense fallback={<Loader />}>
          <Search />
        </Suspense>
      </BackTo>
    );
  }
  return (
    <BackTo onBack={onClose}>
      <SearchBox onSearchBoxPress={() => showSearch(true)} />
      <MarketTabs />
    </BackTo>
  );
});

/** Both were made as screens and go back when they are done. Here that must not leave the trade screen. */
function BackTo({ onBack, children }: PropsWithChildren<{ onBack: () => void }>) {
  const navigation = useNavigation();
  const ownNavigation = useMemo(() => ({ ...navigation, goBack: onBack }), [navigation, onBack]);
  return <NavigationContext value={ownNavigation as never}>{children}</NavigationContext>;
}
