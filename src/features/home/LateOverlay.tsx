import { type ComponentType, useEffect, useState } from 'react';
import { tFunc } from '@/config/texts/i18n';
import { presentLogin } from '@/data/api/session/presentLogin';
import { usePictureChange } from '@/design-system/screen/doubleTaps';
import { plainToast } from '@/design-system/toasts/plainToast';

interface LateOverlayProps {
  isOpen: boolean;
  /** Both stay the same functions. */
  load: () => Promise<ComponentType>;
  close: () => void;
}

/** Lies over the home screen while it is open. Its code is fetched when that first happens. */
export function LateOverlay({ isOpen, load, close }: LateOverlayProps) {
  const [Overlay, setOverlay] = useState<ComponentType>();

  useEffect(() => {
    if (!isOpen || Overlay) return;
    load().then(
      (component) => setOverlay(() => component),
      () => {
        // The next press tries again.
        close();
        plainToast.error(tFunc('errors:generalErrorMessage'));
      },
    );
  }, [isOpen, Overlay, load, close]);

  // Nobody may read on in what the user before has opened.
  useEffect(() => {
    const stopListening = presentLogin.subscribe(close);
    return () => {
      stopListening();
      close();
    };
  }, [close]);

  const isThere = isOpen && Overlay !== undefined;
  usePictureChange(isThere);
  return isThere ? <Overlay /> : null;
}
