import { useUnistyles } from 'react-native-unistyles';
import { tFunc } from '@/config/texts/i18n';
import { IconButton } from '@/design-system/buttons/IconButton';
import { FavoriteIcon } from '@/design-system/icons/FavoriteIcon';
import { type SideName, useStrike } from '../rows/StrikeContext';
import { useHorizontalTable } from './HorizontalTableContext';

/** The star of a contract. */
export function WatchListCell({ side }: { side: SideName }) {
  const { theme } = useUnistyles();
  const { favoritesIds, toggleFavorite } = useHorizontalTable();
  const strike = useStrike();
  const productId = strike[side]?.product_id;
  const isFavorite = productId !== undefined && favoritesIds.includes(productId);
  return (
    <IconButton
      accessibilityLabel={tFunc('markets:tabs.watchList')}
      icon={
        <FavoriteIcon
          size="sm"
          variant={isFavorite ? 'select' : 'unselect'}
          selectedColor={theme.colors.brand.text.primary}
        />
      }
      hitSlop={12}
      onPress={() => toggleFavorite(side, strike)}
      size="sm"
      testID="add-to-favorite"
    />
  );
}
