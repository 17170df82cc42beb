// Loaded first of all: it notes the time from which the start is measured.
import '@/shell/services/crash-reporting/timeToHome';
// The themes come next: every file with a style sheet needs them while it loads.
import '@/design-system/theme/unistyles';
import { start } from '@/root/start';

start();
