/** As the hosted page gives them. Those not listed go to the phone's share service as they are. */
export interface ShareOptions {
  title?: string;
  message?: string;
  /** An address, the path of a file, or a whole file as a data address. */
  url?: string;
  type?: string;
  filename?: string;
  /** Whether closing the sheet counts as a failure. */
  failOnCancel?: boolean;
  [option: string]: unknown;
}

export interface Share {
  open(options: ShareOptions): Promise<void>;
  /** Straight to one app, by its short name such as "whatsapp". */
  openApp(options: ShareOptions & { social: string }): Promise<void>;
  /** By the name of an Android package. */
  isInstalled(packageName: string): Promise<boolean>;
}
