import { burstOf, subscribersOf } from './bursts';
import { FEEDS, type Feed } from './feeds';
import { openLiveFeed } from './liveFeed';
import { median, timeOf } from './timing';

export const name = 'burst of 200 feed frames, from text to 200 subscribers, against JSON.parse';
/** At most so many times as long */
export const goal = 3;

const SYMBOLS = 200;
/** Timed as one: a single burst can be shorter than the unit of the phones' clock. */
const ROUNDS_TOGETHER = 200;
const WARM_UP_GROUPS = 1;
const GROUPS = 5;

/** How many times longer than parsing the slowest feed takes. */
export async function run(): Promise<number> {
  const receive = await openLiveFeed();
  const ratios = FEEDS.map((feed) => {
    const ratio = measure(feed, receive);
    console.log(`  ${feed.name}: ${ratio.toFixed(2)}`);
    return ratio;
  });
  return Math.max(...ratios);
}

function measure(feed: Feed, receive: (text: string) => void) {
  feed.reset(SYMBOLS);
  const subscribers = subscribersOf(feed, SYMBOLS);
  const parsing: number[] = [];
  const feeding: number[] = [];

  for (let group = 0; group < WARM_UP_GROUPS + GROUPS; group++) {
    // Whoever reads a price first pays for its text, so nothing is read twice.
    const first = 2 * group * ROUNDS_TOGETHER;
    const [parsed, received] = [burstsFrom(feed, first), burstsFrom(feed, first + ROUNDS_TOGETHER)];
    const parseTime = timeOf(() => {
      for (const burst of parsed) for (const text of burst) JSON.parse(text);
    });
    const feedTime = timeOf(() => {
      for (const burst of received) {
        for (const text of burst) receive(text);
        feed.flush();
      }
    });
    subscribers.check(first + 2 * ROUNDS_TOGETHER - 1);
    if (group < WARM_UP_GROUPS) continue;
    parsing.push(parseTime);
    feeding.push(feedTime);
  }
  subscribers.end();
  return median(feeding) / median(parsing);
}

const burstsFrom = (feed: Feed, first: number) =>
  Array.from({ length: ROUNDS_TOGETHER }, (_, place) => burstOf(feed, SYMBOLS, first + place));
