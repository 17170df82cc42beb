/*
 * Redraws the caller only when the socket's authenticated flag changes.
 */
import { useSocketAuthStore } from '../authentication/socketAuthStore';

export const useAuthSocketSelector = () =>
  useSocketAuthStore((state) => state.isSocketAuthenticated);
