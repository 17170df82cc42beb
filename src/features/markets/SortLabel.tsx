/*
 * Draws a column label with sort arrows that asks the owner of the list to sort by that column.
 * The label keeps no state: a press passes its key up, and the new order comes back as
 * `activeSortKey` and `sortDirection`. From these `getSortDirection` tells the arrows true, false
 * or nothing.
 */
import { Pressable } from 'react-native';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { SORT_ORDER } from '@/config/constants/trading';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { type MarketsSortKey, sortTrackingMap } from '@/data/api/markets/marketSortKeys';
import { SortIcons } from '@/design-system/icons/SortIcons';
import { testProps } from '@/design-system/layout/testProps';
import { SmR } from '@/design-system/text/Text';

export interface MarketsTableHeaderProps {
  activeSortKey?: string;
  /**
   * For the active column any value but SORT_ORDER.ASCEND counts as descending, a missing one
   * included.
   */
  sortDirection?: string;
  handleSortDirection?: (key: MarketsSortKey) => void;
  testID?: string;
}

/**
 * Narrows the shared header props: the test id is required here, because the id of the title is
 * built from it.
 */
interface SortLabelProps extends MarketsTableHeaderProps {
  sortKey: MarketsSortKey;
  label: string;
  testID: string;
}

/** The name of a column, which sorts the list by it. */
export function SortLabel({
  sortKey,
  label,
  activeSortKey,
  sortDirection,
  handleSortDirection,
  testID,
}: SortLabelProps) {
  const track = useTrackMixPanelEvent(MixPanelEventNames.SORT_CLICKED);

  function onSortDirectionChange() {
    // Passes only the key; which direction follows is for the handler to decide. Without a handler
    // the press changes nothing but is still tracked.
    handleSortDirection?.(sortKey);
    track({ column_name: sortTrackingMap[sortKey], source: 'markets' });
  }

  return (
    <Pressable
      onPress={onSortDirectionChange}
      hitSlop={{ top: 8, bottom: 8 }}
      accessibilityRole="button"
      style={LABEL}
      {...testProps(testID)}
    >
      <SmR color="main.text.tertiary" {...testProps(`${testID}/title`)}>
        {label}
      </SmR>
      <SortIcons ascending={getSortDirection(activeSortKey, sortDirection, sortKey)} />
    </Pressable>
  );
}

/** Absent for every column but the one that the list is sorted by. */
export const getSortDirection = (
  activeSortKey: string | undefined,
  sortDirection: string | undefined,
  columnKey: string,
) => (activeSortKey === columnKey ? sortDirection === SORT_ORDER.ASCEND : undefined);

/**
 * Sets the arrows beside the text, where React Native would stack them by default.
 */
const LABEL = { alignItems: 'center', flexDirection: 'row' } as const;
