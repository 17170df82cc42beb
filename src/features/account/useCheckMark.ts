import { useState } from 'react';

/**
 * A box that shows what is stored. A tap flips it at once; it goes back when the write fails, and
 * follows whatever is stored later.
 */
export function useCheckMark(isStored: boolean) {
  const [box, setBox] = useState({ isStored, isChecked: isStored });
  if (box.isStored !== isStored) setBox({ isStored, isChecked: isStored });

  /** `write` is what the tap started; only a promise can fail. */
  function flip(write: unknown) {
    setBox((now) => ({ ...now, isChecked: !now.isChecked }));
    Promise.resolve(write).catch(() => setBox((now) => ({ ...now, isChecked: now.isStored })));
  }
  return [box.isChecked, flip] as const;
}
