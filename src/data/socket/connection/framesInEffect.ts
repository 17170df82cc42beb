import type { ChannelEntry, SocketFrame } from './socketFrames';

/**
 * The frames that still count, in the order they were handed over. Subscriptions that were taken
 * back or repeated since are gone, and so is any earlier login or logout.
 */
export class FramesInEffect {
  private frames: readonly SocketFrame[] = [];

  add(frame: SocketFrame) {
    const earlier = isAboutLogin(frame)
      ? this.frames.filter((other) => !isAboutLogin(other))
      : this.frames.flatMap((other) => withoutChannels(other, frame.payload?.channels ?? []));
    this.frames = frame.type === 'unsubscribe' ? earlier : [...earlier, frame];
  }

  list() {
    return this.frames;
  }

  clear() {
    this.frames = [];
  }
}

const isAboutLogin = ({ type }: SocketFrame) => type === 'token-auth' || type === 'unauth';

/** The frame with what is left of it: nothing, or one frame. */
function withoutChannels(frame: SocketFrame, removed: readonly ChannelEntry[]): SocketFrame[] {
  if (isAboutLogin(frame) || !frame.payload?.channels) return [frame];
  const channels = frame.payload.channels.flatMap((channel) => withoutSymbols(channel, removed));
  return channels.length > 0 ? [{ ...frame, payload: { channels } }] : [];
}

function withoutSymbols(channel: ChannelEntry, removed: readonly ChannelEntry[]): ChannelEntry[] {
  const sameChannel = removed.filter(({ name }) => name === channel.name);
  if (sameChannel.length === 0) return [channel];
  if (!channel.symbols || sameChannel.some((other) => !other.symbols)) return [];

  const gone = new Set(sameChannel.flatMap((other) => other.symbols ?? []));
  const symbols = channel.symbols.filter((symbol) => !gone.has(symbol));
  return symbols.length > 0 ? [{ ...channel, symbols }] : [];
}
