/*
 * Draws a bar with a pressable box that holds a search icon and the changing contract names, and
 * optional slots on both sides. A press is tracked first, then goes to the owner's handler or to
 * the search screen. The names keep their own state, so their changes don't render the bar again.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { tFunc } from '@/config/texts/i18n';
import { SearchLineIcon } from '../icons/SearchLineIcon';
import { commonStyles } from '../layout/commonStyles';
import { Flex } from '../layout/Flex';
import { gutters } from '../layout/gutters';
import { testProps } from '../layout/testProps';
import { FalsyFC, type Slot } from '../rendering/FalsyFC';
import { radius } from '../theme/sizes';
import { TopGainerNames } from './TopGainerNames';

interface SearchBoxProps {
  /** Without it a press opens the search screen. */
  onSearchBoxPress?: () => void;
  /**
   * Both slots sit outside the pressable box, so a press on them doesn't open the search. An
   * element created anew on each render of the owner defeats the `memo`.
   */
  accessoryLeft?: Slot;
  accessoryRight?: Slot;
}

/** Looks like a field with suggestions; a press opens the search. */
export const SearchBox = memo(function SearchBox({
  onSearchBoxPress,
  accessoryLeft,
  accessoryRight,
}: SearchBoxProps) {
  const navigation = useNavigation();
  const track = useTrackMixPanelEvent(MixPanelEventNames.SEARCH_INITIATED);

  // Tracking comes before the choice, so a press counts whichever way it goes.
  function openSearch() {
    track();
    if (typeof onSearchBoxPress === 'function') return onSearchBoxPress();
    // The search screen receives `source: 'home'` as a param, whichever screen shows the bar.
    navigation.dispatch(CommonActions.navigate(MAIN_STACK.SEARCH, { source: 'home' }));
  }

  // The moving names are hidden from screen readers, so the label is what tells them what the
  // button is for.
  return (
    <Flex
      alignItems="center"
      block
      flexGap="md1"
      style={[styles.bar, gutters.sm2HPadding, gutters.md1BPadding]}
    >
      <FalsyFC component={accessoryLeft} />
      <Pressable
        accessibilityLabel={tFunc('common:search')}
        accessibilityRole="button"
        onPress={openSearch}
        style={commonStyles.autoWidthAdjust}
        {...testProps('search-box/button')}
      >
        <View style={[styles.box, gutters.sm1HPadding, gutters.xs3VPadding]}>
          <SearchLineIcon style={gutters.sm1RMargin} />
          <TopGainerNames />
        </View>
      </Pressable>
      <FalsyFC component={accessoryRight} />
    </Flex>
  );
});

/**
 * Without `overflow: 'hidden'` long or sliding content could be drawn over the rounded corners.
 */
const styles = StyleSheet.create((theme) => ({
  bar: { backgroundColor: theme.colors.main.bg.surface },
  box: {
    alignItems: 'center',
    backgroundColor: theme.colors.main.bg.primary,
    borderColor: theme.colors.divider.primary,
    borderRadius: radius.rd6,
    borderWidth: 1,
    flexDirection: 'row',
    overflow: 'hidden',
  },
}));
