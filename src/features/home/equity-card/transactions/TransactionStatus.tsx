import { EMPTY_ARRAY } from '@/calculations/values/empty';
import { useFiatDepositsQuery, useWithdrawalsQuery } from '@/data/api/account/walletQueries';
import { useAtRest } from '../../useAtRest';
import { DepositTransactionStatus } from './DepositTransactionStatus';
import { getLatestDepositInfo, getPendingWithdrawals } from './latestTransactions';
import { WithdrawalTransactionStatus } from './WithdrawalTransactionStatus';

/** Money on its way out, and money that did not come in. */
export function TransactionStatus() {
  const withdrawals = useAtRest(useWithdrawalsQuery().data?.result ?? EMPTY_ARRAY);
  const deposits = useAtRest(useFiatDepositsQuery().data?.result ?? EMPTY_ARRAY);
  const deposit = getLatestDepositInfo(deposits);
  return (
    <>
      <WithdrawalTransactionStatus pending={getPendingWithdrawals(withdrawals)} />
      {deposit.orderId !== '' && <DepositTransactionStatus deposit={deposit} />}
    </>
  );
}
