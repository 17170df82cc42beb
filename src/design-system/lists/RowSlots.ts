type Key = string | number;

/**
 * Views for the rows in sight. A row that stays in sight keeps its view; one that comes into sight
 * takes over the view of one that left.
 */
export class RowSlots {
  private slots = new Map<Key, number>();

  /** The view of each row, in the order of the rows. */
  assign(rows: readonly Key[]): number[] {
    const kept = rows.map((row) => this.slots.get(row));
    const taken = new Set(kept);
    let next = 0;
    const slots = kept.map((slot) => {
      if (slot !== undefined) return slot;
      while (taken.has(next)) next++;
      return next++;
    });
    this.slots = new Map(rows.map((row, index) => [row, slots[index] ?? index]));
    return slots;
  }
}
