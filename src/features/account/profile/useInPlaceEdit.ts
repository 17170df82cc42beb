import { useState } from 'react';

/**
 * A stored text that can be changed where it stands. Without a save, or when the save fails, the stored
 * text comes back; and it holds as soon as it changes.
 */
export function useInPlaceEdit(stored: string, save: (text: string) => Promise<unknown>) {
  const [edit, setEdit] = useState({ stored, text: stored, isEditing: false });
  if (edit.stored !== stored) setEdit({ ...edit, stored, text: stored });

  return {
    text: edit.text,
    isEditing: edit.isEditing,
    begin: () => setEdit((now) => ({ ...now, isEditing: true })),
    type: (text: string) => setEdit((now) => ({ ...now, text })),
    /** After a submit there is nothing left to drop. */
    drop: () => setEdit((now) => (now.isEditing ? restored(now) : now)),
    async submit() {
      setEdit((now) => ({ ...now, isEditing: false }));
      try {
        await save(edit.text);
      } catch {
        // Who types again in the meantime goes on.
        setEdit((now) => (now.isEditing ? now : restored(now)));
      }
    },
  };
}

const restored = ({ stored }: { stored: string }) => ({ stored, text: stored, isEditing: false });
