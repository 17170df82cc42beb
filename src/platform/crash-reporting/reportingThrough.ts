/*
 * Builds the reporting methods around a send function, which may run a call at once, later or not
 * at all.
 */
import type { CrashReporting, OpenSpan } from './contract';

/** The calls of the service, each handed to whatever `send` chooses at that moment. */
export function reportingThrough(
  send: (call: (target: CrashReporting) => void) => void,
): Omit<CrashReporting, 'start' | 'wrapRoot'> {
  return {
    captureException: (error, details) => send((to) => to.captureException(error, details)),
    captureMessage: (message, details) => send((to) => to.captureMessage(message, details)),
    addBreadcrumb: (breadcrumb) => send((to) => to.addBreadcrumb(breadcrumb)),
    setUser: (user) => send((to) => to.setUser(user)),
    followNavigation: (container) => send((to) => to.followNavigation(container)),
    startSpan(span) {
      let open: OpenSpan | undefined;
      send((to) => {
        open = to.startSpan(span);
      });
      // The end takes the same way as the start, so if send keeps its order, a span still waiting
      // to open is opened before it is ended. If the start was dropped, open is undefined and
      // nothing happens.
      return { end: () => send(() => open?.end()) };
    },
  };
}
