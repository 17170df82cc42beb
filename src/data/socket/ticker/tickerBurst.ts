import type { Ticker } from '@/calculations/records';
import { tickersReceived } from '@/data/api/tickers/tickerStore';
import { createBurst } from '../connection/burst';
import type { SocketMessage } from '../connection/socketFrames';

/** What the live feed sends goes through here. */
export const tickerBurst = createBurst<Ticker>(tickersReceived);

/** Enters a message of the ticker channel in the ticker store. */
export const tickerQueryCacheUpdater = (message: SocketMessage) =>
  tickerBurst.add(message as unknown as Ticker);
