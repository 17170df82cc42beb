import { createMMKV, existsMMKV } from 'react-native-mmkv';

/** Lies in the clear, to be read while the keystore fails, and holds two numbers. Most phones never have it. */
const RECORD = 'client-store.generation';
const GENERATION = 'generation';
const FAILED_STARTS = 'failed-starts';

const openRecord = () => createMMKV({ id: RECORD });
const read = (name: string) => (existsMMKV(RECORD) ? (openRecord().getNumber(name) ?? 0) : 0);

/** How often this phone's keystore was given up. Each time the store has begun anew, in a file of its own. */
export const storeGeneration = () => read(GENERATION);

export function generationBegan(generation: number) {
  openRecord().set(GENERATION, generation);
  keystoreAnswered();
}

export function keystoreAnswered() {
  if (read(FAILED_STARTS) > 0) openRecord().remove(FAILED_STARTS);
}

/** Returns how many starts in a row have failed now. */
export function keystoreFailed(): number {
  const count = read(FAILED_STARTS) + 1;
  openRecord().set(FAILED_STARTS, count);
  return count;
}
