/*
 * Shows the tabs that switch the T-shape between its groups of columns, between the titles of the
 * two sides. The choice lives in the markets store: a press writes it there, and the new value
 * comes back through the selector to restyle the tab titles.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { marketsColumnTypeSelector, useMarketsStore } from '@/data/api/markets/marketsStore';
import { Flex } from '@/design-system/layout/Flex';
import { gutters } from '@/design-system/layout/gutters';
import { ButtonGroup } from '@/design-system/selection/ButtonGroup';
import { SmB, SmR, XSmB } from '@/design-system/text/Text';
import { hapticImpact } from '../../hapticImpact';
import { type ColumnType, optionColTypeTabs } from '../chainTables';

const BUTTON_WIDTH = 80;

/** Chooses what the T-shape tells of calls and puts. */
export const TShapeViewTabs = memo(function TShapeViewTabs() {
  // Subscribes to this one value, so other changes in the store do not redraw the tabs.
  const columnType = useMarketsStore(marketsColumnTypeSelector);
  const track = useTrackMixPanelEvent(MixPanelEventNames.T_SHAPE_FILTER_CLICKED);

  // The store comes first, so the table can change without waiting for the tracking or the haptic
  // tap, which is awaited last.
  async function choose({ id }: { id: ColumnType }) {
    useMarketsStore.getState().setColumnType(id);
    track({ filtering_view: id });
    await hapticImpact();
  }

  // The tabs keep their ids, which choose needs, but have their plain titles replaced by styled
  // texts.
  return (
    <Flex
      block
      alignItems="center"
      justifyContent="space-between"
      style={[gutters.sm2HPadding, gutters.xs2BPadding]}
    >
      <SideTitle title="calls" />
      <ButtonGroup
        items={optionColTypeTabs.map((tab) => ({ ...tab, title: titleOf(tab, columnType) }))}
        defaultIndex={optionColTypeTabs.findIndex(({ id }) => id === columnType)}
        onChange={choose}
        variant="bordered"
        hideInactiveBtnBorder
        buttonWidth={BUTTON_WIDTH}
        fullWidth={false}
        activeButtonStyle={styles.activeButton}
        containerStyle={styles.buttons}
      />
      <SideTitle title="puts" />
    </Flex>
  );
});

/**
 * Bold and brand-coloured for the tab whose id is in the store, regular for the others. It goes by
 * the store, not by the state of the button group.
 */
const titleOf = ({ id, title }: (typeof optionColTypeTabs)[number], chosen: ColumnType) =>
  id === chosen ? (
    <SmB color="brand.text.primary">{title}</SmB>
  ) : (
    <SmR color="main.text.secondary">{title}</SmR>
  );

/**
 * Takes the word in lower case and leaves the capital to the style: "calls" is shown as "Calls".
 */
const SideTitle = ({ title }: { title: string }) => (
  <XSmB color="main.text.tertiary" style={CAPITALIZED}>
    {title}
  </XSmB>
);

/**
 * Without "as const" the value would widen to string, which the style type does not accept.
 */
const CAPITALIZED = { textTransform: 'capitalize' } as const;

const styles = StyleSheet.create(({ colors }) => ({
  activeButton: {
    backgroundColor: colors.brand.bg.muted,
    borderColor: colors.brand.border.muted,
  },
  buttons: { backgroundColor: colors.main.bg.subSurface },
}));
