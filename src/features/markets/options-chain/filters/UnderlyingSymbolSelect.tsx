/*
 * Lets the user switch the chain between the underlyings on offer, as a radio group. The choice is
 * kept only in the markets store, and useListedExpiries reads it from there, so a switch also
 * changes the expiries that can be picked.
 */
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { PORTFOLIO_COINS } from '@/config/constants/trading';
import { marketsActiveUnderlyingSelector, useMarketsStore } from '@/data/api/markets/marketsStore';
import { Flex } from '@/design-system/layout/Flex';
import { testProps } from '@/design-system/layout/testProps';
import { SmB } from '@/design-system/text/Text';
import { radius } from '@/design-system/theme/sizes';
import { hapticImpact } from '../../hapticImpact';

/**
 * Drawn from left to right in this order.
 */
const UNDERLYINGS = [PORTFOLIO_COINS.BTC, PORTFOLIO_COINS.ETH];

export function UnderlyingSymbolSelect() {
  const activeUnderlying = useMarketsStore(marketsActiveUnderlyingSelector);

  async function choose(symbol: string) {
    // A press on the active symbol ends here, without a store write or a haptic. With BTC active,
    // pressing BTC does nothing, while pressing ETH goes on.
    if (symbol === activeUnderlying) return;
    useMarketsStore.getState().setActiveUnderlying(symbol);
    await hapticImpact();
  }

  return (
    <Flex accessibilityRole="radiogroup" flexGap="sm2">
      {UNDERLYINGS.map((symbol) => {
        const isActive = symbol === activeUnderlying;
        return (
          <Pressable
            key={symbol}
            accessibilityRole="radio"
            accessibilityState={{ selected: isActive }}
            aria-checked={isActive}
            hitSlop={{ top: 8, bottom: 8 }}
            onPress={() => choose(symbol)}
            style={styles.button(isActive)}
            {...testProps(`underlying-${symbol}`)}
          >
            <SmB color={isActive ? 'brand.text.primary' : 'main.text.secondary'}>{symbol}</SmB>
          </Pressable>
        );
      })}
    </Flex>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  // The border is 1 wide in both states and only changes colour, so a button keeps its size when
  // it is selected.
  button: (isActive: boolean) => ({
    backgroundColor: isActive ? colors.brand.bg.muted : undefined,
    borderColor: isActive ? colors.brand.border.primary : colors.main.bg.tertiary,
    borderRadius: radius.rd1,
    borderWidth: 1,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing['2xs'],
  }),
}));
