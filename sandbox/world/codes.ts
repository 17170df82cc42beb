import { randomInt } from 'node:crypto';
import type { World } from './world';

/** Passes everywhere, so that nobody has to look a code up. */
export const EVERY_CODE = '123456';

export function sendCode(world: World, receiver: string): void {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  world.sentCodes.push({ receiver, code });
}

/** Whether it is the last code that one of the receivers got. It passes once. */
export function takeCode(world: World, receivers: readonly string[], code: string): boolean {
  if (code === EVERY_CODE) return true;
  return receivers.some((receiver) => {
    const last = world.sentCodes.findLast((sent) => sent.receiver === receiver);
    if (last?.code !== code) return false;
    world.sentCodes = world.sentCodes.filter((sent) => sent.receiver !== receiver);
    return true;
  });
}
