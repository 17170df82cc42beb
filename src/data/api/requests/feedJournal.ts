/**
 * What the live feed tells while a request is under way. The server may have worked out its reply before
 * that, so whoever takes the reply writes these changes over it once more.
 */
export function createFeedJournal<Change>() {
  const waiting = new Set<Change[]>();
  return {
    add(change: Change) {
      // Called for each message, and even a loop over an empty set costs phones something.
      if (waiting.size === 0) return;
      for (const changes of waiting) changes.push(change);
    },
    /** Gives the reply and the changes since its request left, the oldest first. */
    async during<Reply>(send: () => Promise<Reply>): Promise<[Reply, readonly Change[]]> {
      const changes: Change[] = [];
      waiting.add(changes);
      try {
        return [await send(), changes];
      } finally {
        waiting.delete(changes);
      }
    },
  };
}
