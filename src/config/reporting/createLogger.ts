/*
 * Builds a set of log functions, one per level, that print a label and its values in the colour of
 * that level. Whether the logger is enabled and which colours it uses is settled at creation; the
 * printing itself is handed to runAfterInteractions.
 */
import { printLine } from '@/platform/console';
import type { LogColour } from '@/platform/console/contract';
import { runAfterInteractions } from '@/platform/interactions';

const COLOURS = {
  debug: 'white',
  error: 'redBright',
  info: 'blueBright',
  warn: 'yellowBright',
  storeUpdate: 'magentaBright',
  mixpanel: 'green',
  socket: 'grey',
} as const satisfies Record<string, LogColour>;

export type LogLevel = keyof typeof COLOURS;
export type Logger = Record<LogLevel, (label: string, ...values: unknown[]) => void>;

/** A console logger that never delays a touch or an animation. */
export function createLogger(
  isEnabled: boolean,
  ownColours: Partial<Record<LogLevel, LogColour>> = {},
): Logger {
  // Own colours are spread last, so { mixpanel: 'cyan' } changes that level and leaves the others.
  const colours: Record<LogLevel, LogColour> = { ...COLOURS, ...ownColours };

  const write = (level: LogLevel) => {
    return (label: string, ...values: unknown[]) => {
      if (!isEnabled) return;
      runAfterInteractions(() => printLine(colours[level], `[${level}] ${label}`, values));
    };
  };

  return {
    debug: write('debug'),
    error: write('error'),
    info: write('info'),
    warn: write('warn'),
    storeUpdate: write('storeUpdate'),
    mixpanel: write('mixpanel'),
    socket: write('socket'),
  };
}
