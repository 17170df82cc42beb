import type { ComponentType } from 'react';

export type CrashLevel = 'debug' | 'error' | 'fatal' | 'info' | 'log' | 'warning';

/** What goes with one report and with no other. */
export interface ReportDetails {
  level: CrashLevel;
  tags: Record<string, string>;
  extra?: Record<string, unknown>;
  contexts: Record<string, Record<string, unknown>>;
  /** Reports of the same fingerprint are grouped. */
  fingerprint?: string[];
}

export interface Breadcrumb {
  category: string;
  level: CrashLevel;
  type: string;
  message?: string;
  data?: Record<string, unknown>;
}

/** An error on its way to the service, as far as the client looks at it. */
export interface OutgoingEvent {
  message?: string;
  exception?: { values?: { value?: string }[] };
}

export interface CrashReportingSettings {
  /** The address of the project. Empty leaves the service off. */
  dsn: string;
  /** When false the service runs but sends nothing. */
  isSending: boolean;
  environment: string;
  /** The version of the app; the service finds it out itself when absent. */
  release?: string;
  /** Go with every report. */
  tags: Record<string, string>;
  /** Go with what the native half reports by itself: the crashes that no script lives to see. */
  nativeTags: Record<string, string>;
  /** A copy of a record without what must not leave the phone. All that is sent goes through it. */
  clean<T>(record: T): T;
  isEventIgnored(event: OutgoingEvent, hint: { originalException?: unknown }): boolean;
  isRequestTraced(url: string): boolean;
  isTransactionSent(name: string, durationMs: number): boolean;
  /** The name under which the opening of a screen is measured. */
  nameScreenSpan(screen: string): string;
}

/** A stretch of time to measure by itself, apart from screens and requests. */
export interface SpanStart {
  name: string;
  operation: string;
  /** Milliseconds since the epoch. */
  startTime: number;
  attributes: Record<string, number | string>;
}

export interface OpenSpan {
  end(): void;
}

/** What the service asks of the navigation library's container. */
export interface NavigationContainerRef {
  current: { addListener(event: 'state', listener: () => void): unknown } | null;
}

export interface CrashReporting {
  start(settings: CrashReportingSettings): void;
  captureException(error: Error, details: ReportDetails): void;
  captureMessage(message: string, details: ReportDetails): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  setUser(user: { id: string; email?: string } | null): void;
  startSpan(span: SpanStart): OpenSpan;
  /** From now on the opening of each screen is measured. */
  followNavigation(container: NavigationContainerRef): void;
  /** The root component with what the service needs around it to follow touches. */
  wrapRoot(Root: ComponentType): ComponentType;
}
