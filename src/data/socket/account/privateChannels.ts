/*
 * Lists the socket channels about the account and picks those to subscribe for a margin mode. The
 * base entries belong to every mode; cross and portfolio margin add their own.
 */
import { MARGIN_MODE } from '@/config/constants/trading';
import { PRIVATE_SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import type { ChannelEntry } from '../connection/socketFrames';

const {
  CROSS_MARGIN,
  MARGINS,
  MULTI_COLLATERAL,
  ORDERS,
  PORTFOLIO_MARGIN,
  POSITIONS,
  USER_PRODUCT,
} = PRIVATE_SOCKET_CHANNEL;

/**
 * The names for all modes together, whereas the entries below are what gets subscribed.
 */
export const PRIVATE_CHANNEL_NAMES: readonly string[] = [
  PORTFOLIO_MARGIN,
  POSITIONS,
  MARGINS,
  MULTI_COLLATERAL,
  ORDERS,
  CROSS_MARGIN,
  USER_PRODUCT,
];

const BASE: readonly ChannelEntry[] = [
  { name: POSITIONS, symbols: ['all'] },
  { name: ORDERS, symbols: ['all'] },
  { name: MARGINS },
  { name: USER_PRODUCT },
];
export const CROSS_CHANNELS: readonly ChannelEntry[] = [
  { name: CROSS_MARGIN },
  { name: MULTI_COLLATERAL },
];
export const PORTFOLIO_CHANNELS: readonly ChannelEntry[] = [{ name: PORTFOLIO_MARGIN }];

export function getChannelsForMarginMode(
  marginMode: string | null | undefined,
): readonly ChannelEntry[] {
  switch (marginMode) {
    case undefined:
    case null:
      return BASE;
    case MARGIN_MODE.CROSS:
      return [...BASE, ...CROSS_CHANNELS];
    case MARGIN_MODE.PORTFOLIO:
      return [...BASE, ...PORTFOLIO_CHANNELS];
    // A known mode that is neither of the two gets both additions: 4 base entries, 2 for cross and
    // 1 for portfolio make 7.
    default:
      return [...BASE, ...CROSS_CHANNELS, ...PORTFOLIO_CHANNELS];
  }
}
