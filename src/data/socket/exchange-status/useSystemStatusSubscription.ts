import { NOTIFICATIONS_PUBLIC_SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import { type NoticeSubscription, useNoticeChannel } from './useNoticeChannel';

export const useSystemStatusSubscription = (options: NoticeSubscription & { url?: string }) =>
  useNoticeChannel({ ...options, name: NOTIFICATIONS_PUBLIC_SOCKET_CHANNEL.SYSTEM_STATUS });
