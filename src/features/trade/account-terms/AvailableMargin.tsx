/*
 * Draws one row: on the left a label that opens a bottom sheet with two tabs, on the right the
 * balance with its asset symbol. The balance comes in as finished text from the parent, while
 * product and side are read from the stores here because the fees tab needs them. The chosen tab
 * is held in this component and decides what the sheet contains.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { commonStyles } from '@/design-system/layout/commonStyles';
import { Flex } from '@/design-system/layout/Flex';
import { gutters } from '@/design-system/layout/gutters';
import { typedMemo } from '@/design-system/rendering/typedMemo';
import { ButtonGroup } from '@/design-system/selection/ButtonGroup';
import { LegacyText } from '@/design-system/text/LegacyText';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import { BottomSheetTooltip } from '../overlays/BottomSheetTooltip';
import { MakerTakerFees } from './MakerTakerFees';

interface AvailableMarginProps {
  assetSymbol: string;
  balance: string;
  /**
   * While true, a plain 0 is shown and the balance passed in is ignored.
   */
  isBalancesLoading: boolean;
}

const SHEET_HEIGHT = 350;
const TAB_WIDTH = 120;
/** Its label fills the width on most phones. */
const TAB = { paddingHorizontal: 0 };

/** What an order can draw on. Its label opens the terms: what the balance means, and the fees. */
export const AvailableMargin = typedMemo(
  ({ assetSymbol, balance, isBalancesLoading }: AvailableMarginProps) => {
    const { t } = useTranslation();
    // Held outside the sheet's content because title and body both depend on it. It also goes back
    // to ButtonGroup as defaultIndex, so a group that is mounted anew marks the tab whose text is
    // showing.
    const [tabIndex, setTabIndex] = useState(0);
    const { isAuthenticated } = useAuthToken();
    const productId = useTradeStore((state) => state.productId) ?? 0;
    const side = usePlaceOrderContext((form) => form.side);
    // onOpen calls this through a wrapper without arguments, so nothing the tooltip may pass ends
    // up in the event.
    const trackOpening = useTrackMixPanelEvent(MixPanelEventNames.FEES_LEVELS_CHECKED);

    // Each id is the tab's index as text: pressing '1' gives Number('1') = 1, which shows the
    // fees. A tab inserted in between needs the ids renumbered and the choice of content extended.
    const tabs = [
      { id: '0', title: t('trade:availableMargin'), testID: 'available-margin' },
      { id: '1', title: t('trade:fees'), testID: 'fees' },
    ];
    return (
      <Flex alignItems="center" justifyContent="space-between">
        <BottomSheetTooltip
          disabled={!isAuthenticated}
          onOpen={() => trackOpening()}
          sheetHeight={SHEET_HEIGHT}
          testID="funding-countdown-info"
          titleText="Avl & Fee"
          titleTextContainerStyle={commonStyles.jcCenter}
          contentTitle={
            <ButtonGroup
              buttonStyle={TAB}
              buttonWidth={TAB_WIDTH}
              defaultIndex={tabIndex}
              fullWidth={false}
              items={tabs}
              onChange={({ id }) => setTabIndex(Number(id))}
            />
          }
          contentText={
            tabIndex === 0 ? (
              <LegacyText color="textPrimary" variant="b3Regular">
                {t('trade:tooltip.availableMargin')}
              </LegacyText>
            ) : (
              <View style={gutters.xs3RPadding}>
                <MakerTakerFees productId={productId} side={side} />
              </View>
            )
          }
        />
        <LegacyText color="textPrimary" variant="b3Regular">
          {isBalancesLoading ? '0' : balance} {assetSymbol}
        </LegacyText>
      </Flex>
    );
  },
);
// The memoised arrow function has no name of its own; this is the one React's tools display.
AvailableMargin.displayName = 'AvailableMargin';
