/*
 * Fetches the browser's scanner when first shown and renders it once it is there. A failed fetch
 * shows the offline note and leads to another attempt.
 */
import { type ComponentType, useEffect, useState } from 'react';
import type { CodeScannerProps } from './contract';

const RETRY_MS = 2000;

let fetched: ComponentType<CodeScannerProps> | undefined;

/** The camera and its reader weigh more than the rest of the screen. */
async function fetchScanner() {
  const { BrowserScanner, loadReader } = await import('./BrowserScanner');
  await loadReader();
  fetched = BrowserScanner;
}

export function CodeScanner(props: CodeScannerProps) {
  const [failures, setFailures] = useState(0);
  // Wrapped in a function, because React would call a bare component as the initialiser of the
  // state.
  const [Scanner, setScanner] = useState(() => fetched);

  useEffect(() => {
    if (Scanner) return;
    const attempt = () =>
      fetchScanner().then(
        () => setScanner(() => fetched),
        () => setFailures(failures + 1),
      );
    // The first attempt has a delay of 0; after a failure it is 2000 ms.
    const timer = setTimeout(attempt, failures && RETRY_MS);
    return () => clearTimeout(timer);
  }, [Scanner, failures]);

  if (Scanner) return <Scanner {...props} />;
  return failures > 0 && props.offlineNote;
}
