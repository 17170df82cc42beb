import { burstOf, subscribersOf } from './bursts';
import { FEEDS, type Feed } from './feeds';
import { openLiveFeed } from './liveFeed';
import { timeOf, typical } from './timing';

export const name = 'burst of 200 feed frames, from text to 200 subscribers, against JSON.parse';
/** At most so many times as long */
export const goal = 3;

const SYMBOLS = 200;
const WARM_UP_ROUNDS = 200;
const ROUNDS = 400;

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

  for (let round = 0; round < WARM_UP_ROUNDS + ROUNDS; round++) {
    // Whoever reads a price first pays for its text, so nothing is read twice.
    const prices = 2 * round;
    const [parsed, received] = [burstOf(feed, SYMBOLS, prices), burstOf(feed, SYMBOLS, prices + 1)];
    const parseTime = timeOf(() => {
      for (const text of parsed) JSON.parse(text);
    });
    const feedTime = timeOf(() => {
      for (const text of received) receive(text);
      feed.flush();
    });
    subscribers.check(prices + 1);
    if (round < WARM_UP_ROUNDS) continue;
    parsing.push(parseTime);
    feeding.push(feedTime);
  }
  subscribers.end();
  return typical(feeding) / typical(parsing);
}
