/*
 * Shows the page of MOVE options inside the markets: a header that sorts, the table below it, and
 * a button that opens an explanation of straddles. One sort order is read in the page and handed
 * to both header and table, so the two agree. The outer component only decides when the page is
 * frozen, from the active tab and from whether the markets are in front. The explanation keeps its
 * own open state, apart from the list.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useUnistyles } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import {
  MARKETS_TAB_INDEX,
  marketsActiveMarketsTabIndexSelector,
  useMarketsStore,
} from '@/data/api/markets/marketsStore';
import { VantuButton } from '@/design-system/buttons/VantuButton';
import { Freeze } from '@/design-system/rendering/Freeze';
import { LazyHOC } from '@/design-system/rendering/LazyHOC';
import { CommonTableHeader } from '../CommonTableHeader';
import { isTabEnabled } from '../market-lists/isTabEnabled';
import { MarketListPage } from '../market-lists/MarketListPage';
import { useMarketsSortOrder } from '../market-lists/useMarketsSortOrder';
import { marketsStyles } from '../marketsStyles';
import { useAreMarketsInFront } from '../useAreMarketsInFront';
import { MoveOptionsInfo } from './MoveOptionsInfo';
import { MoveOptionsTable } from './MoveOptionsTable';
import { QuizIcon } from './QuizIcon';

/** MOVE options, which users know as straddles. */
export function MoveOptionsTab() {
  const activeIndex = useMarketsStore(marketsActiveMarketsTabIndexSelector);
  // Both hooks stay outside the Freeze, so they go on answering while the page within is frozen
  // and can release it again.
  const isMarketsActive = useAreMarketsInFront();
  // The page runs only if both conditions hold: with this tab in reach but the markets not in
  // front, it is still frozen.
  const isInReach = isTabEnabled(MARKETS_TAB_INDEX.MOVE, activeIndex);
  return (
    <Freeze isFrozen={!isInReach || !isMarketsActive}>
      <MovePage />
    </Freeze>
  );
}

function MovePage() {
  // Read here and not in the table, because the header needs the same order and stands outside the
  // LazyHOC.
  const sort = useMarketsSortOrder('move');
  return (
    <MarketListPage header={<CommonTableHeader {...sort} />}>
      <LazyHOC>
        <MoveOptionsTable sort={sort} />
      </LazyHOC>
      <StraddleInfoButton />
    </MarketListPage>
  );
}

function StraddleInfoButton() {
  const { t } = useTranslation();
  const { main } = useUnistyles().theme.colors;
  const track = useTrackMixPanelEvent(MixPanelEventNames.WHAT_ARE_STRADDLES_CLICKED);
  const [isInfoShown, setIsInfoShown] = useState(false);

  function showInfo() {
    // Only opening is tracked; closing the sheet just sets the state back, so each press of the
    // button counts once.
    setIsInfoShown(true);
    track({ source: 'markets' });
  }

  return (
    <>
      <VantuButton
        accessoryLeft={(isPressed) => <QuizIcon color={isPressed ? main.text.onBg : undefined} />}
        onPress={showInfo}
        style={marketsStyles.productTypeInfoBtn}
        testID="straddle-info-btn"
        title={t('markets:straddle.whatAreStraddles')}
        type="secondary"
      />
      <MoveOptionsInfo isOpen={isInfoShown} hideSheet={() => setIsInfoShown(false)} />
    </>
  );
}
