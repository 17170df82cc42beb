/** About ten writes a second keep lists smooth while every price moves. */
const WRITE_INTERVAL_MS = 100;

export interface Burst<Item> {
  add(item: Item): void;
  /** Writes what waits at once. */
  flush(): void;
  /** Forgets what waits. */
  discard(): void;
}

/**
 * Collects what comes in bursts and hands it over together, in the order of arrival.
 * After a quiet moment the first item is written at once, so a single change never waits.
 */
export function createBurst<Item>(
  write: (items: readonly Item[]) => void,
  intervalMs = WRITE_INTERVAL_MS,
): Burst<Item> {
  let waiting: Item[] = [];
  let pause: ReturnType<typeof setTimeout> | undefined;

  const flush = () => {
    if (waiting.length === 0) return;
    const items = waiting;
    waiting = [];
    write(items);
  };

  const startPause = () => {
    pause = setTimeout(() => {
      pause = undefined;
      if (waiting.length === 0) return;
      startPause();
      flush();
    }, intervalMs);
  };

  return {
    add(item) {
      waiting.push(item);
      if (pause !== undefined) return;
      startPause();
      flush();
    },
    flush,
    discard() {
      waiting = [];
    },
  };
}
