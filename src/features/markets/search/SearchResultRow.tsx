/*
 * Draws one search result: symbol, optional star and "new" tag on the left, the change of the day
 * on the right. A press on the row hands symbol and product id to gotoTradesTab, while the star
 * calls toggleFavorite. The row keeps no state, so a new star comes in through isFavorite.
 */
import { memo } from 'react';
import { Pressable } from 'react-native';
import { fixedText } from '@/calculations/format/precision';
import { scaleSize } from '@/config/layout/scaleSize';
import { FEATURE_FLAGS } from '@/config/names/featureFlags';
import { isEmpty } from '@/config/values/valueTests';
import type { SearchedProduct } from '@/data/api/markets/searchQueries';
import { productsSelector } from '@/data/api/products/useProductsSelector';
import { IconButton } from '@/design-system/buttons/IconButton';
import { commonStyles } from '@/design-system/layout/commonStyles';
import { Flex } from '@/design-system/layout/Flex';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { ColoredBadge } from '@/design-system/prices/ColoredBadge';
import { NewTagIcon } from '@/design-system/tabs/NewTagIcon';
import { BsSB } from '@/design-system/text/Text';
import { FavoriteNewIcon } from '../FavoriteNewIcon';

export interface SearchResultRowProps {
  item: SearchedProduct;
  /** Absent where the user has no watchlist. */
  isFavorite?: boolean;
  gotoTradesTab: (symbol: string, productId: number) => void;
  toggleFavorite: (productId: number, symbol: string, contractType: string) => void;
}

export const SearchResultRow = memo(function SearchResultRow({
  item: { product_id: productId, symbol, contract_type: contractType, change_in_24h: change },
  isFavorite,
  gotoTradesTab,
  toggleFavorite,
}: SearchResultRowProps) {
  // An unknown product, or one without tags, ends the chain in undefined and gets no tag.
  const isNew = productsSelector.getProductById(productId)?.ui_config?.tags?.includes('new');
  // An empty change is also formatted here, but the isEmpty test below shows "-" in its place.
  const changeText = fixedText(Number(change), 2);
  // The sign is read from the rounded text, so the badge's colour agrees with the number shown:
  // -1.234 becomes "-1.23" and is negative.
  const isNegative = changeText.startsWith('-');
  // The star is tested against undefined, not for truth, since false must still draw an unselected
  // star.
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => gotoTradesTab(symbol, productId)}
      style={({ pressed }) => [ROW, pressed && commonStyles.visibleAction]}
      {...testProps('search-result')}
    >
      <Flex alignItems="center" flexGap="sm1" shrink>
        {FEATURE_FLAGS.enableWatchList && isFavorite !== undefined && (
          <IconButton
            accessibilityLabel="Watchlist"
            accessibilityRole="checkbox"
            aria-checked={isFavorite}
            icon={<FavoriteNewIcon variant={isFavorite ? 'select' : 'unselect'} />}
            hitSlop={10}
            onPress={() => toggleFavorite(productId, symbol, contractType)}
            size="sm"
            testID="add-favorite"
          />
        )}
        <BsSB truncate style={commonStyles.flexShrink1}>
          {symbol}
        </BsSB>
        {isNew && <NewTagIcon />}
      </Flex>
      {isEmpty(change) ? (
        <BsSB>-</BsSB>
      ) : (
        <ColoredBadge
          badgeColor={isNegative ? 'negative' : 'positive'}
          isNegative={isNegative}
          showPercentage
          value={changeText}
        />
      )}
    </Pressable>
  );
});

/**
 * minHeight includes the padding in React Native, hence the padding is added twice: with 6 above
 * and below, the row is 12 higher than the scaled 26. Rows with "-" thus line up with the others.
 */
const ROW = {
  ...gutters.xs3VPadding,
  alignItems: 'center',
  flexDirection: 'row',
  gap: 8,
  // As high as with a badge.
  minHeight: scaleSize(26, 'height') + 2 * gutters.xs3VPadding.paddingVertical,
  justifyContent: 'space-between',
} as const;
