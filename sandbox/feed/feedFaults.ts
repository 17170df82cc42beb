import { seededRandom } from '../world/random';

/** How the feed misbehaves. Shares run from 0 (never) to 1 (every frame). */
export interface FeedFaults {
  /** New connections are turned away. */
  isClosed: boolean;
  /** Sockets stay open and say nothing. */
  isSilent: boolean;
  tokenAnswer: 'honest' | 'refuse' | 'none';
  lost: number;
  repeated: number;
  reordered: number;
}

export const noFeedFaults = (): FeedFaults => ({
  isClosed: false,
  isSilent: false,
  tokenAnswer: 'honest',
  lost: 0,
  repeated: 0,
  reordered: 0,
});

/** A frame that is held back arrives after the next one, or after this time. */
const LONGEST_HOLD_MS = 200;

/** Wraps a way to send, so that frames get lost, repeated and out of order as the faults say. */
export function disturbed(faults: FeedFaults, seed: number, send: (text: string) => void) {
  const random = seededRandom(seed);
  let held: string | undefined;
  const release = () => {
    const text = held;
    held = undefined;
    if (text !== undefined) send(text);
  };
  return (text: string) => {
    if (faults.isSilent || random() < faults.lost) return;
    if (held === undefined && random() < faults.reordered) {
      held = text;
      setTimeout(release, LONGEST_HOLD_MS).unref();
      return;
    }
    send(text);
    if (random() < faults.repeated) send(text);
    release();
  };
}
