/** Time for the first subscriptions, and their answers, to pass. */
const TRIAL_AFTER_MS = 2_000;
const SILENCE_MS = 10_000;
const ANSWER_MS = 5_000;
/** Less patience when something has happened that often kills a line. */
const DOUBTED_ANSWER_MS = 2_000;

/**
 * Finds out that a line is dead although nobody closed it, which happens when a phone changes its
 * network or wakes up. Silence alone proves nothing, so the other side is asked for a sign of life.
 *
 * Whether it answers at all is tried out on each new line, which is known to be alive. A price that
 * happens to come then passes for an answer; the first silence may therefore cost one good line, and
 * the trial on the next one, held in the same silence, shows the truth.
 */
export class LineWatch {
  private timer: ReturnType<typeof setTimeout> | undefined;
  private hasHeard = false;
  private givesAnswers = true;

  constructor(
    /** Asks for a sign of life; false when there is nothing to ask for. */
    private readonly ask: () => boolean,
    private readonly onDead: () => void,
    /** A new line gave no answer: the other side never does, or it has nothing to say. */
    private readonly onMute: () => void,
  ) {}

  start() {
    this.givesAnswers = true;
    this.later(TRIAL_AFTER_MS, () => this.tryOut());
  }

  stop() {
    clearTimeout(this.timer);
  }

  /** The device has another network, or has slept. */
  doubt() {
    if (!this.givesAnswers) this.onDead();
    else if (!this.askWithin(DOUBTED_ANSWER_MS, this.onDead)) {
      // After a rest the subscriptions are only about to be renewed.
      this.later(DOUBTED_ANSWER_MS, () => (this.hasHeard ? this.watch() : this.doubt()));
    }
  }

  heard() {
    this.hasHeard = true;
  }

  private tryOut() {
    const isAsked = this.askWithin(ANSWER_MS, () => {
      this.givesAnswers = false;
      this.onMute();
    });
    if (!isAsked) this.later(TRIAL_AFTER_MS, () => this.tryOut());
  }

  private watch() {
    this.hasHeard = false;
    this.later(SILENCE_MS, () => {
      if (this.hasHeard || !this.askWithin(ANSWER_MS, this.onDead)) this.watch();
    });
  }

  private askWithin(limitMs: number, onSilence: () => void): boolean {
    this.hasHeard = false;
    if (!this.ask()) return false;
    this.later(limitMs, () => {
      if (this.hasHeard) this.watch();
      else onSilence();
    });
    return true;
  }

  private later(ms: number, step: () => void) {
    clearTimeout(this.timer);
    this.timer = setTimeout(step, ms);
  }
}
