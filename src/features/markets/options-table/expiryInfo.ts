/*
 * Reads assets and settlement times out of the expiry response and formats the times for the
 * filter. Both getters go through callExpiries, so a response not yet loaded or without calls acts
 * as an empty list.
 */
import { dateFormat } from '@/calculations/dates/dateTime';
import { allExpiry } from '@/calculations/options-chain/optionFilters';
import { DATE_FORMATS } from '@/config/constants/dates';
import { ContractType } from '@/config/constants/trading';

interface ExpiriesOfType {
  contract_type: string;
  data?: readonly { asset: string; settlement_time: readonly string[] }[];
}
type ExpiryInfo = readonly ExpiriesOfType[] | undefined;

/** Calls stand for all options: puts have the same expiries. */
const callExpiries = (result: ExpiryInfo) =>
  result?.find(({ contract_type }) => contract_type === ContractType.CALL_OPTIONS)?.data ?? [];

export const getAssetsFromExpiryApi = (result: ExpiryInfo): string[] =>
  callExpiries(result).map(({ asset }) => asset);

/**
 * Gives the asset's whole entry, undefined when unknown.
 */
export const getSettlementTimesFromExpiryApi = (result: ExpiryInfo, asset: string) =>
  callExpiries(result).find((expiries) => expiries.asset === asset);

/**
 * allExpiry is a choice, no date, and passes unformatted.
 */
export const dateFilterFormatter = (time: string) =>
  time === allExpiry ? time : dateFormat(time, DATE_FORMATS.FORMAT_25);
