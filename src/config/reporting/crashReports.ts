/*
 * Turns caught errors, messages and breadcrumbs into calls to the crash service. Errors go through
 * capture, which gathers the request and network context, makes an Error of whatever was caught
 * and passes the details through withoutSecretFields. The info and warn shortcuts end in
 * captureMessage, error ends in capture. The network provider is shared by the whole module and
 * asked when a report is built, so the one registered last applies from then on.
 */
import { crashReporting } from '@/platform/crash-reporting';
import type { Breadcrumb, CrashLevel, ReportDetails } from '@/platform/crash-reporting/contract';
import { httpContextOf, reportedError } from './reportedError';
import { withoutSecrets } from './withoutSecrets';

type Fields = Record<string, unknown>;
type NetworkProvider = () => Fields | undefined;

interface CaptureOptions {
  tags?: Fields;
  extra?: Fields;
  fingerprint?: string[];
  level?: CrashLevel;
  /** The request behind the error, when the error itself does not tell. */
  http?: Fields;
  attachNetwork?: boolean;
}

let getNetwork: NetworkProvider = () => undefined;

export const SentryContext = {
  /** Until somebody registers, reports say nothing about the network. */
  setProviders(providers: { getNetwork?: NetworkProvider }) {
    // A call without getNetwork keeps the provider registered before.
    if (providers.getNetwork) getNetwork = providers.getNetwork;
  },
};

/** Reports carry an event key, by which they are tagged and, for errors, grouped. */
export const SentryTracker = {
  capture(eventKey: string, error?: unknown, options: CaptureOptions = {}) {
    const http = options.http ?? httpContextOf(error);
    // Only an explicit false skips the provider; leaving the option out still attaches the
    // network.
    const network = options.attachNetwork === false ? undefined : getNetwork();

    // An undefined error becomes one whose message is the event key, whereas null goes on and
    // yields "Unknown error". An empty fingerprint list counts as none, so grouping falls back to
    // the event key.
    crashReporting.captureException(
      reportedError(error === undefined ? eventKey : error, eventKey),
      withoutSecretFields({
        level: options.level ?? 'error',
        tags: tagsOf(eventKey, options.tags),
        extra: { ...options.extra, ...(http && { http }) },
        contexts: { ...(network && { network }), ...(http && { http }) },
        fingerprint: options.fingerprint?.length ? options.fingerprint : ['event-key', eventKey],
      }),
    );
  },

  captureMessage(
    eventKey: string,
    message?: string,
    level: CrashLevel = 'info',
    extras?: Fields,
    tags?: Fields,
  ) {
    const network = getNetwork();
    crashReporting.captureMessage(
      withoutSecrets(message ?? eventKey),
      withoutSecretFields({
        level,
        tags: tagsOf(eventKey, tags),
        ...(extras && { extra: extras }),
        contexts: { ...(network && { network }) },
      }),
    );
  },

  /** Leaves a trace that goes with later reports. */
  crumb({
    category = 'app',
    data,
    level = 'info',
    message,
    type = 'default',
  }: Partial<Breadcrumb>) {
    crashReporting.addBreadcrumb(withoutSecrets({ category, data, level, message, type }));
  },

  error(eventKey: string, error?: unknown, extra?: Fields) {
    SentryTracker.capture(eventKey, error, { extra, level: 'error' });
  },

  info(eventKey: string, message?: string, extras?: Fields) {
    SentryTracker.captureMessage(eventKey, message, 'info', extras);
  },

  warn(eventKey: string, errorOrText?: unknown, extras?: Fields) {
    // Of an Error just the message is kept, without its stack; null and undefined fall back to the
    // event key.
    const message =
      errorOrText instanceof Error ? errorOrText.message : String(errorOrText ?? eventKey);
    SentryTracker.captureMessage(eventKey, message, 'warning', extras);
  },
};

export function setSentryUser(id: string, email?: string) {
  crashReporting.setUser({ id, ...(email && { email }) });
}

export function resetSentryUser() {
  crashReporting.setUser(null);
}

function tagsOf(eventKey: string, tags: Fields = {}) {
  // Values become text, so 27 is sent as "27".
  const texts = Object.entries(tags).map(([name, value]) => [name, String(value)]);
  // The caller's tags are spread last, so one named "event.key" takes the place of the key given
  // here.
  return { 'event.key': eventKey, ...Object.fromEntries(texts) };
}

function withoutSecretFields(details: ReportDetails): ReportDetails {
  // An absent extra stays absent instead of becoming a field set to undefined.
  const { extra, contexts } = details;
  return {
    ...details,
    ...(extra && { extra: withoutSecrets(extra) }),
    contexts: withoutSecrets(contexts),
  };
}
