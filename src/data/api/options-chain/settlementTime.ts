import { allExpiry } from '@/calculations/options-chain/optionFilters';

/** An expiry as text or as a date. "All" stands for every expiry. */
export type SettlementTime = string | { toJSON(): string | null } | null | undefined;

export const settlementText = (time: SettlementTime): string | null | undefined =>
  typeof time === 'string' ? time : time?.toJSON();

/** The parameter for one expiry; nothing for all of them. */
export const settlementParameter = (time: string | null | undefined): string | undefined =>
  time && time !== allExpiry ? time : undefined;
