/*
 * Draws one coin as a tab and, while it is the active one, its spot price in a coloured badge. The
 * parent owns the choice and learns of a press through the callback. The badge reads the tickers
 * itself, so price updates redraw the badge and not the tab around it.
 */
import { Pressable } from 'react-native';
import { lastPriceChange } from '@/calculations/products/marketValues';
import { ContractType, type PortfolioCoin } from '@/config/constants/trading';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { TICK_SIZE_MAP } from '@/data/api/home/indexTickSizes';
import {
  useTickerOpenCloseValues,
  useTickerSpotPriceBySymbol,
} from '@/data/api/tickers/tickerSelectors';
import { testProps } from '@/design-system/layout/testProps';
import { ColoredBadge } from '@/design-system/prices/ColoredBadge';
import { getSpotPriceDisplayValue, NO_PRICE } from '@/design-system/prices/priceText';
import { LegacyText } from '@/design-system/text/LegacyText';
import { sizes } from '@/design-system/theme/sizes';

interface AssetSymbolButtonProps {
  item: string;
  isActive: boolean;
  handleSymbolSelect: (asset: string) => void;
}

/**
 * The badge is mounted for the active coin only, so the other tabs do not subscribe to any ticker.
 */
export const AssetSymbolButton = ({
  item,
  isActive,
  handleSymbolSelect,
}: AssetSymbolButtonProps) => (
  <Pressable
    accessibilityRole="tab"
    aria-selected={isActive}
    onPress={() => handleSymbolSelect(item)}
    style={BUTTON}
    {...testProps(`${item}-tab`)}
  >
    <LegacyText
      variant={isActive ? 'h4SemiBold' : 'b2Regular'}
      color={isActive ? 'textPrimary' : 'tabInactive'}
    >
      {item}
    </LegacyText>
    {isActive && <SpotBadge asset={item} />}
  </Pressable>
);

/** The price of the coin, green while its perpetual has risen since yesterday. */
function SpotBadge({ asset }: { asset: string }) {
  // The tickers are looked up by the perpetual's symbol, the coin followed by the settling asset,
  // for the spot price as well as for the change.
  const perpetual = asset + VANILLA_SETTLING_ASSET;
  const { close, open } = useTickerOpenCloseValues(perpetual);
  const change = lastPriceChange(ContractType.PERPETUAL_FUTURES, close, open);
  const price = useTickerSpotPriceBySymbol(perpetual);
  // Only a change above 0 is green: exactly 0 counts as negative, and so does one that is not a
  // number. A missing price shows the placeholder, with the badge still in place.
  return (
    <ColoredBadge
      badgeColor={Number(change) > 0 ? 'positive' : 'negative'}
      value={
        price ? getSpotPriceDisplayValue(price, TICK_SIZE_MAP[asset as PortfolioCoin]) : NO_PRICE
      }
    />
  );
}

const BUTTON = { alignItems: 'center', flexDirection: 'row', gap: sizes.sm1 } as const;
