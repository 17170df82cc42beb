import { get } from './request';

export interface Contract {
  id: number;
  symbol: string;
  contract_type: string;
  notional_type: 'vanilla' | 'inverse';
  short_description: string;
  contract_value: string;
  contract_unit_currency: string;
  underlying_asset_id: number;
  tick_size: string;
  initial_margin: string;
  taker_commission_rate: string;
  trading_status: string;
}

let contracts: Promise<Contract[]> | undefined;

/** All contracts, read once for each load of the page. */
export function allContracts(): Promise<Contract[]> {
  contracts ??= get<Contract[]>('/v2/products/redacted').catch((error) => {
    contracts = undefined;
    throw error;
  });
  return contracts;
}

/** The coin behind a contract, such as "BTC". */
export async function underlyingOf(contract: Contract): Promise<string | undefined> {
  const assets = await get<{ id: number; symbol: string }[]>('/v2/assets');
  return assets.find(({ id }) => id === contract.underlying_asset_id)?.symbol;
}

export const isOption = ({ contract_type: type }: Contract) => type.includes('option');
export const isSpot = ({ contract_type: type }: Contract) => type === 'spot';

const PATH_WORDS: Record<string, string> = {
  perpetual_futures: 'futures',
  call_options: 'options',
  put_options: 'options',
};

/** The address of a contract's trade page, below /app. */
export function tradePath(contract: {
  contract_type: string;
  contract_unit_currency?: string;
  symbol: string;
}): string {
  const { contract_type: type, contract_unit_currency: asset = 'BTC', symbol } = contract;
  return `/${PATH_WORDS[type] ?? type}/trade/${asset}/${symbol}`;
}

/** What a position has earned, in the currency that the contract settles in. */
export function profit(contract: Contract, size: number, entry: number, price: number): number {
  const value = Number(contract.contract_value) * size;
  return contract.notional_type === 'inverse'
    ? value * (1 / entry - 1 / price)
    : value * (price - entry);
}
