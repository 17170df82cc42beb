/** The picture that the system shows from the tap on the app's icon until the first screen. */
export interface BootSplash {
  isVisible(): boolean;
  hide(options: { fade: boolean }): void;
}
