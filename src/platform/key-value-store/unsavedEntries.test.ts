/*
 * Runs the unsaved-entries wrapper over a file kept in memory, whose set throws while isFull is
 * true.
 */
import { memoryEntries } from './memoryEntries';
import { withUnsavedEntries } from './unsavedEntries';

it('goes on without room on the disk, and leaves no former value there', () => {
  let isFull = false;
  const file = memoryEntries();
  const entries = withUnsavedEntries({
    ...file,
    set(key, value) {
      if (isFull) throw new Error('Disk full');
      file.set(key, value);
    },
  });
  entries.set('token', 'of Asha');
  entries.set('theme', 'dark');
  isFull = true;

  entries.set('token', 'of Ben');
  entries.set('isRevealed', true);
  expect(entries.getString('token')).toBe('of Ben');
  expect(entries.getBoolean('isRevealed')).toBe(true);
  expect(entries.keys().sort()).toEqual(['isRevealed', 'theme', 'token']);
  // The failed write took the token's former value, 'of Asha', out of the file, and isRevealed
  // never got in.
  expect(file.keys()).toEqual(['theme']);

  isFull = false;
  entries.remove('isRevealed');
  // This write succeeds, so the waiting token is tried again and lands in the file too.
  entries.set('theme', 'light');
  expect(file.getString('token')).toBe('of Ben');
  expect(file.keys().sort()).toEqual(['theme', 'token']);
});
