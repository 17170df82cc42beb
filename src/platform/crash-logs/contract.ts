/** A log on the device that goes along with the next crash report. */
export interface CrashLogs {
  log(line: string): void;
  recordError(error: Error): void;
  setUserId(id: string): Promise<void>;
  setAttribute(name: string, value: string): Promise<void>;
  setAttributes(attributes: Record<string, string>): Promise<void>;
  setCollectionEnabled(isEnabled: boolean): Promise<void>;
}
