import { INTERNET_REACHABILITY_URL } from '@/config/environment/environment';
import { networkState } from '@/platform/network-state';
import type { NetworkStatus } from '@/platform/network-state/contract';

export interface VerifiedNetInfoOptions {
  /** The check starts this long after a connected state, and `SETTLE_MS` more. */
  debounceMs?: number;
  verificationTimeoutMs?: number;
  /** When false, every connected state counts as verified. */
  enableVerification?: boolean;
  /** Answers a HEAD request when the internet is within reach. */
  verificationUrl?: string;
}

export interface RefreshOutcome {
  /** Such as "wifi" or "cellular"; null when the platform does not tell. */
  connectionType: string | null;
  isConnected: boolean;
  isInternetReachabilityVerified: boolean;
}

export interface VerifiedNetInfo extends Omit<RefreshOutcome, 'isInternetReachabilityVerified'> {
  /** Null while the check of a connected state is pending. */
  isInternetReachabilityVerified: boolean | null;
  isInternetReachabilityVerifying: boolean;
}

export type VerifiedNetInfoCallback = (info: VerifiedNetInfo) => void;

const SETTLE_MS = 1_000;
const NOTHING_KNOWN: RefreshOutcome = {
  connectionType: null,
  isConnected: false,
  isInternetReachabilityVerified: false,
};

/** Believes that the internet is within reach only once a request has proved it. */
export class VerifiedNetInfoListener {
  private options: Required<VerifiedNetInfoOptions> = {
    debounceMs: 500,
    verificationTimeoutMs: 5_000,
    enableVerification: true,
    verificationUrl: INTERNET_REACHABILITY_URL,
  };
  private readonly callbacks = new Set<VerifiedNetInfoCallback>();
  private lastReport: VerifiedNetInfo | undefined;
  /** Refreshes that wait for an outcome; a newer state may be what gives it to them. */
  private refreshes: ((outcome: RefreshOutcome) => void)[] = [];
  private verificationTimeoutRef: ReturnType<typeof setTimeout> | undefined;
  private unsubscribe: (() => void) | undefined;
  private isStarted = false;
  private isInternetReachabilityVerifying = false;
  /** A destroyed listener never starts again. */
  isDestroyed = false;

  constructor(options: VerifiedNetInfoOptions) {
    this.setOptions(options);
  }

  /** Keeps what is absent. Applies from the next network state on. */
  setOptions(options: VerifiedNetInfoOptions) {
    const given = Object.entries(options).filter(([, value]) => value !== undefined);
    Object.assign(this.options, Object.fromEntries(given));
  }

  addCallback(callback: VerifiedNetInfoCallback) {
    this.callbacks.add(callback);
    if (!this.isStarted) this.start();
    // Who comes later would otherwise know nothing until the network changes.
    else if (this.lastReport) callback(this.lastReport);
  }

  removeCallback(callback: VerifiedNetInfoCallback) {
    if (this.callbacks.delete(callback) && this.callbacks.size === 0) this.destroy();
  }

  notifyCallbacks(
    isConnected: boolean,
    connectionType: string | null,
    isInternetReachabilityVerified: boolean | null,
  ) {
    const report: VerifiedNetInfo = {
      connectionType,
      isConnected,
      isInternetReachabilityVerified,
      isInternetReachabilityVerifying: this.isInternetReachabilityVerifying,
    };
    this.lastReport = report;
    for (const callback of this.callbacks) callback(report);
  }

  async verifyConnection(): Promise<boolean> {
    const { enableVerification, verificationTimeoutMs, verificationUrl } = this.options;
    if (!enableVerification) return true;

    const limit = new AbortController();
    const timer = setTimeout(() => limit.abort(), verificationTimeoutMs);
    try {
      const { ok } = await fetch(verificationUrl, {
        method: 'HEAD',
        cache: 'no-cache',
        signal: limit.signal,
      });
      return ok;
    } catch {
      return false;
    } finally {
      clearTimeout(timer);
    }
  }

  start() {
    if (this.isStarted || this.isDestroyed) return;
    this.isStarted = true;
    // Reports the present state first.
    this.unsubscribe = networkState.subscribe((state) => this.handleNetInfoChange(state));
  }

  async refresh(): Promise<RefreshOutcome> {
    const state = await networkState.read();
    return new Promise((resolve) => this.handleNetInfoChange(state, resolve));
  }

  destroy() {
    this.isDestroyed = true;
    this.isStarted = false;
    this.unsubscribe?.();
    this.unsubscribe = undefined;
    this.cancelCheck();
    this.settleRefreshes(NOTHING_KNOWN);
    this.callbacks.clear();
  }

  handleNetInfoChange(state: NetworkStatus, resolve?: (outcome: RefreshOutcome) => void) {
    if (resolve) this.refreshes.push(resolve);
    this.cancelCheck();
    if (this.isDestroyed) {
      this.notifyCallbacks(false, null, false);
      this.settleRefreshes(NOTHING_KNOWN);
      return;
    }

    const { type: connectionType } = state;
    if (state.isConnected && state.isInternetReachable !== false) {
      this.checkLater(connectionType);
      this.notifyCallbacks(true, connectionType, null);
    } else {
      this.report({ connectionType, isConnected: false, isInternetReachabilityVerified: false });
    }
  }

  private checkLater(connectionType: string | null) {
    this.isInternetReachabilityVerifying = true;
    const timer = setTimeout(async () => {
      const isVerified = await this.verifyConnection();
      // A newer state, or the end of the listener, has made this answer worthless.
      if (this.verificationTimeoutRef !== timer) return;
      this.cancelCheck();
      this.report({
        connectionType,
        isConnected: true,
        isInternetReachabilityVerified: isVerified,
      });
    }, this.options.debounceMs + SETTLE_MS);
    this.verificationTimeoutRef = timer;
  }

  private cancelCheck() {
    clearTimeout(this.verificationTimeoutRef);
    this.verificationTimeoutRef = undefined;
    this.isInternetReachabilityVerifying = false;
  }

  private report(outcome: RefreshOutcome) {
    const { connectionType, isConnected, isInternetReachabilityVerified } = outcome;
    this.notifyCallbacks(isConnected, connectionType, isInternetReachabilityVerified);
    this.settleRefreshes(outcome);
  }

  private settleRefreshes(outcome: RefreshOutcome) {
    const settled = this.refreshes;
    this.refreshes = [];
    for (const resolve of settled) resolve(outcome);
  }
}
