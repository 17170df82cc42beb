/*
 * Wraps a star icon in a button that is announced as a checkbox. It keeps no state: `isFavorite`
 * sets both the icon and the checked mark, and the change itself is left to the caller's
 * `onPress`.
 */
import { useUnistyles } from 'react-native-unistyles';
import { tFunc } from '@/config/texts/i18n';
import { IconButton, type IconButtonProps } from '@/design-system/buttons/IconButton';
import { FavoriteIcon } from '@/design-system/icons/FavoriteIcon';

/**
 * The remaining button props are spread last, so a caller's label or hit area wins over the one
 * set here.
 */
interface FavoriteStarProps extends Omit<IconButtonProps, 'icon' | 'testID'> {
  isFavorite: boolean;
}

/** Puts a contract on the user's watchlist, or takes it off. */
export function FavoriteStar({ isFavorite, ...button }: FavoriteStarProps) {
  const { theme } = useUnistyles();
  return (
    <IconButton
      accessibilityLabel={tFunc('markets:tabs.watchList')}
      accessibilityRole="checkbox"
      aria-checked={isFavorite}
      hitSlop={12}
      icon={
        <FavoriteIcon
          size="sm"
          variant={isFavorite ? 'select' : 'unselect'}
          selectedColor={theme.colors.brand.text.primary}
        />
      }
      testID="add-to-favorite"
      {...button}
    />
  );
}
