import { lazy, Suspense } from 'react';
import type { CodeScannerProps } from './contract';

// The camera and its reader weigh more than the rest of the screen.
const BrowserScanner = lazy(async () => ({
  default: (await import('./BrowserScanner')).BrowserScanner,
}));

export const CodeScanner = (props: CodeScannerProps) => (
  <Suspense fallback={null}>
    <BrowserScanner {...props} />
  </Suspense>
);
