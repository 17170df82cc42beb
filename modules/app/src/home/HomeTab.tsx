/*
 * Shows the logo, the environment, the mark price of BTCUSD and a row of links to other screens.
 * Beside what it draws, the screen also handles a link passed in its route params: `useLinkedPage`
 * waits for the web view, opens the page and then clears the param. Native screens are reached
 * through `navigate`, web routes through `customNavigate`.
 */
import { useUserStore } from '@app/api/session/userStore';
import { useTickerMarkPriceBySymbol } from '@app/api/tickers/tickerSelectors';
import { VantuIndiaIcon } from '@app/config/brand/VantuIndiaIcon';
import { ENV } from '@app/config/environment/environment';
import { MAIN_STACK } from '@app/config/names/routeNames';
import { isLoginRoute, isSignupRoute, routes } from '@app/config/web-app/routes';
import { testProps } from '@app/design-system/layout/testProps';
import { BsR, BsSB, H1SB, SmR } from '@app/design-system/text/Text';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useWebViewStore } from '@shell/bridge/webViewStore';
import { useAppNavigation } from '@shell/navigation/useAppNavigation';
import { useCustomNavigation } from '@shell/navigation/useCustomNavigation';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

/** A first home screen: what the client is connected to, one live price and ways to other screens. */
export function HomeTab() {
  const { t } = useTranslation();
  const markPrice = useTickerMarkPriceBySymbol('BTCUSD');
  useLinkedPage();

  return (
    <View style={styles.screen}>
      <VantuIndiaIcon />
      <SmR color="main.text.secondary" {...testProps('environment')}>
        {ENV}
      </SmR>
      <BsR>{`BTCUSD · ${t('trade:markPrice')}`}</BsR>
      <H1SB {...testProps('btc-mark-price')}>{markPrice ?? '-'}</H1SB>
      <ScreenLinks />
    </View>
  );
}

function ScreenLinks() {
  const { navigate } = useAppNavigation();
  const { customNavigate } = useCustomNavigation();
  // Each key serves as label, React key and part of the test ID, as in `open-Positions`, so the
  // names must differ from one another.
  const links = {
    [MAIN_STACK.MARKETS]: () => navigate(MAIN_STACK.MARKETS),
    [MAIN_STACK.SEARCH]: () => navigate(MAIN_STACK.SEARCH),
    [MAIN_STACK.ACCOUNT]: () => navigate(MAIN_STACK.ACCOUNT),
    Positions: () => customNavigate({ route: routes.account.positions }),
  };
  return (
    <View style={styles.links}>
      {Object.entries(links).map(([name, open]) => (
        <Pressable key={name} style={styles.link} onPress={open} {...testProps(`open-${name}`)}>
          <BsSB>{name}</BsSB>
        </Pressable>
      ))}
    </View>
  );
}

/** How long the page that a link asked for stays noted. */
const LINK_KEPT_MS = 1000;

/** Opens the page of a link that started the client, once the web application has loaded. */
function useLinkedPage() {
  const { params } = useRoute();
  const navigation = useNavigation();
  const { customNavigate } = useCustomNavigation();
  const isWebViewLoading = useWebViewStore((state) => state.isWebViewLoading);
  // Null once the link has been dealt with, which the effect treats like no link at all.
  const appUrl = (params as { appUrl?: string | null } | undefined)?.appUrl;

  useEffect(() => {
    // The end of loading is among the dependencies, so a link that has to wait here is taken up
    // then.
    if (!appUrl || isWebViewLoading) return;
    // Read at this moment without subscribing: a later sign-in or sign-out does not run the effect
    // again.
    const isLoggedIn = useUserStore.getState().user.id !== undefined;
    // Someone already signed in is not sent to the login or sign-up page.
    if (isLoggedIn && (isLoginRoute(appUrl) || isSignupRoute(appUrl))) return;
    customNavigate({ route: appUrl });
    // Until the param is cleared, a web view that starts loading again gets the page opened once
    // more when it has finished. Clearing it also lets the same address count as a change when it
    // is asked for again.
    const timer = setTimeout(() => navigation.setParams({ appUrl: null } as object), LINK_KEPT_MS);
    // Stops the timer of the previous run, also when the screen goes away.
    return () => clearTimeout(timer);
  }, [appUrl, isWebViewLoading, customNavigate, navigation]);
}

const styles = StyleSheet.create(({ colors: { main }, cornerRadius, spacing }) => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    backgroundColor: main.bg.surface,
  },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.sm,
    marginTop: spacing['3xl'],
  },
  link: {
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.lg,
    borderRadius: cornerRadius.md,
    backgroundColor: main.bg.primary,
  },
}));
