import { burstOf, subscribersOf } from './bursts';
import { FEEDS, type Feed } from './feeds';
import { openLiveFeed } from './liveFeed';
import { median, timeOf } from './timing';

export const name = 'cost of one feed frame with 1,000 symbols, against 50';
/** At most so many times as much */
export const goal = 1.2;

const FEW = 50;
const MANY = 1000;
const WARM_UP_TURNS = 2;
const TURNS = 8;
const SAMPLES_PER_TURN = 30;

/** How many times as much a frame of the feed that grows most costs. */
export async function run(): Promise<number> {
  const receive = await openLiveFeed();
  const ratios = FEEDS.map((feed) => {
    const few: number[] = [];
    const many: number[] = [];
    // By turns, because machines get faster and slower while they run.
    for (let turn = 0; turn < WARM_UP_TURNS + TURNS; turn++) {
      const [fewTimes, manyTimes] = [sample(feed, FEW, receive), sample(feed, MANY, receive)];
      if (turn < WARM_UP_TURNS) continue;
      few.push(...fewTimes);
      many.push(...manyTimes);
    }
    const ratio = median(many) / median(few);
    console.log(`  ${feed.name}: ${ratio.toFixed(2)}`);
    return ratio;
  });
  return Math.max(...ratios);
}

// Never starts again: whoever reads a price first pays for its text.
let round = 0;

/** Times of the same number of frames each, in bursts of one frame for each symbol. */
function sample(feed: Feed, symbols: number, receive: (text: string) => void): number[] {
  feed.reset(symbols);
  const subscribers = subscribersOf(feed, symbols);
  const burstsPerSample = MANY / symbols;
  const times = Array.from({ length: SAMPLES_PER_TURN }, () => {
    const bursts = Array.from({ length: burstsPerSample }, () => burstOf(feed, symbols, round++));
    const time = timeOf(() => {
      for (const burst of bursts) {
        for (const text of burst) receive(text);
        feed.flush();
      }
    });
    subscribers.check(round - 1);
    return time;
  });
  subscribers.end();
  return times;
}
