import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface RecaptchaWidgetHandle {
  /** Starts a check. Most end without anything being seen, some ask the user to solve a puzzle. */
  open(): void;
  /** Takes the puzzle away. */
  close(): void;
}

export interface RecaptchaWidgetProps {
  /** Without a key nothing is checked, and every check gives the same token at once. */
  siteKey: string;
  /** The site that the key was made for. */
  baseUrl: string;
  size: 'invisible';
  onVerify(token: string): void;
  /** The token was not used in time. */
  onExpire(): void;
  onError(error: unknown): void;
  /** The user has put the puzzle away. */
  onClose(): void;
  style?: StyleProp<ViewStyle>;
  /** Shown until the vendor's script has loaded. */
  loadingComponent?: ReactElement;
  ref?: Ref<RecaptchaWidgetHandle>;
}

/** What a server that checks nothing accepts. */
export const UNCHECKED_TOKEN = 'unchecked';
