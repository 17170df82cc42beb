/*
 * Tells subscribers whether the browser is online and whether the probe's address answers. All of
 * them share one verdict and one timer: each look sets the next, as long as somebody listens. The
 * probe has to be configured before the first subscription, or no look starts then. Reading gives
 * the last verdict without a new look.
 */
import type { NetworkState, NetworkStatus, ReachabilityProbe } from './contract';

/** How soon to look again after the internet was within reach, and after it was not. */
const LOOK_AGAIN_MS = { found: 60_000, missing: 5_000 };

let probe: ReachabilityProbe | undefined;
/** Believed until a look proves otherwise: the client itself has just come over the network. */
let isReachable = true;
let nextLook: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<(status: NetworkStatus) => void>();

const isOnline = () => globalThis.navigator?.onLine !== false;

const present = (): NetworkStatus => ({
  isConnected: isOnline(),
  isInternetReachable: isOnline() && isReachable,
  type: isOnline() ? 'unknown' : 'none',
  cellularGeneration: null,
});

function report() {
  // Goes over a copy, so listeners may subscribe or stop while they are being called.
  for (const listener of [...listeners]) listener(present());
}

function networkChanged() {
  // Reports at once with the old verdict, since the look may take as long as the probe's timeout.
  report();
  void lookForInternet();
}

async function lookForInternet() {
  clearTimeout(nextLook);
  // Offline, the chain of looks ends here; the browser's online event starts it again.
  if (!probe || !isOnline()) return;
  const wasReachable = isReachable;
  isReachable = await isAnswered(probe);
  if (isReachable !== wasReachable) report();
  // Another look may have set its timer during the wait. Without this, two chains would run side
  // by side.
  clearTimeout(nextLook);
  // The last listener may have left during the wait.
  if (listeners.size === 0) return;
  nextLook = setTimeout(lookForInternet, LOOK_AGAIN_MS[isReachable ? 'found' : 'missing']);
}

async function isAnswered({ address, timeoutMs, expectedStatus }: ReachabilityProbe) {
  try {
    // A late answer aborts the request, which then throws and counts as none.
    const signal = AbortSignal.timeout(timeoutMs);
    const { status } = await fetch(address, { method: 'HEAD', cache: 'no-store', signal });
    return status === expectedStatus;
  } catch {
    return false;
  }
}

export const networkState: NetworkState = {
  configure(settings) {
    probe = settings;
  },
  read: async () => present(),
  subscribe(onReport) {
    // Its own function, so that one listener can be added twice.
    const listener = (status: NetworkStatus) => onReport(status);
    listeners.add(listener);
    if (listeners.size === 1) {
      globalThis.addEventListener?.('online', networkChanged);
      globalThis.addEventListener?.('offline', networkChanged);
      void lookForInternet();
    }
    listener(present());
    return () => {
      listeners.delete(listener);
      if (listeners.size > 0) return;
      globalThis.removeEventListener?.('online', networkChanged);
      globalThis.removeEventListener?.('offline', networkChanged);
      clearTimeout(nextLook);
    };
  },
};
