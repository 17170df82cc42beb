/*
 * Full-screen overlay that frames the chat page with a header. The header's cancel and the back
 * handler both close it through the shared store, as does a close message inside `ChatPage`. The
 * overlay itself holds just the number of the current attempt, which decides when the page is
 * built anew.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BackHandler } from '@/design-system/dialogs/BackHandler';
import { TopLayer } from '@/design-system/dialogs/TopLayer';
import { Header } from '@/design-system/header/Header';
import { testProps } from '@/design-system/layout/testProps';
import { OverlayFoot } from '../OverlayFoot';
import { ChatPage } from './ChatPage';
import { closeLiveChat } from './liveChatStore';

/** The exchange's support, in a page of the chat service. */
export function LiveChat() {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  // Serves as the key of `ChatPage`. Going from 1 to 2 unmounts the failed page and mounts
  // another, with a fresh timeout, login check and address, so no state has to be reset by hand.
  const [attempt, setAttempt] = useState(1);
  return (
    <View accessibilityViewIsModal style={styles.screen} {...testProps('live-chat')}>
      <BackHandler callback={closeLiveChat} />
      <Header
        enableBorder
        onCancel={closeLiveChat}
        title={t('homeAndAccount:resources.liveChat')}
      />
      <ChatPage key={attempt} onRetry={() => setAttempt(attempt + 1)} />
      {isFocused && (
        <TopLayer>
          <OverlayFoot ground="surfaceAlt" />
        </TopLayer>
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  screen: { ...StyleSheet.absoluteFillObject, backgroundColor: colors.main.bg.surface },
}));
