/*
 * Shows two cards of switches, one for order types and one for situations, both fed by the same
 * useUserSwitches object. The rows are fixed lists outside the component, so rendering creates no
 * new arrays.
 */
import { useTranslation } from 'react-i18next';
import { AccountPage } from './AccountPage';
import { AccountSection } from './AccountSection';
import { type SwitchRow, SwitchRows } from './preferences/SwitchRows';
import { useUserSwitches } from './preferences/useUserSwitches';

/**
 * The id is the name of the stored preference and must match it exactly; the label only picks the
 * wording.
 */
const ORDER_TYPE_ROWS: SwitchRow[] = [
  { id: 'limitOrder', label: 'limitOrder' },
  { id: 'marketOrder', label: 'marketOrder' },
  { id: 'stopMarketOrder', label: 'stopMarketOrder' },
  { id: 'stopLimitOrder', label: 'stopLimitOrder' },
  { id: 'trailingStopOrder', label: 'trailingStopOrder' },
  { id: 'takeProfitLimitOrder', label: 'takeProfitLimitOrder' },
  { id: 'takeProfitMarketOrder', label: 'takeProfitMarketOrder' },
];
/**
 * Here id and label can differ: orderPlacedFromCharts is worded by ordersFromCharts, so neither
 * can be derived from the other. The explanations are finished sentences, not keys.
 */
const SITUATION_ROWS: SwitchRow[] = [
  {
    id: 'fatFingerProtection',
    label: 'fatFingerProtection',
    explanation:
      'Confirmation is sought for orders that are placed too deep in the market, or have large size or will lead to excessive slippage',
  },
  {
    id: 'alwaysShowOnMobile',
    label: 'alwaysShowMobile',
    explanation:
      'On mobile devices, all confirmation messages are enabled by default to protect against fat finger risks',
  },
  { id: 'orderPlacedFromCharts', label: 'ordersFromCharts' },
];

/** Which orders the user is asked to confirm. */
export function Confirmation() {
  const { t } = useTranslation();
  // Called once and shared, so that both cards work on one state.
  const switches = useUserSwitches();
  return (
    <AccountPage testID="confirmation-screen" title={t('homeAndAccount:confirmation')}>
      <AccountSection>
        <SwitchRows rows={ORDER_TYPE_ROWS} switches={switches} />
      </AccountSection>
      <AccountSection>
        <SwitchRows rows={SITUATION_ROWS} switches={switches} />
      </AccountSection>
    </AccountPage>
  );
}
Confirmation.displayName = 'Confirmation';
