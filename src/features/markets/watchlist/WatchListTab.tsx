/*
 * Shows the watchlist to a user who is logged in, and an invitation to log in to anyone else. Both
 * variants share the page frame and the picture with text for the case without contracts. The
 * table itself reports whether it is empty, and the page swaps its header for a message
 * accordingly. The login variant leaves a mark in `webViewObjects` before it opens the login, and
 * removes it when the user returns without one.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ReactElement, useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MAIN_STACK, MARKETS_TABS_STACK } from '@/config/names/routeNames';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import {
  MARKETS_TAB_INDEX,
  marketsActiveMarketsTabIndexSelector,
  useMarketsStore,
} from '@/data/api/markets/marketsStore';
import { VantuButton } from '@/design-system/buttons/VantuButton';
import { Empty } from '@/design-system/feedback/Empty';
import { images } from '@/design-system/feedback/images';
import { testProps } from '@/design-system/layout/testProps';
import { Freeze } from '@/design-system/rendering/Freeze';
import { BsR, LgSB } from '@/design-system/text/Text';
import { useIsDark } from '@/design-system/theme/useIsDark';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { CommonTableHeader } from '../CommonTableHeader';
import { isTabEnabled } from '../market-lists/isTabEnabled';
import { MarketListPage } from '../market-lists/MarketListPage';
import { useMarketsSortOrder } from '../market-lists/useMarketsSortOrder';
import { WatchListTable } from './WatchListTable';

/** The contracts that the user has marked with a star. */
export function WatchListTab() {
  const activeIndex = useMarketsStore(marketsActiveMarketsTabIndexSelector);
  const { isAuthenticated } = useAuthToken();
  // The freeze encloses both variants, so it applies with or without a login whenever
  // `isTabEnabled` says no for this tab.
  return (
    <Freeze isFrozen={!isTabEnabled(MARKETS_TAB_INDEX.WATCHLIST, activeIndex)}>
      {isAuthenticated ? <WatchListPage /> : <LoginRequired />}
    </Freeze>
  );
}

function WatchListPage() {
  const { t } = useTranslation();
  // One sort state serves both header and table, so a change made in the header reaches the rows.
  const sort = useMarketsSortOrder('watchlist');
  // Starts as false, so the header shows until the table has reported. The table stays mounted
  // beside the message, as it is the one that must report when a contract is added again.
  const [isWatchListEmpty, setIsWatchListEmpty] = useState(false);
  const header = <CommonTableHeader {...sort} testID="watchlist-table-header" />;
  return (
    <MarketListPage header={!isWatchListEmpty && header}>
      <WatchListTable sort={sort} setIsWatchListEmpty={setIsWatchListEmpty} />
      {isWatchListEmpty && (
        <NoContracts
          title={t('common:emptyMessage.noWatchList')}
          text={t('common:emptyMessage.noWatchListSubText')}
          testID="watchlist"
          textTestID="empty-watchlist-text"
        />
      )}
    </MarketListPage>
  );
}

function LoginRequired() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // Whoever comes back without a login has given it up. The next one may be for something else.
  useFocusEffect(
    useCallback(() => {
      // The check spares a write when no login was started from here, such as on the first visit.
      if (webViewObjects.isAuthFromNative) webViewObjects.setIsAuthFromNative(false, '');
    }, []),
  );

  function openLogin() {
    // The login leads back to this tab.
    webViewObjects.setIsAuthFromNative(true, MARKETS_TABS_STACK.WATCHLIST);
    // Must follow the mark above, so that the login finds it already set.
    navigate(MAIN_STACK.LOGIN);
  }

  return (
    <MarketListPage>
      <NoContracts
        title={t('markets:loginRequired')}
        text={t('markets:watchListUnAuth')}
        testID="watchlist-login-required"
        textTestID="empty-watchlist-login-required"
      >
        <VantuButton
          onPress={openLogin}
          style={styles.login}
          testID="navigate-to-login"
          title={t('common:login')}
        />
      </NoContracts>
    </MarketListPage>
  );
}

interface NoContractsProps {
  title: string;
  text: string;
  testID: string;
  textTestID: string;
  /**
   * Shown below the text; the login button uses it, the empty watchlist leaves it out.
   */
  children?: ReactElement;
}

/**
 * `testID` names the whole block and `textTestID` just its text, so tests can tell the two uses
 * apart.
 */
function NoContracts({ title, text, testID, textTestID, children }: NoContractsProps) {
  const isDark = useIsDark();
  return (
    <Empty
      imgSource={isDark ? images.EmptyWatchListDark : images.EmptyWatchListLight}
      customEmptyText={
        <View style={styles.text} {...testProps(textTestID)}>
          <LgSB style={styles.line}>{title}</LgSB>
          <BsR color="main.text.secondary" style={styles.line}>
            {text}
          </BsR>
        </View>
      }
      extraData={children}
      containerProps={{ flex: 1 }}
      testID={testID}
    />
  );
}

/**
 * The text takes 70% of the width, so that longer sentences wrap in the centre and do not run to
 * the edges.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  text: { gap: spacing.xs, marginTop: spacing.lg, width: '70%' },
  line: { textAlign: 'center' },
  login: { marginTop: spacing.xl, width: 125 },
}));
