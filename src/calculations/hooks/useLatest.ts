import { useRef } from 'react';

/** The same holder on every render, with the newest value in `current`. */
export function useLatest<T>(value: T): { readonly current: T } {
  const holder = useRef(value);
  holder.current = value;
  return holder;
}
