/*
 * Draws the chips that choose the ranking of the home markets list. Which chips appear depends on
 * the tab, and the chosen one comes in as a prop. A press writes the filter to the home markets
 * store, clears the sorting by column and reports the event; the new filter then returns through
 * the parent.
 */
import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { useHomeMarketsStore } from '@/data/api/home/homeMarketsStore';
import { HOME_MARKETS_SORT_OPTIONS, type HomeMarketsTab } from '@/data/api/home/homeMarketTabs';
import { newProductsConfig } from '@/data/api/markets/marketQueries';
import { gutters } from '@/design-system/layout/gutters';
import { ButtonGroup } from '@/design-system/selection/ButtonGroup';
import { SmB, SmSB } from '@/design-system/text/Text';
import { homeStyles } from '../homeStyles';
import { useHomeTableSortStore } from './homeTableSortStore';
import { eventPropertiesOf } from './tabEvents';

const { HIGHEST_OI, HIGHEST_VOLUME, NEW, TOP_GAINERS } = HOME_MARKETS_SORT_OPTIONS;

interface FilterChipsProps {
  tab: HomeMarketsTab;
  selectedFilter: string;
}

/** By what the list is ranked. */
export function FilterChips({ tab, selectedFilter }: FilterChipsProps) {
  const { t } = useTranslation();
  const setSelectedFilter = useHomeMarketsStore((state) => state.setSelectedFilter);
  const { resetHomeTableSort } = useHomeTableSortStore((state) => state.actions);
  const track = useTrackMixPanelEvent(MixPanelEventNames.FILTER_TAB_CLICKED);

  // Ranking and column sorting both order the same list, so a new ranking drops the column the
  // user had sorted by. Otherwise the old column would still be passed to the query beside the new
  // filter.
  function handleFilterPress(filter: string) {
    setSelectedFilter(filter);
    resetHomeTableSort();
    track({ ...eventPropertiesOf(tab), sort_by: filter });
  }

  // The index counts shown chips only. Highest volume is at 0 on an options tab, but at 2 on
  // futures when the section for new products is on, and at 1 when it is off. A filter without a
  // chip gives -1.
  const chips = getTabBarConfig(tab, selectedFilter, t);
  return (
    <ButtonGroup
      items={chips}
      defaultIndex={chips.findIndex(({ id }) => id === selectedFilter)}
      onChange={({ id }) => handleFilterPress(id)}
      variant="borderless"
      hideInactiveBtnBorder
      containerStyle={[homeStyles.sidePadding, gutters.sm1VPadding]}
    />
  );
}

/**
 * Gainers and new products are for futures alone; the other two chips suit all tabs. The `id`
 * doubles as filter value and test id, while `text` is just the translation key. The bold title
 * follows `selectedFilter`, not the state of the button group.
 */
function getTabBarConfig(tab: HomeMarketsTab, selectedFilter: string, t: TFunction) {
  const isFutures = tab === 'futures';
  return [
    { id: NEW, text: 'new', isShown: isFutures && newProductsConfig.showNewSection },
    { id: TOP_GAINERS, text: 'gainers', isShown: isFutures },
    { id: HIGHEST_VOLUME, text: 'topVolume', isShown: true },
    { id: HIGHEST_OI, text: 'topOi', isShown: true },
  ]
    .filter(({ isShown }) => isShown)
    .map(({ id, text }) => ({
      id,
      testID: id,
      title:
        id === selectedFilter ? (
          <SmB>{t(`homeAndAccount:${text}`)}</SmB>
        ) : (
          <SmSB color="main.text.secondary">{t(`homeAndAccount:${text}`)}</SmSB>
        ),
    }));
}
