/** The application store's own dialog in which users rate the client. */
export interface AppReview {
  isAvailable(): Promise<boolean>;
  /** Ends when the dialog has closed. The store alone decides whether it shows. */
  open(): Promise<void>;
}
