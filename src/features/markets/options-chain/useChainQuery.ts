import { useEffect, useState } from 'react';
import { useMarketsStore } from '@/data/api/markets/marketsStore';
import { useOptionsChainFormattedQuery } from '@/data/api/options-chain/useOptionsChainFormattedQuery';

type ChainOptions = Parameters<typeof useOptionsChainFormattedQuery>[0];

/** The chain of the chosen underlying and expiry, never the one before under their names. */
export function useChainQuery(options: ChainOptions) {
  const { data, isPlaceholderData, isSuccess } = useOptionsChainFormattedQuery(options);
  const chain = `${options.assetSymbol} ${options.settleMentTime}`;

  // A query that waits for its first answer goes on showing the last one, of whichever chain.
  const [chainOfData, setChainOfData] = useState(chain);
  if (!isPlaceholderData && chainOfData !== chain) setChainOfData(chain);

  // A request that failed tells nothing of the expiry.
  const isAnswered = isSuccess && !isPlaceholderData;
  const isDataExisting = data?.isDataExisting ?? false;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each chain answers for itself
  useEffect(() => {
    if (isAnswered) useMarketsStore.getState().setIsDataExisting(isDataExisting);
  }, [isAnswered, isDataExisting, chain]);

  return { chain, view: data, isOtherChain: isPlaceholderData && chainOfData !== chain };
}
