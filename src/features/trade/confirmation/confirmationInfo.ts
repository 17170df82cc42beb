export interface ConfirmationRow {
  id: string;
  label: string;
  value: string;
  /** Shown struck through before the value. */
  strikedValue?: string;
  /** A note under the value. */
  bottomText?: string;
}

export interface ConfirmationInfo {
  confirmationSummary: ConfirmationRow[];
  /** What the exchange does with prices outside its band; "" when there is nothing to say. */
  priceBandHint: string;
}
