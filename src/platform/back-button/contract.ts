export interface BackButton {
  /**
   * Asks the listener at each press of the device's back button, the newest listener first, until
   * one returns true. When none does, the system leaves the client. Returns the way to stop.
   */
  subscribe(onPress: () => boolean): () => void;
}
