import { NOTIFICATIONS_PUBLIC_SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import { type NoticeSubscription, useNoticeChannel } from './useNoticeChannel';

const ALL_PRODUCTS = ['all'];

export const useProductUpdatesSubscription = (options: NoticeSubscription) =>
  useNoticeChannel({
    ...options,
    name: NOTIFICATIONS_PUBLIC_SOCKET_CHANNEL.PRODUCT_UPDATES,
    symbols: ALL_PRODUCTS,
  });
