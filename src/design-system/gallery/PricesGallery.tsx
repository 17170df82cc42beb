/*
 * Shows the price components against made-up contracts. After the first render an effect writes
 * the sample prices into the same global stores that the components look up by symbol or product
 * id, so they update as they would from live data. One contract gets no price, to show the empty
 * look.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import type { Ticker } from '@/calculations/records';
import { tickersReceived } from '@/data/api/tickers/tickerStore';
import { useLastTradedPriceStore } from '@/data/socket/last-traded-price/lastTradedPriceStore';
import { useMarkPriceStore } from '@/data/socket/mark-price/markPriceStore';
import { useSpotPriceStore } from '@/data/socket/spot-price/spotPriceStore';
import { InfoIcon } from '../icons/InfoIcon';
import { Flex } from '../layout/Flex';
import { ColoredBadge } from '../prices/ColoredBadge';
import { FormMessage } from '../prices/FormMessage';
import { LastPriceChange } from '../prices/LastPriceChange';
import { LastTradedPrice } from '../prices/LastTradedPrice';
import { LastTradedPriceFromSocket } from '../prices/LastTradedPriceFromSocket';
import { MarkPrice } from '../prices/MarkPrice';
import { SpotPrice } from '../prices/SpotPrice';
import { SpotPriceTicker } from '../prices/SpotPriceTicker';
import { SmR } from '../text/Text';
import { Sample } from './Sample';

// Contracts that no exchange lists, so that nothing else writes their prices.
const UP = {
  symbol: 'GALLERY_UP',
  product_id: -1,
  open: 90000,
  close: 98765.4321,
  spot_price: '98765.4321',
};
/**
 * A tiny price that falls: from 0.000025 to 0.00001234 is a change of about -50.64 %.
 */
const DOWN = {
  symbol: 'GALLERY_DOWN',
  product_id: -2,
  open: 0.000025,
  close: 0.00001234,
  spot_price: '0.00001234',
};
/**
 * The extreme case for width: twelve digits before the point and four after it, with a rise from
 * 0.001 that makes the percentage huge as well.
 */
const LONG = {
  symbol: 'GALLERY_LONG',
  product_id: -3,
  open: 0.001,
  close: 123456789012.3456,
  spot_price: '123456789012.3456',
};
/**
 * The last contract has no close, which is what keeps it unpriced. Symbols and ids must stay
 * distinct, since they are the keys in the stores.
 */
const CONTRACTS = [UP, DOWN, LONG, { symbol: 'GALLERY_NONE', product_id: -4 }];

function useSamplePrices() {
  // The empty dependency list runs this once per mount, not on each render. The prices stay in the
  // stores after the page is gone.
  useEffect(() => {
    // Drops GALLERY_NONE, the one without a close, and narrows the type so that close can be read
    // below.
    const priced = CONTRACTS.filter((contract): contract is typeof UP => 'close' in contract);
    // The samples carry just a few fields of a Ticker, hence the cast. A component that starts to
    // read another field needs it added to the samples.
    tickersReceived(priced as unknown as Ticker[]);
    for (const { symbol, product_id, close } of priced) {
      useLastTradedPriceStore.getState().setLastTradedPrice(symbol, close);
      useSpotPriceStore.getState().setSpotPrice(symbol, close);
      // Mark prices are filed by product_id, unlike the two stores above, which go by symbol.
      useMarkPriceStore
        .getState()
        .setMarkPrice({ product_id, mark_price: close, best_ask: undefined, best_bid: undefined });
    }
  }, []);
}

export function PricesGallery() {
  useSamplePrices();
  // Goes through all of CONTRACTS, the unpriced one included, so each component also appears
  // without data.
  return (
    <View style={{ gap: 12 }}>
      {CONTRACTS.map(({ symbol, product_id }) => (
        <Sample
          key={symbol}
          name={`${symbol}: last traded, spot, spot by ticker; mark, rounded mark, change`}
        >
          <Flex flexGap="sm1" wrap="wrap">
            <LastTradedPriceFromSocket symbol={symbol} textPrefix="$" tickSize="0.5" />
            <SpotPrice spotSymbol={symbol} textPrefix="$" />
            <SpotPriceTicker assetSymbol={symbol} textPrefix="$" />
          </Flex>
          <Flex flexGap="sm1" wrap="wrap">
            <MarkPrice productId={product_id} />
            <MarkPrice productId={product_id} truncatePrecision />
            <LastPriceChange productSymbol={symbol} />
          </Flex>
        </Sample>
      ))}
      <Sample name="SpotPriceTicker with a placeholder; LastTradedPrice">
        <SpotPriceTicker assetSymbol="GALLERY_NONE" placeholder={<SmR>not yet</SmR>} />
        <LastTradedPrice />
      </Sample>
      <Sample name="ColoredBadge">
        <Flex flexGap="sm1" wrap="wrap">
          <ColoredBadge showPercentage showSign value="2.45" />
          <ColoredBadge badgeColor="negative" isNegative showPercentage showSign value="13.07" />
          <ColoredBadge showPercentage value="-" />
          <ColoredBadge showPercentage showSign value="12345.67" />
        </Flex>
      </Sample>
      <Sample name="FormMessage">
        <FormMessage message="Enter a valid email" messageType="error" testID="form-error" />
        <FormMessage message="Referral code applied" messageType="success" />
        <FormMessage
          icon={<InfoIcon size="xs" type="error" />}
          message="The order is larger than what this account may still buy today"
        />
      </Sample>
    </View>
  );
}
