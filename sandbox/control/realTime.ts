/*
 * Passes the real milliseconds that go by on to the world's clock, from start until stop.
 */
import { advance } from '../world/clock';
import type { World } from '../world/world';

const STEP_MS = 20;

/** Lets the exchange's time run along with the real one. */
export interface RealTime {
  start(): void;
  stop(): void;
}

export function realTimeFor(world: World): RealTime {
  let timer: ReturnType<typeof setInterval> | undefined;
  return {
    start() {
      if (timer) return;
      let last = performance.now();
      timer = setInterval(() => {
        const passed = Math.floor(performance.now() - last);
        // Adding only the floored part keeps the remainder: after 20.7 ms, 20 are passed on and
        // 0.7 counts next time.
        last += passed;
        advance(world, passed);
      }, STEP_MS);
    },
    stop() {
      clearInterval(timer);
      timer = undefined;
    },
  };
}
