/*
 * Tells how many withdrawals are pending, in a line that leads to the withdrawal history. It
 * renders nothing for an empty list. The caller does the filtering, so each entry given is
 * counted.
 */
import { useTranslation } from 'react-i18next';
import { useUnistyles } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { routes } from '@/config/web-app/routes';
import type { FiatWithdrawal } from '@/data/api/account/walletQueries';
import { ChevronRightIcon } from '@/design-system/icons/ChevronRightIcon';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { HourGlassIcon } from './HourGlassIcon';
import { TransactionLine } from './TransactionLine';

/** How many withdrawals are under way. */
export function WithdrawalTransactionStatus({ pending }: { pending: readonly FiatWithdrawal[] }) {
  const { t } = useTranslation();
  const { brand } = useUnistyles().theme.colors;
  const { customNavigate } = useCustomNavigation();
  const [first] = pending;
  // Stands after the hooks, which must run in the same order on every render, whether or not the
  // list is empty.
  if (!first) return null;

  // The event carries the state of the first withdrawal only, while the count covers them all:
  // with three pending, it names one state and the number 3.
  function track() {
    customNavigate({ route: routes.account.withdrawal_history });
    trackEventOfUser(MixPanelEventNames.TRACK_WITHDRAWAL_CLICKED, {
      withdrawal_status: first?.state,
      withdrawals_count: pending.length,
    });
  }

  return (
    <TransactionLine
      icon={<HourGlassIcon />}
      linkIcon={<ChevronRightIcon color={brand.text.primary} size="xs" />}
      linkText={t('homeAndAccount:track')}
      onPress={track}
      testID="pending-withdrawals"
      text={t('homeAndAccount:withdrawalsPending', { count: pending.length })}
    />
  );
}
