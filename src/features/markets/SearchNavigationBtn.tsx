/*
 * Draws a magnifying glass button that opens the search screen and reports the press to analytics.
 * The `source` goes both ways, as a parameter of the route and as a property of the event, so the
 * two agree on where a search began.
 */
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { IconButton } from '@/design-system/buttons/IconButton';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { SearchIcon } from './SearchIcon';

interface SearchNavigationBtnProps {
  /** The screen that the search is opened from. */
  source: 'home' | 'markets';
  /**
   * Colours the icon alone; `iconStyle` goes to the icon too, whereas `style` goes to the button
   * around it.
   */
  iconColor?: string;
  iconStyle?: IconProps['style'];
  style?: StyleProp<ViewStyle>;
}

export function SearchNavigationBtn({
  source,
  iconColor,
  iconStyle,
  style,
}: SearchNavigationBtnProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const track = useTrackMixPanelEvent(MixPanelEventNames.SEARCH_INITIATED);

  function handleSearchPress() {
    // Opening comes first, so the search does not depend on the tracking call succeeding.
    navigate(MAIN_STACK.SEARCH, { source });
    track({ source });
  }

  return (
    <IconButton
      accessibilityLabel={t('common:search')}
      icon={<SearchIcon color={iconColor} style={iconStyle} />}
      onPress={handleSearchPress}
      hitSlop={10}
      style={style}
      testID="search-icon"
    />
  );
}
