/*
 * Stacks the market statistics and, in full screen, the contract's terms above the button that
 * switches between the two sizes. Spot contracts show no terms in either size.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { isSpot } from '@/calculations/products/instruments';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { ContractSpecification } from './ContractSpecification';
import { FullscreenButton } from './FullscreenButton';
import { infoTabStyles } from './infoTabStyles';
import { MarketStatistics } from './MarketStatistics';

/** How the contract trades and, in full screen, what it is. */
export function Info() {
  const { t } = useTranslation();
  const contractType = useTradeStore((trade) => trade.contractType);
  const isFullscreen = useTradeStore((trade) => trade.isFullscreen);
  // Scrolling is off in the small view, where only the statistics are shown. The button stands
  // outside the scroll view, so it stays at the foot while the content moves.
  return (
    <View style={infoTabStyles.expanded}>
      <ScrollView
        scrollEnabled={isFullscreen}
        showsVerticalScrollIndicator={false}
        style={infoTabStyles.list}
      >
        <MarketStatistics />
        {isFullscreen && !isSpot(contractType) && <ContractSpecification />}
      </ScrollView>
      <FullscreenButton moreTitle={t('trade:seeContractSpecs')} />
    </View>
  );
}
Info.displayName = 'Info';
