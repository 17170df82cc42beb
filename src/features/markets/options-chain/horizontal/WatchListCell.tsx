/*
 * Shows the star of one contract, and hands a press to the table together with the whole strike.
 */
import { FavoriteStar } from '../../FavoriteStar';
import { type SideName, useStrike } from '../rows/StrikeContext';
import { useHorizontalTable } from './HorizontalTableContext';

export function WatchListCell({ side }: { side: SideName }) {
  const { favoritesIds, toggleFavorite } = useHorizontalTable();
  const strike = useStrike();
  // Undefined without a contract on this side, which leaves the star unfilled.
  const productId = strike[side]?.product_id;
  return (
    <FavoriteStar
      isFavorite={productId !== undefined && favoritesIds.includes(productId)}
      onPress={() => toggleFavorite(side, strike)}
      size="sm"
    />
  );
}
