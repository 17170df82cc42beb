export interface KycWorkflow {
  appId: string;
  appKey: string;
  workflowId: string;
  transactionId: string;
  uniqueId?: string;
  /** Texts only; the Android SDK ends the app on anything else. */
  inputs: Record<string, string>;
}

export interface KycSdkResult {
  /** "auto_approved", "auto_declined" and "error" are told apart; any other is no approval. */
  status: string;
  errorCode?: number;
  errorMessage?: string;
  /** What the user showed and entered. */
  details?: unknown;
  [field: string]: unknown;
}

export interface KycSdk {
  /** Opens the vendor's screens over the client and answers once they have closed. */
  launch?(workflow: KycWorkflow, onResult: (result: KycSdkResult) => void): void;
}
