/*
 * Shows a line about a failed deposit until the user has read why it failed. Pressing the line
 * opens a sheet with the reason, and leaving the sheet by either way stores the order id, which
 * takes the line away. The button in the sheet also leads to the deposit page. Opening and
 * retrying are both reported with the same order id and payment method.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { routes } from '@/config/web-app/routes';
import { useLocalStorage } from '@/data/api/environment/useLocalStorage';
import { Button } from '@/design-system/buttons/Button';
import { BottomSheetV2 } from '@/design-system/sheets/BottomSheetV2';
import { BsR } from '@/design-system/text/Text';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { CreditCardIcon } from './CreditCardIcon';
import type { LatestDepositInfo } from './latestTransactions';
import { TransactionLine } from './TransactionLine';

/** Explains a failed deposit once and leads to the next try. */
export function DepositTransactionStatus({ deposit }: { deposit: LatestDepositInfo }) {
  const { t } = useTranslation();
  const { customNavigate } = useCustomNavigation();
  const [isOpen, setIsOpen] = useState(false);
  // One id is kept, that of the failure read last. A later failure has another id, so its line
  // appears again.
  const [readOrderId, setReadOrderId] = useLocalStorage(STORAGE_KEYS.DEPOSIT_FAILED, '');
  const { kind, orderId, paymentMethod } = deposit;
  const properties = { orderId, payment_method: paymentMethod };

  function explain() {
    setIsOpen(true);
    trackEventOfUser(MixPanelEventNames.FAILED_DEPOSIT_INFO_CLICKED, properties);
  }

  // The deposit counts as read on closing, not on opening. The sheet is rendered outside the
  // condition on the line, so it stays mounted when the line goes.
  function close() {
    setIsOpen(false);
    setReadOrderId(orderId);
  }

  // Going through `close` marks the failure as read, so the line does not return even if the user
  // leaves the deposit page without paying.
  function tryAgain() {
    close();
    customNavigate({ route: routes.account.deposit });
    trackEventOfUser(MixPanelEventNames.FAILED_DEPOSIT_TRY_AGAIN_CLICKED, properties);
  }

  // Every kind but 'UPI' gets the bank text, 'NONE' included, so the caller has to hold back a
  // deposit of that kind.
  const reason = kind === 'UPI' ? 'depositFailedUpiError' : 'depositFailedBankError';
  return (
    <>
      {orderId !== readOrderId && (
        <TransactionLine
          icon={<CreditCardIcon />}
          linkText={t('homeAndAccount:why')}
          onPress={explain}
          testID="failed-deposit"
          text={t('homeAndAccount:depositFailed')}
        />
      )}
      <BottomSheetV2 enableBackDropDismiss={false} isOpen={isOpen} onClose={close}>
        <BottomSheetV2.Header onClose={close} title={t('homeAndAccount:depositFailed')} />
        <BottomSheetV2.Body scrollContainerStyle={BODY}>
          <BsR testID="failed-deposit-reason">{t(`homeAndAccount:${reason}`)}</BsR>
        </BottomSheetV2.Body>
        <BottomSheetV2.Footer>
          <Button
            block
            onPress={tryAgain}
            style={TRY_AGAIN}
            testID="try-again"
            title={t('homeAndAccount:tryAgain')}
          />
        </BottomSheetV2.Footer>
      </BottomSheetV2>
    </>
  );
}

const BODY = { height: 150 };
const TRY_AGAIN = { borderRadius: 6, height: 44 };
