import { useEffect, useState } from 'react';
import { noop } from '@/config/layout/developmentHooks';
import { clipboard } from '@/platform/clipboard';

const SHOWN_AS_COPIED_MS = 2000;

/** Copies texts, and tells for a moment that it did. */
export function useClipboard(onCopied: () => void = noop) {
  // A new record for each copy, so that the moment begins anew.
  const [copy, setCopy] = useState({ value: '', isRecent: false });
  useEffect(() => {
    if (!copy.isRecent) return;
    const timer = setTimeout(
      () => setCopy(({ value }) => ({ value, isRecent: false })),
      SHOWN_AS_COPIED_MS,
    );
    return () => clearTimeout(timer);
  }, [copy]);

  async function onCopy(text: string) {
    await clipboard.copy(text);
    setCopy({ value: text, isRecent: true });
    onCopied();
  }

  return { hasCopied: copy.isRecent, onCopy, value: copy.value };
}
