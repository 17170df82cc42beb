/*
 * Shows a skeleton until the product list is there, then the trade screen together with the popup
 * for expired contracts.
 */
import { View } from 'react-native';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { ExpiredProductPopup } from './shell/ExpiredProductPopup';
import { TradeComponentsWrapper } from './shell/TradeComponentsWrapper';
import { TradeSkeleton } from './shell/TradeSkeleton';
import { useSelectedContract } from './shell/useSelectedContract';
import { tradeStyles } from './tradeStyles';

/** Trades one contract: the one that the route names, else the default one. */
export function TradeTab() {
  // With enabled false this only watches the query and does not start it: the skeleton stays until
  // the list is fetched from elsewhere.
  const { isPending } = useProductsRedactedQuery({ enabled: false });
  const productId = useSelectedContract();
  return (
    <View style={tradeStyles.container}>
      {isPending ? (
        <TradeSkeleton />
      ) : (
        <>
          <ExpiredProductPopup productId={productId} />
          <TradeComponentsWrapper />
        </>
      )}
    </View>
  );
}
