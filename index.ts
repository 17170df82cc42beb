// The themes come first: every file with a style sheet needs them while it loads.
import '@app/design-system/theme/unistyles';
import { start } from '@shell/root/start';

start();
