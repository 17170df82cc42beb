// Places where a developer can hook in checks and output of components; releases do nothing here.

export function noop(): void {}

interface ConsoleLine {
  type?: string;
  key?: string;
  message?: unknown;
  color?: string;
}
export const consoleLogger: (line: ConsoleLine) => void = noop;

type DevelopmentCheck = (condition: unknown, component: string, message: string) => void;
export const devWarning: DevelopmentCheck = noop;
export const devError: DevelopmentCheck = noop;
export const devInvariantError: DevelopmentCheck = noop;
export const devLogger: (name: string, message: string) => void = noop;
