const TICK_MS = 5_000;
/** So many silent ticks, and the other side is asked for a sign of life. */
const TICKS_BEFORE_ASKING = 2;

/**
 * Finds out that a line is dead although nobody closed it, which happens when a phone changes its
 * network or wakes up. Silence alone proves nothing: the line is dead once a question that the other
 * side always answers has stayed open for a whole tick.
 */
export class LineWatch {
  private timer: ReturnType<typeof setInterval> | undefined;
  private silentTicks = 0;

  constructor(
    /** Asks for a sign of life; false when there is nothing to ask for. */
    private readonly ask: () => boolean,
    private readonly onDead: () => void,
  ) {}

  start() {
    this.restart(0);
  }

  stop() {
    clearInterval(this.timer);
  }

  /** Something happened that often kills a line: asks soon. */
  doubt() {
    this.restart(TICKS_BEFORE_ASKING - 1);
  }

  heard() {
    this.silentTicks = 0;
  }

  private restart(silentTicks: number) {
    clearInterval(this.timer);
    this.silentTicks = silentTicks;
    this.timer = setInterval(() => this.tick(), TICK_MS);
  }

  private tick() {
    this.silentTicks += 1;
    if (this.silentTicks > TICKS_BEFORE_ASKING) this.onDead();
    else if (this.silentTicks === TICKS_BEFORE_ASKING && !this.ask()) this.silentTicks = 0;
  }
}
