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

export interface CrashReporting {
  /** An empty DSN leaves the service off. */
  start(settings: { dsn: string; environment: string }): void;
  captureException(error: Error, details: ReportDetails): void;
  captureMessage(message: string, details: ReportDetails): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  setUser(user: { id: string; email?: string } | null): void;
}
