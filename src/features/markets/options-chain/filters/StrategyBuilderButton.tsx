/*
 * Offers a link to the strategy builder, which opens on a page of the web app with the underlying
 * of the chain. A press reads the underlying from the markets store, sends it over the bridge,
 * navigates, and then reports the click. The message has to go out before the navigation.
 */
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { SEND_MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { routes } from '@/config/web-app/routes';
import { useMarketsStore } from '@/data/api/markets/marketsStore';
import { ChevronRightIcon } from '@/design-system/icons/ChevronRightIcon';
import { testProps } from '@/design-system/layout/testProps';
import { SmSB } from '@/design-system/text/Text';
import { radius } from '@/design-system/theme/sizes';
import { sendToPage } from '@/shell/bridge/mainWebView';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';

export function StrategyBuilderButton() {
  const { t } = useTranslation();
  // The icon takes a colour value while the text takes the name of a token, so the theme is read
  // here to give both the same colour.
  const { theme } = useUnistyles();
  const { customNavigate } = useCustomNavigation();
  const track = useTrackMixPanelEvent(MixPanelEventNames.BASKET_ORDER_SELECTED);

  // Reads the store at the press, so the button need not subscribe and still sends the underlying
  // that is chosen at that moment.
  function openBuilder() {
    // First, because the page asks for it as it opens.
    const { activeUnderlying: asset } = useMarketsStore.getState();
    sendToPage(SEND_MESSAGE_TYPE.OPTIONS_CHAIN_UNDERLYING_ASSETS, { asset });
    // The query names the markets screen as the place the user came from.
    customNavigate({ route: `${routes.basketOrder.trade}?basketOrderViewOrigin=markets` });
    track({ source: 'strategy_builder_button' });
  }

  return (
    <Pressable
      accessibilityRole="link"
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={openBuilder}
      style={styles.button}
      {...testProps('strategy-builder-btn')}
    >
      <SmSB color="brand.text.primary">{t('options:strategyBuilder')}</SmSB>
      <ChevronRightIcon size="xs" color={theme.colors.brand.text.primary} />
    </Pressable>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  button: {
    alignItems: 'center',
    backgroundColor: colors.main.bg.primaryAlt,
    borderRadius: radius.rd1,
    flexDirection: 'row',
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing['2xs'],
  },
}));
