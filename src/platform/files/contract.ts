/** Files where the user finds them: the phone's downloads folder, or that of the browser. */
export interface Files {
  /** Older Android versions let an app write there only with the user's permission. */
  needsPermission: boolean;
  /** Gives the path, where there is one. Fails on every refusal of the server, and then leaves no file. */
  download(file: RemoteFile): Promise<string | undefined>;
  /** What lies behind an address. Fails on every refusal of the server, and when the time is over. */
  readBase64(address: string, timeoutMs: number): Promise<string>;
  saveText(name: string, text: string): Promise<void>;
  saveBase64(name: string, base64: string, mimeType?: string): Promise<void>;
}

export interface RemoteFile {
  address: string;
  name: string;
  /** Also what the request says of itself. */
  mimeType?: string;
}
