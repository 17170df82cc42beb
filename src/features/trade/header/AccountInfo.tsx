import { memo } from 'react';
import { SCREEN_HEIGHT } from '@/config/layout/platformValues';
import { TopSheet } from '../overlays/TopSheet';
import { tradeStyles } from '../tradeStyles';
import { AccountName } from './AccountName';
import { AccountRows } from './AccountRows';

interface AccountInfoProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Tells with which account and margin mode the screen trades, and what the account holds. */
export const AccountInfo = memo(function AccountInfo({ isOpen, onClose }: AccountInfoProps) {
  return (
    <TopSheet
      header={<AccountName />}
      headerContainerStyle={tradeStyles.accountInfoDivider}
      isOpen={isOpen}
      onClose={onClose}
      sliderMaxHeight={SCREEN_HEIGHT * 0.35}
    >
      <AccountRows />
    </TopSheet>
  );
});
