/** Timers hold 31 bits: a longer one would end at once. */
const LONGEST_TIMER_MS = 2 ** 31 - 1;

/** Runs `action` after any length of time, at once when there is none left. Returns the way to stop. */
export function runAfter(delayMs: number, action: () => void) {
  const end = Date.now() + delayMs;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function wait() {
    const left = end - Date.now();
    if (left <= 0) action();
    else timer = setTimeout(wait, Math.min(left, LONGEST_TIMER_MS));
  }
  wait();
  return () => clearTimeout(timer);
}
