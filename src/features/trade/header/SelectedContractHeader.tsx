/*
 * Puts together the top of the trade screen: the account row for authenticated users, then the
 * contract with its price and market figures. The trade store supplies symbol, contract type and
 * full-screen state, which are handed down to the title and the prices. A local toggle decides
 * whether the account sheet exists at all.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useToggle } from '@/calculations/hooks/useToggle';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { IconButton } from '@/design-system/buttons/IconButton';
import { CaretDownIcon } from '@/design-system/icons/CaretDownIcon';
import { gutters } from '@/design-system/layout/gutters';
import { LastPriceChange } from '@/design-system/prices/LastPriceChange';
import { LastPrice } from '../LastPrice';
import { AccountInfo } from './AccountInfo';
import { AccountName } from './AccountName';
import { HeaderTitle } from './HeaderTitle';
import { ProductInfo } from './ProductInfo';

/** Names the account that trades and the contract that is traded. */
export function SelectedContractHeader() {
  const { isAuthenticated } = useAuthToken();
  const contractType = useTradeStore((trade) => trade.contractType);
  const isFullscreen = useTradeStore((trade) => trade.isFullscreen);
  const symbol = useTradeStore((trade) => trade.symbol);
  // The caret toggles this state and the sheet's onClose clears it. The sheet is mounted only
  // while it is true, which is why isOpen is passed as a constant and the hooks of its rows don't
  // run before it is first opened.
  const [isAccountShown, toggleAccount, hideAccount] = useToggle();

  // The symbol is the key of LastPrice, so another contract mounts a fresh one and no local state
  // of the previous contract's price is carried over.
  return (
    <View style={styles.header}>
      {isAuthenticated && (
        <View style={styles.row}>
          <AccountName />
          <IconButton
            accessibilityLabel="Account"
            hitSlop={10}
            icon={<CaretDownIcon size="sm" />}
            onPress={toggleAccount}
            testID="show-account-info"
          />
        </View>
      )}
      <View style={styles.row}>
        <View style={styles.contract}>
          <HeaderTitle isFullscreen={isFullscreen} symbol={symbol} />
          <View style={styles.price}>
            <LastPrice key={symbol} symbol={symbol} />
            <LastPriceChange contractType={contractType} productSymbol={symbol} />
          </View>
        </View>
        <ProductInfo />
      </View>
      {isAccountShown && <AccountInfo isOpen onClose={hideAccount} />}
    </View>
  );
}

/**
 * The contract's side may shrink, so a long symbol truncates instead of pushing the market figures
 * out of the row.
 */
const styles = StyleSheet.create(({ legacy: { colors } }) => ({
  header: { ...gutters.sm1HPadding, ...gutters.xs2VPadding, backgroundColor: colors.appBackground },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  contract: { flexShrink: 1 },
  price: { alignItems: 'center', flexDirection: 'row', ...gutters.xs2Gap },
}));
