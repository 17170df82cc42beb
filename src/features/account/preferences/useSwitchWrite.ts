import { useState } from 'react';
import { appEventBus } from '@/config/names/appEventBus';
import { EVENT_NAMES } from '@/config/names/appEvents';
import { tFunc } from '@/config/texts/i18n';
import { failureKindOf } from '@/data/api/http/failureKind';
import { isGivenUp } from '@/data/api/requests/whileWanted';
import { toastCards } from '@/design-system/toasts/useToast';

const TOAST_MS = 1500;
/** Quick taps in a row show one card. A failure gets its own, on top of all others. */
const SUCCESS_ID = 'preference-updated';

/** For the writes that are handed over: `save` says when nothing was changed. */
export const SWITCH_WRITE = { isNotDoneTold: true };

interface Write<Change> {
  mutateAsync(change: Change): Promise<unknown>;
  isPending: boolean;
}

/** Saves what a tap changes, and tells the user and the web application how it ended. */
export function useSwitchWrite<Change>({ mutateAsync, isPending }: Write<Change>) {
  // `isPending` comes a moment after the tap, and a second tap may be quicker. It also goes a moment
  // after the answer, together with the old value.
  const [isSending, setIsSending] = useState(false);

  /** Fails with the write. `news` is what the web application hears. */
  async function save(change: Change, news: Readonly<Record<string, unknown>>) {
    setIsSending(true);
    try {
      await mutateAsync(change);
    } catch (failure) {
      // What may have been changed all the same has its common notice.
      const isUnchanged = !isGivenUp(failure) && failureKindOf(failure) !== 'unknown';
      if (isUnchanged) toastCards.error(tFunc(FAILED), '', TOAST_MS, false);
      throw failure;
    } finally {
      setIsSending(false);
    }
    appEventBus.emit(EVENT_NAMES.USER_PROFILE_UPDATE, news);
    toastCards.success(tFunc(UPDATED), '', TOAST_MS, false, SUCCESS_ID);
  }
  return { save, isBusy: isSending || isPending };
}

const UPDATED = 'notifications:title.preferenceUpdated';
const FAILED = 'notifications:title.preferenceFailed';
