import { log } from '@/config/reporting/log';

/** A line of the socket layer in the developer's console. */
export function basicLog(tag: string, text: string, value?: unknown) {
  log.socket(`${tag}: ${text}`, value);
}
