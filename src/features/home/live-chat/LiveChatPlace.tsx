import { type ComponentType, useEffect, useState } from 'react';
import { tFunc } from '@/config/texts/i18n';
import { presentLogin } from '@/data/api/session/presentLogin';
import { plainToast } from '@/design-system/toasts/plainToast';
import { closeLiveChat, useLiveChatStore } from './liveChatStore';

/** Where the chat lies over the home screen. Its code is fetched when it is first opened. */
export function LiveChatPlace() {
  const isOpen = useLiveChatStore(({ isModalVisible }) => isModalVisible);
  const [LiveChat, setLiveChat] = useState<ComponentType>();

  useEffect(() => {
    if (!isOpen || LiveChat) return;
    import('./LiveChat').then(
      (code) => setLiveChat(() => code.LiveChat),
      () => {
        closeLiveChat();
        plainToast.error(tFunc('errors:generalErrorMessage'));
      },
    );
  }, [isOpen, LiveChat]);

  // Nobody may read on in the chat of the user before.
  useEffect(() => presentLogin.subscribe(closeLiveChat), []);

  return isOpen && LiveChat ? <LiveChat /> : null;
}
