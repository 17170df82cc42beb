/** The picture that the system shows from the tap on the app's icon until the first screen. */
export interface BootSplash {
  /** Called at start-up: otherwise it goes with the first view, which may still be empty. */
  keep(): void;
  isVisible(): boolean;
  hide(options: { fade: boolean }): void;
}
