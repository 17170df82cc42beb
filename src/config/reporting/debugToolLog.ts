import { noop } from '../layout/developmentHooks';

type Level = 'INFO' | 'WARN' | 'ERROR';

let isEnabled = false;

/** Lines for the debugger on the desktop alone. Once configured, the client's other lines keep silent. */
export const debugToolLog = {
  configure({ enableLog = false } = {}) {
    isEnabled = enableLog;
    Object.assign(console, { info: noop, log: noop, warn: noop, error: noop });
  },
  info: (preview: string, ...args: unknown[]) => display('INFO', preview, args),
  warn: (preview: string, ...args: unknown[]) => display('WARN', preview, args),
  error: (preview: string, ...args: unknown[]) => display('ERROR', preview, args),
};

function display(name: Level, preview: string, args: unknown[]) {
  if (!isEnabled) return;
  const value = { args, message: preview };
  // biome-ignore lint/suspicious/noConsole: what debuggers show
  console.debug({ name, preview, value, important: name !== 'INFO' });
}
