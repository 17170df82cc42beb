/*
 * Loads the chat widget in a web view and lays a cover over it until the page reports that it has
 * loaded. The address is built once from the user and the token kept for them. Messages from the
 * page then either close the chat, or bring a token to keep and are answered with the
 * introductions. A timeout or a load, server or renderer error puts the failure panel on the
 * cover, and its retry goes to the parent, which mounts a new page.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useTimeout } from '@/calculations/hooks/useTimeout';
import { CHATWOOT_BASE_URL, CHATWOOT_TOKEN } from '@/config/environment/environment';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { holdPresentLogin } from '@/data/api/session/presentLogin';
import { commonStyles } from '@/design-system/layout/commonStyles';
import { Loader } from '@/design-system/rendering/Loader';
import { useIsDark } from '@/design-system/theme/useIsDark';
import { KeyboardScrollView } from '@/platform/keyboard';
import { WebView } from '@/platform/web-view';
import type { PageMessageEvent, WebViewHandle } from '@/platform/web-view/contract';
import { ChatFailure } from './ChatFailure';
import { type ChatUser, chatOrigin, introductionsOf, readChatMessage } from './chatMessages';
import { conversationOf, keepConversation } from './conversation';
import { closeLiveChat } from './liveChatStore';

/** Not every failure is reported. A page that comes later still takes its place. */
const PATIENCE_MS = 20_000;

/** One try to load the page of the chat. */
export function ChatPage({ onRetry }: { onRetry: () => void }) {
  const page = useRef<WebViewHandle>(null);
  const user = useChatUser();
  const colorScheme = useIsDark() ? 'dark' : 'light';
  // Worked out on the first render alone. The token that arrives later is stored but does not
  // change this address, which would load the page again in the middle of a conversation. The next
  // mount picks it up.
  const [address] = useState(() => addressFor(user));
  // React calls `holdPresentLogin` once as the initializer, at mount, and keeps the function it
  // returns. That ties `isLoginHeld` to the login this page was opened under.
  const [isLoginHeld] = useState(holdPresentLogin);
  // 'failed' is not final: a late loaded message still leads to 'there'. The way back exists too,
  // as a renderer that dies after loading brings the cover up again.
  const [state, setState] = useState<'awaited' | 'there' | 'failed'>('awaited');
  const fail = () => setState('failed');
  // A delay is given only while the page is awaited, so 20 seconds of silence count as a failure,
  // but a long chat does not.
  useTimeout(fail, state === 'awaited' ? PATIENCE_MS : undefined);

  function handleMessage(event: PageMessageEvent) {
    const message = readChatMessage(event);
    // A last message can arrive while another user already logs in.
    if (!message || !isLoginHeld()) return;
    // The two kinds of message are told apart by their keys: only the closing one has `type`, the
    // loaded one has `event`.
    if ('type' in message) return closeLiveChat();
    const { authToken: token } = message.config;
    // Without a token nothing is written, so one kept earlier stays. The user id is stored along
    // with it because `conversationOf` gives the token back only to the same id.
    if (token) keepConversation({ token, userId: user.identifier });
    // Sent in answer to each loaded message, so a page that reloads itself is introduced to the
    // user again. The origin is passed along as the target of the post.
    for (const text of introductionsOf(user, colorScheme)) {
      page.current?.postMessage(text, chatOrigin());
    }
    setState('there');
  }

  return (
    <View style={commonStyles.flex1}>
      <KeyboardScrollView isPage contentContainerStyle={styles.page}>
        <WebView
          ref={page}
          address={address}
          allowedAddresses={[chatOrigin()]}
          isBuiltIn
          onLoadError={fail}
          onMessage={handleMessage}
          onRendererGone={fail}
          onServerError={fail}
          renderError={nothing}
          testID="live-chat-page"
        />
      </KeyboardScrollView>
      {state !== 'there' && (
        <View style={styles.cover}>
          {state === 'failed' ? <ChatFailure onRetry={onRetry} /> : <Loader />}
        </View>
      )}
    </View>
  );
}

function useChatUser(): ChatUser {
  const { email, firstName, uid } = useCombinedProfileSelector().basicUserDetailsSelector;
  return {
    avatar_url: '',
    email,
    identifier: String(uid),
    identifier_hash: '',
    name: firstName,
  };
}

/**
 * For a user with a kept token the query ends in `cw_conversation`, which resumes that
 * conversation. For others the spread of `undefined` adds nothing, so the key is missing rather
 * than sent as the text "undefined".
 */
function addressFor({ identifier }: ChatUser) {
  const conversation = conversationOf(identifier);
  const query = {
    website_token: CHATWOOT_TOKEN,
    locale: 'en',
    ...(conversation && { cw_conversation: conversation }),
  };
  return `${CHATWOOT_BASE_URL}/widget?${new URLSearchParams(query)}`;
}

/** The cover says it. */
const nothing = () => <View />;

const styles = StyleSheet.create(({ colors }) => ({
  page: { flexGrow: 1 },
  cover: {
    ...StyleSheet.absoluteFillObject,
    backgroundColor: colors.main.bg.surface,
    justifyContent: 'center',
  },
}));
