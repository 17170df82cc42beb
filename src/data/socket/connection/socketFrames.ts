export interface ChannelEntry {
  name?: string;
  /** Contract or index symbols, or one keyword such as "all". Channels without symbols leave it out. */
  symbols?: readonly string[];
}

/** What the client sends: one JSON object in one text frame. */
export interface SocketFrame {
  type: 'subscribe' | 'unsubscribe' | 'token-auth' | 'unauth';
  payload?: { channels?: readonly ChannelEntry[]; token?: string };
}

/** What the exchange sends. The other members depend on the type and are unchecked. */
export interface SocketMessage {
  type: string;
  [member: string]: unknown;
}

interface FrameParts extends ChannelEntry {
  type: SocketFrame['type'];
  token?: string;
}

export function socketPayloadGenerator({ type, name, symbols, token }: FrameParts): SocketFrame {
  if (type === 'unauth') return { type };
  if (token && name === undefined && symbols === undefined) return { type, payload: { token } };

  const channel: ChannelEntry = {
    ...(name !== undefined && { name }),
    ...(symbols !== undefined && { symbols }),
  };
  return { type, payload: { channels: [channel] } };
}

/** Undefined for anything but a JSON object that names its type. */
export function parseSocketMessage(text: unknown): SocketMessage | undefined {
  if (typeof text !== 'string') return undefined;
  try {
    const message: SocketMessage | null = JSON.parse(text);
    return typeof message?.type === 'string' ? message : undefined;
  } catch {
    return undefined;
  }
}
