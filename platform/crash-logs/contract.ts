/** A log on the device that goes along with the next crash report. */
export interface CrashLogs {
  log(line: string): void;
  setAttribute(name: string, value: string): Promise<void>;
  setCollectionEnabled(isEnabled: boolean): Promise<void>;
}
