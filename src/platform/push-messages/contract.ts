/** A push message as it arrives. */
export interface PushMessage {
  /** `push_from` names the sender. */
  data?: Record<string, string>;
  notification?: { title?: string; body?: string; android?: { imageUrl?: string } };
}

export type HandlePush = (message: PushMessage) => Promise<void>;

export interface PushMessages {
  /** The address of this device for push messages; empty where there is none. */
  readToken(): Promise<string>;
  /** Makes the address void. The next reading gives a new one. */
  deleteToken(): Promise<void>;
  /** Registers the device and hands over each message from now on. */
  listen(handlers: {
    /** While the app is in front. */
    onForeground: HandlePush;
    /** While it is not. */
    onBackground: HandlePush;
  }): void;
}
