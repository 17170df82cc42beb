import { ScrollView } from 'react-native';
import { getSettlementTimesFromOptionsExpiry } from '@/calculations/options-chain/expiries';
import { ContractType } from '@/config/constants/trading';
import { MARKETS_TAB_INDEX, useMarketsStore } from '@/data/api/markets/marketsStore';
import { useOptionsChainFormattedQuery } from '@/data/api/options-chain/useOptionsChainFormattedQuery';
import { useOptionsExpiryInfoQuery } from '@/data/api/options-chain/useOptionsExpiryInfoQuery';
import { Flex } from '@/design-system/layout/Flex';
import { SmR, SmSB } from '@/design-system/text/Text';

const OPTION_TYPES = [ContractType.CALL_OPTIONS, ContractType.PUT_OPTIONS];

/** The options of one underlying and one expiry. */
export function OptionsChainTab() {
  const isFocused = useMarketsStore(
    ({ activeMarketsTabIndex }) => activeMarketsTabIndex === MARKETS_TAB_INDEX.OPTIONS,
  );
  const underlying = useMarketsStore(({ activeUnderlying }) => activeUnderlying);
  const { data: expiries } = useOptionsExpiryInfoQuery();
  const times = getSettlementTimesFromOptionsExpiry(expiries, OPTION_TYPES, underlying);
  const { data: chain } = useOptionsChainFormattedQuery({
    assetSymbol: underlying,
    settleMentTime: times.unformatted[0],
    isTShapeTable: true,
    pollApi: isFocused,
    view: 'price',
  });

  return (
    <ScrollView>
      {chain?.combinedData.map(({ strike_price, isSpotRow, call, put }) => (
        <Flex key={strike_price} block justifyContent="space-around">
          <SmR>{call?.mark_price}</SmR>
          <SmSB>{isSpotRow ? chain.spotPrice : strike_price}</SmSB>
          <SmR>{put?.mark_price}</SmR>
        </Flex>
      ))}
    </ScrollView>
  );
}
