/** The window that the client draws in, as it was at start. */
export interface AppWindow {
  /** Layout units. */
  width: number;
  /** Layout units. */
  height: number;
  /** Physical pixels per layout unit. */
  pixelRatio: number;
  platform: 'android' | 'ios';
}

/** Call it before the first style sheet is made. */
export type RememberWindow = () => void;
