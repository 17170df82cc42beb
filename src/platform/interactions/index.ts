/** Work is not put off longer than this, however busy the screen stays. */
const LONGEST_WAIT_MS = 1000;

/**
 * Runs the task once the script thread has no touch, drawing or transition left to serve; tasks
 * keep their order. Returns the way to call it off. Phones and most browsers offer the same idle
 * callback.
 */
export function runAfterInteractions(task: () => void): () => void {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(task, 0);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(() => task(), { timeout: LONGEST_WAIT_MS });
  return () => cancelIdleCallback(request);
}
