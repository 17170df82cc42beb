import { crashReporting } from '@/platform/crash-reporting';
import type { OpenSpan } from '@/platform/crash-reporting/contract';

/** Taken when this module loads, which is when the client's scripts start. */
const jsStartTimestampMs = Date.now();

let span: OpenSpan | undefined;
let hasEnded = false;

/** Measures, once, how long the user waits for the home screen. */
export function startTimeToHomeSpan() {
  if (span || hasEnded) return;
  span = crashReporting.startSpan({
    name: 'app.time_to_home',
    operation: 'ui.load',
    startTime: jsStartTimestampMs,
    attributes: { 'app.js_start_timestamp_ms': jsStartTimestampMs },
  });
}

/** Called when the home screen has been laid out. Later calls do nothing. */
export function endTimeToHomeSpan() {
  if (hasEnded) return;
  hasEnded = true;
  span?.end();
  span = undefined;
}

export const hasTimeToHomeEnded = () => hasEnded;
