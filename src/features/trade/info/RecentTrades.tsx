/*
 * Shows the latest public trades, or a loader and then an empty message while there are none.
 * Trades come from the public market store, get their price movement added, and go with the
 * contract's fields to TradeList. That renders a short preview or, in full screen, a scrolling
 * list. A timer started on mount decides when the loader gives way.
 */
import { type ComponentProps, memo, useEffect, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, View } from 'react-native';
import {
  getSizeSymbolForTrades,
  populatePriceMovement,
  type RecentTrade,
} from '@/calculations/order-book/recentTrades';
import { useProductSymbolPrecisionCurrencySelector } from '@/data/api/balances/useProductSymbolPrecisionCurrencySelector';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { Empty } from '@/design-system/feedback/Empty';
import { images } from '@/design-system/feedback/images';
import { Loader } from '@/design-system/rendering/Loader';
import { usePublicMarketStore } from '../publicMarketStore';
import { FullscreenButton } from './FullscreenButton';
import { infoTabStyles } from './infoTabStyles';
import { RecentTradeItem, RecentTradesHeader, TRADE_HEIGHT } from './RecentTradeItem';

/**
 * At 20 points a row, the preview takes up to 140 points.
 */
const TRADES_IN_PREVIEW = 7;
const LONGEST_WAIT_MS = 5_000;

/** What others have just traded of the contract. */
export const RecentTrades = memo(function RecentTrades() {
  const { t } = useTranslation();
  const productId = useTradeStore((trade) => trade.productId) ?? 0;
  const product = useProductSymbolPrecisionCurrencySelector(productId);
  const received = usePublicMarketStore((market) => market.trades);
  // Recomputed only when the store hands over another list. It covers the whole list, before the
  // preview is cut from it.
  const trades = useMemo(() => populatePriceMovement(received), [received]);
  const contractValue = useProductsSelector().getContractValueById(productId);
  const isWaiting = useIsWaiting();

  function renderBody() {
    // Checked before the timer, so trades appear as soon as they arrive, even within the first
    // seconds or long after the empty message was shown.
    if (trades.length > 0) {
      return (
        <TradeList
          contractType={product.contractType}
          contractValue={contractValue}
          minimumPrecision={product.underlyingAssetMinPrecision}
          trades={trades}
        />
      );
    }
    if (isWaiting) return <Loader title="Fetching all trades" />;
    return (
      <Empty
        containerProps={{ backgroundColor: 'transparent', marginVertical: 'xs0' }}
        emptyText={t('common:emptyMessage.noData')}
        imgSource={images.NoDataImg}
      />
    );
  }

  return (
    <View style={{ flex: 1 }}>
      <RecentTradesHeader
        sizeSymbol={getSizeSymbolForTrades({
          contractCurrency: product.contractUnitCurrency,
          notionalType: product.notionalType,
          underlyingSymbol: product.underlyingAssetSymbol,
        })}
      />
      {renderBody()}
    </View>
  );
});

/**
 * Derived from the props of the row, so a contract field added to RecentTradeItem is accepted here
 * and reaches each row through the spread.
 */
interface TradeListProps extends Omit<ComponentProps<typeof RecentTradeItem>, 'item'> {
  trades: readonly RecentTrade[];
}

function TradeList({ trades, ...contract }: TradeListProps) {
  const { t } = useTranslation();
  const isFullscreen = useTradeStore((trade) => trade.isFullscreen);
  // Full screen uses a FlatList, which mounts rows as they come near the view. The preview maps at
  // most the first seven trades, so it needs no list of its own.
  return (
    <>
      <View style={infoTabStyles.list}>
        {isFullscreen ? (
          <FlatList
            data={trades}
            getItemLayout={layoutOfTrade}
            keyExtractor={placeOfTrade}
            renderItem={({ item }) => <RecentTradeItem {...contract} item={item} />}
            showsVerticalScrollIndicator={false}
          />
        ) : (
          trades
            .slice(0, TRADES_IN_PREVIEW)
            .map((trade, place) => (
              <RecentTradeItem key={placeOfTrade(trade, place)} {...contract} item={trade} />
            ))
        )}
      </View>
      <FullscreenButton moreTitle={t('trade:showMore')} />
    </>
  );
}

/** An order that takes several offers makes trades of the same moment, so a time is no name for a row. */
const placeOfTrade = (_trade: RecentTrade, place: number) => String(place);

/**
 * Lets FlatList place rows without measuring them: the row at index 3 starts at 60. This holds
 * only while rows have a fixed height and nothing stands between them.
 */
const layoutOfTrade = (_trades: unknown, index: number) => ({
  index,
  length: TRADE_HEIGHT,
  offset: index * TRADE_HEIGHT,
});

/** True for the first seconds, in which trades may still arrive. */
function useIsWaiting() {
  const [isWaiting, setIsWaiting] = useState(true);
  // The empty dependency list starts the timer once per mount, and after five seconds the flag
  // stays false. The cleanup cancels the timer if the tab is left earlier.
  useEffect(() => {
    const timer = setTimeout(() => setIsWaiting(false), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  return isWaiting;
}
