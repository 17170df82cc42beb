// Expo prepares the script engine for everything after it: without it a browser build with crash
// reports does not start.
import 'expo';
// Next, because it notes the time from which the start is measured.
import '@/shell/services/crash-reporting/timeToHome';
// Then the themes: every file with a style sheet needs them while it loads.
import '@/design-system/theme/unistyles';
import { start } from '@/root/start';

start();
