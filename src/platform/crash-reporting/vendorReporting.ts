import * as Sentry from '@sentry/react-native';
import { omitBy } from 'es-toolkit/object/omitBy';
import type { CrashReporting, CrashReportingSettings, NavigationContainerRef } from './contract';

type Container = NavigationContainerRef['current'];

const navigation = Sentry.reactNavigationIntegration({
  enableTimeToInitialDisplay: false,
  routeChangeTimeoutMs: 2500,
  ignoreEmptyBackNavigationTransactions: true,
});
let followed: Container = null;
let nameScreenSpan: CrashReportingSettings['nameScreenSpan'] = (screen) => screen;

/** The one place that knows the vendor's package. It drops calls made before the start. */
export const vendorReporting: CrashReporting = {
  start(settings) {
    nameScreenSpan = settings.nameScreenSpan;
    Sentry.init({ ...optionsOf(settings), ...NATIVE_OPTIONS });
    // The package hands its tags on to the native half.
    Sentry.setTags({ ...settings.tags, ...settings.nativeTags });
  },
  captureException: (error, details) => void Sentry.captureException(error, details),
  captureMessage: (message, details) => void Sentry.captureMessage(message, details),
  addBreadcrumb: (breadcrumb) => Sentry.addBreadcrumb(breadcrumb),
  setUser: (user) => Sentry.setUser(user),

  startSpan({ name, operation, startTime, attributes }) {
    return Sentry.startInactiveSpan({
      name,
      op: operation,
      parentSpan: null,
      forceTransaction: true,
      startTime: startTime / 1000,
      attributes,
    });
  },

  followNavigation(container) {
    navigation.registerNavigationContainer(container);
    if (!container.current || container.current === followed) return;
    followed = container.current;
    // A screen's span gets its name at this event. The client notes the screen left just after it.
    followed.addListener('state', () => queueMicrotask(renameScreenSpan));
  },

  wrapRoot: (Root) => Sentry.wrap(Root),
};

/** The native half notes requests with their queries, and no callback of ours sees its notes. */
const NATIVE_OPTIONS = { enableNetworkBreadcrumbs: false };

function optionsOf(settings: CrashReportingSettings): Sentry.ReactNativeOptions {
  const { clean } = settings;
  /** Notes that the package keeps with an event for itself must stay the very objects they are. */
  const outgoing = <Event extends Sentry.Event>({ sdkProcessingMetadata, ...event }: Event) => {
    const tags = omitBy(event.tags ?? {}, (value, name) => settings.nativeTags[name] === value);
    return { ...clean({ ...event, tags }), sdkProcessingMetadata } as Event;
  };
  return {
    dsn: settings.dsn,
    enabled: settings.isSending,
    environment: settings.environment,
    release: settings.release,
    enableAppHangTracking: true,
    // Seconds.
    appHangTimeoutInterval: 5,
    enableNativeFramesTracking: false,
    enableStallTracking: false,
    enableUserInteractionTracing: true,
    sessionTrackingIntervalMillis: 60_000,
    tracesSampleRate: 0.01,
    profilesSampleRate: 0.1,
    normalizeDepth: 5,
    sendDefaultPii: true,
    // Requests carry the headers that their receiver expects, and no others.
    tracePropagationTargets: [],

    beforeBreadcrumb: (breadcrumb) => clean(breadcrumb),
    beforeSend: (event, hint) => (settings.isEventIgnored(event, hint) ? null : outgoing(event)),
    beforeSendTransaction(transaction) {
      const { transaction: name = '', timestamp = 0, start_timestamp: start = 0 } = transaction;
      const durationMs = Math.round((timestamp - start) * 1000);
      return settings.isTransactionSent(name, durationMs) ? outgoing(transaction) : null;
    },

    integrations: [
      navigation,
      Sentry.httpClientIntegration(),
      Sentry.reactNativeTracingIntegration({
        enableHTTPTimings: false,
        idleTimeoutMs: 1000,
        finalTimeoutMs: 60_000,
        traceXHR: true,
        traceFetch: false,
        shouldCreateSpanForRequest: settings.isRequestTraced,
      }),
    ],
  };
}

function renameScreenSpan() {
  const span = Sentry.getActiveSpan();
  if (!span) return;
  const { description, data } = Sentry.spanToJSON(span);
  const screen = data['route.name'];
  if (typeof screen === 'string' && screen === description) span.updateName(nameScreenSpan(screen));
}
