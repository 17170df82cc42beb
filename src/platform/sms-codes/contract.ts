/**
 * Text messages that are meant for the client. It needs no permission: the phone hands over only
 * messages that end with the app's hash.
 */
export interface SmsCodes {
  /** What a message must end with; none where the phone hands over no messages. */
  readAppHashes(): Promise<string[]>;
  /** Gives the text of each message. Returns the way to stop. */
  listen(onMessage: (text: string) => void): () => void;
}
