import { crashReporting } from '@/platform/crash-reporting';

export const navigationIntegration = {
  /** Called each time a navigation container is ready. */
  registerNavigationContainer: crashReporting.followNavigation,
};
