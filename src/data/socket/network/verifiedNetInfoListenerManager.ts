import {
  type RefreshOutcome,
  type VerifiedNetInfoCallback,
  VerifiedNetInfoListener,
  type VerifiedNetInfoOptions,
} from './VerifiedNetInfoListener';

/** Owns at most one listener, so that all subscribers share one check. */
export class VerifiedNetInfoListenerManager {
  private listener: VerifiedNetInfoListener | undefined;

  /** The listener of these options stays idle until somebody subscribes. */
  setOptions(options: VerifiedNetInfoOptions) {
    const current = this.current();
    if (current) current.setOptions(options);
    else this.listener = new VerifiedNetInfoListener(options);
  }

  /** The options count only when this call creates the listener. */
  subscribe(callback: VerifiedNetInfoCallback, options: VerifiedNetInfoOptions = {}) {
    this.listener = this.current() ?? new VerifiedNetInfoListener(options);
    this.listener.addCallback(callback);

    return {
      refresh: async (): Promise<RefreshOutcome> =>
        this.listener?.refresh() ?? {
          connectionType: null,
          isConnected: false,
          isInternetReachabilityVerified: false,
        },
      unsubscribe: () => {
        this.listener?.removeCallback(callback);
        this.listener = this.current();
      },
    };
  }

  private current() {
    return this.listener?.isDestroyed ? undefined : this.listener;
  }
}

export const verifiedNetInfoListenerManager = new VerifiedNetInfoListenerManager();
