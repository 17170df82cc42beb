/*
 * Hands the alert to the browser dialog, without an extra field.
 */
import { showBrowserDialog } from './browserDialog';
import type { ShowSystemAlert } from './contract';

export const showSystemAlert: ShowSystemAlert = (title, message, buttons) =>
  showBrowserDialog({ title, message, buttons });
