/** About ten writes a second keep lists smooth while every price moves. */
const BEAT_MS = 100;

export interface Burst<Item> {
  add(item: Item): void;
  /** Writes what waits at once. */
  flush(): void;
  /** Forgets what waits. */
  discard(): void;
}

/** All bursts write in one beat, so that what shows values of several stores is drawn once. */
const waitingBursts = new Set<() => void>();
let beat: ReturnType<typeof setTimeout> | undefined;

function startBeat() {
  beat = setTimeout(() => {
    beat = undefined;
    if (waitingBursts.size === 0) return;
    startBeat();
    for (const flush of waitingBursts) flush();
  }, BEAT_MS);
}

/**
 * Collects what comes in bursts and hands it over together, in the order of arrival.
 * After a quiet moment the first item is written at once, so a single change never waits.
 */
export function createBurst<Item>(write: (items: readonly Item[]) => void): Burst<Item> {
  let waiting: Item[] = [];

  function flush() {
    waitingBursts.delete(flush);
    if (waiting.length === 0) return;
    const items = waiting;
    waiting = [];
    write(items);
  }

  return {
    add(item) {
      waiting.push(item);
      // The first of those that wait has seen to their writing.
      if (waiting.length > 1) return;
      if (beat !== undefined) {
        waitingBursts.add(flush);
        return;
      }
      startBeat();
      flush();
    },
    flush,
    discard() {
      waiting = [];
    },
  };
}
