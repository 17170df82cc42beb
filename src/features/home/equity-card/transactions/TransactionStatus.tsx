/*
 * Reads the withdrawals and deposits, and passes the pending ones and the latest failed one to a
 * line each. Until both lists are there, the block keeps at least the height stored earlier, so
 * what lies around it does not jump when the lines appear.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { useFiatDepositsQuery, useWithdrawalsQuery } from '@/data/api/account/walletQueries';
import { heightOfLastTime, keepHeight } from '../../heightOfLastTime';
import { useAtRest } from '../../useAtRest';
import { DepositTransactionStatus } from './DepositTransactionStatus';
import { getLatestDepositInfo, getPendingWithdrawals } from './latestTransactions';
import { WithdrawalTransactionStatus } from './WithdrawalTransactionStatus';

/** Money on its way out, and money that did not come in. */
export function TransactionStatus() {
  const withdrawals = useAtRest(useWithdrawalsQuery().data?.result);
  const deposits = useAtRest(useFiatDepositsQuery().data?.result);
  // Read once per mount by the lazy initialiser, so heights stored by `onLayout` meanwhile do not
  // change the space held.
  const [heightBefore] = useState(() => heightOfLastTime(STORAGE_KEYS.TRANSACTIONS_HEIGHT, 0));
  const deposit = getLatestDepositInfo(deposits ?? []);
  return (
    <View
      onLayout={keepTransactionsHeight}
      style={{ minHeight: withdrawals && deposits ? 0 : heightBefore }}
    >
      <WithdrawalTransactionStatus pending={getPendingWithdrawals(withdrawals ?? [])} />
      {deposit.orderId !== '' && <DepositTransactionStatus deposit={deposit} />}
    </View>
  );
}

const keepTransactionsHeight = keepHeight(STORAGE_KEYS.TRANSACTIONS_HEIGHT);
