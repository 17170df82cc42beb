import { omit } from 'es-toolkit/object/omit';
import { omitBy } from 'es-toolkit/object/omitBy';
import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { SENTRY_EVENTS } from '@/config/constants/eventNames';
import { SentryTracker } from '@/config/reporting/crashReports';
import { shellLog } from '@/config/reporting/log';

export interface PageFrame {
  messageType: string;
  payload?: unknown;
}

/** Enough to tell what kind of text it was. */
const SHOWN_CHARACTERS = 40;
/** Whole files and what people are like. Addresses lose their query, and tokens their value, later. */
const UNREPORTED_FIELDS = ['data', 'urls', 'customInputs', 'user'];
const isFile = (value: unknown) => typeof value === 'string' && value.startsWith('data:');

/** Absent for texts that are no message. */
export function readPageFrame(text: string): PageFrame | undefined {
  const frame = parse(text);
  if (!isPlainObject(frame) || typeof frame.messageType !== 'string') return undefined;
  return { messageType: frame.messageType, payload: frame.payload };
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    const event = { length: text.length, start: maskedStart(text) };
    const name = SENTRY_EVENTS.WEB_VIEW_MESSAGE_PARSING_ERROR;
    // Engines quote the text in the message of their error.
    const report = new SyntaxError(name, { cause: (error as Error).name });
    SentryTracker.error(name, report, { event, name });
    shellLog.error('WebViewMessageEvent Parsing Error', event);
    return undefined;
  }
}

/** A half-sent login must not take its token into a report. */
const maskedStart = (text: string) =>
  text.slice(0, SHOWN_CHARACTERS).replace(/(:\s*)"[^"]*"?/g, '$1"…"');

/** Leaves a trace for later crash reports, without what is secret or long. */
export function notePageFrame({ messageType, payload }: PageFrame) {
  SentryTracker.crumb({
    category: 'webview message',
    message: messageType,
    type: 'info',
    data: isPlainObject(payload) ? omitBy(omit(payload, UNREPORTED_FIELDS), isFile) : undefined,
  });
  shellLog.info('WebViewMessageEvent', messageType);
}
