import { createContext, type RefObject, useContext } from 'react';
import type { OptionsChainDisplayRow } from '@/calculations/options-chain/optionsChain';
import type { OptionsChainSide } from '@/calculations/records';

export type SideName = 'call' | 'put';

/** Only the texts of a row read it: its cells stay as they are when it takes over another strike. */
export const StrikeContext = createContext<OptionsChainDisplayRow>({
  strike_price: '',
  formattedData: [],
  isSpotRow: false,
});

export const useStrike = () => useContext(StrikeContext);

interface SideTextProps {
  side: SideName;
  read: (side: OptionsChainSide) => string;
}

/** Stands within a text. */
export const SideText = ({ side, read }: SideTextProps) => read(useStrike()[side] ?? {});

export const StrikePrice = () => String(useStrike().strike_price);

/** What a table draws for a strike. */
export interface StrikeRowProps {
  /** The strike that is on the screen now. */
  drawn: RefObject<OptionsChainDisplayRow>;
  /** The underlying costs more than the strike: the call is in the money, otherwise the put. */
  isBelowPrice: boolean;
  /** The first strike below the spot row. */
  isNearestStrike: boolean;
}
