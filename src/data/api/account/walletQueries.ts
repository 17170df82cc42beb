/*
 * Reads the user's money matters from the server: funds, bank account, sub-account equity,
 * deposits, withdrawals, limits and credits. Each hook pairs a cache key with one GET request and
 * passes on the signal that cancels it. Some replies are put through `withRecord` or `withRows`
 * before they are cached, whereas the equity change is cached as it came and gets its total in
 * `select`, when it is read.
 */
import type { NotifyOnChangeProps } from '@tanstack/react-query';
import { type Numeric, numberOf } from '@/calculations/numeric';
import { GENERAL_API, SUB_ACCOUNT_API, USER_API, WALLET_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';
import { withRecord } from '../requests/withRecord';
import { rowWith, withRows } from '../requests/withRows';

export interface FiatDeposit {
  created_at: string;
  payment_method?: string;
  order_id: string;
  meta_data?: { error_code?: string };
}

export interface FiatWithdrawal {
  state: string;
}

interface EquityChange {
  previous_ae: { total_amount_usd?: Numeric }[];
}

/**
 * The one hook here that does not set `needsLogin`.
 */
export const useFundsQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.FUNDS],
    request: (http, { signal }) => http.get<Reply>(GENERAL_API.funds, { signal }),
  });

/** One entry serves every status. */
export const useBankAccountQuery = (status?: string) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.BANK_ACCOUNT],
    needsLogin: true,
    refetchInterval: untilThere,
    // The status goes to the server but is not in the key. A reader with another status therefore
    // gets the answer already cached, whichever status that was asked with.
    request: (http, { signal }) =>
      http
        .get<Reply<{ bank_details?: unknown[] }>>(USER_API.getBankAccount, {
          params: { status },
          signal,
        })
        .then(withRecord),
  });

/** The sub-accounts, which only the main account may list. */
export const useSubAccountsEquityQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.SUB_ACCOUNT_TOTAL_EQUITY],
    needsLogin: true,
    request: (http, { signal }) =>
      http.get<Reply>(SUB_ACCOUNT_API.subAccountTotalEquity, {
        params: { useMainAccountToken: true },
        signal,
      }),
  });

/** Newest first. */
export const useFiatDepositsQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.FIAT_DEPOSITS],
    needsLogin: true,
    refetchInterval: untilThere,
    request: (http, { signal }) =>
      http
        .get<Reply<FiatDeposit[]>>(WALLET_API.fiatDeposits, { signal })
        .then(withRows(rowWith('created_at', 'order_id'))),
  });

/**
 * Asks for a single page of ten fiat withdrawals and follows no further pages, so the list is not
 * the full history.
 */
export const useWithdrawalsQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.FIAT_WITHDRAWALS],
    needsLogin: true,
    refetchInterval: untilThere,
    request: (http, { signal }) =>
      http
        .get<Reply<FiatWithdrawal[]>>(WALLET_API.withdrawals, {
          params: { page_size: 10, withdrawal_type: 'fiat' },
          signal,
        })
        .then(withRows(rowWith('state'))),
  });

/**
 * The symbol is part of the key, so the limit of one asset never stands in for that of another.
 */
export const useWithdrawalLimitQuery = (assetSymbol: string) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.WITHDRAWAL_LIMIT, assetSymbol],
    needsLogin: true,
    request: (http, { signal }) =>
      http.get<Reply>(WALLET_API.withdrawalLimit, {
        params: { asset_symbol: assetSymbol },
        signal,
      }),
  });

export const useWithdrawalTradingCreditsQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.WITHDRAWAL_TRADING_CREDITS],
    needsLogin: true,
    request: (http, { signal }) => http.get<Reply>(WALLET_API.withdrawalTradingCredits, { signal }),
  });

/** Redraws its reader only for the fields that the reader names. */
export const useEquityChangeQuery = (notifyOnChangeProps?: NotifyOnChangeProps) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.EQUITY_CHANGE],
    needsLogin: true,
    notifyOnChangeProps,
    request: (http, { signal }) =>
      http.get<{ result: EquityChange }>(WALLET_API.equityChange, { signal }),
    select: withPreviousTotal,
  });

/**
 * Adds the total to a copy, since the reply it receives belongs to the cache. It needs
 * `previous_ae` to be a list; an empty one gives 0, the start value of the sum.
 */
function withPreviousTotal(reply: { result: EquityChange }) {
  // Amounts may be text, so they become numbers before the sum: '10.5' and 2 give 12.5.
  const amounts = reply.result.previous_ae.map((row) => numberOf(row.total_amount_usd));
  const totalPreviousAE = amounts.reduce((total, amount) => total + amount, 0);
  return { ...reply, result: { ...reply.result, totalPreviousAE } };
}
