/*
 * Brings together switches from two sources and the links to two further screens. The automatic
 * margin switch works through useTradeSwitches, all others through useUserSwitches, and the two
 * are saved by different requests. SwitchRows takes either as its switches, so moving a row to the
 * other list also changes where it is saved.
 */
import { useTranslation } from 'react-i18next';
import { MAIN_STACK } from '@/config/names/routeNames';
import { ListIndefiniteIcon } from '@/design-system/icons/ListIndefiniteIcon';
import { NotificationThreeLineIcon } from '@/design-system/icons/NotificationThreeLineIcon';
import { AccountPage } from './AccountPage';
import { AccountSection } from './AccountSection';
import { MenuRows } from './MenuRows';
import { type SwitchRow, SwitchRows } from './preferences/SwitchRows';
import { usePreferenceText } from './preferences/usePreferenceText';
import { useTradeSwitches } from './preferences/useTradeSwitches';
import { useUserSwitches } from './preferences/useUserSwitches';

/**
 * The id is the key that is sent, the label only the wording: pressing showOrderOnChart sends that
 * name although its label is mobileOrderForm. These rows need no translated explanation and can
 * therefore stand outside the component.
 */
const GENERAL_ROWS: SwitchRow[] = [
  { id: 'blinkingEnabled', label: 'animations' },
  { id: 'positionForSocialShare', label: 'socialSharing' },
  { id: 'tradeToOrderBookedPriceFill', label: 'chartClick' },
  { id: 'showCloseAllPosition', label: 'closePositions' },
  { id: 'showOrderOnChart', label: 'mobileOrderForm' },
];

/** What the exchange does by itself for the user, and how its web application looks. */
export function Preferences() {
  const { t } = useTranslation();
  // Explanations are translated here before they enter a row, which is why the rows that have one
  // are built during rendering.
  const text = usePreferenceText();
  // The first card mixes both sources, so it needs two lists; the first is marked isContinued
  // because the second follows in the same card.
  const trade = useTradeSwitches();
  const user = useUserSwitches();

  return (
    <AccountPage testID="preferences-screen" title={t('homeAndAccount:preferences')}>
      <AccountSection title={text('trade')}>
        <SwitchRows
          rows={[
            {
              id: 'default_auto_topup',
              label: 'autoMargin',
              explanation: text('autoMarginSubLabel'),
            },
          ]}
          switches={trade}
          isContinued
        />
        <SwitchRows
          rows={[
            {
              id: 'showMarketOrdersForOptionsInBracket',
              label: 'marketBracket',
              explanation: text('marketBracketSubLabel'),
            },
          ]}
          switches={user}
        />
      </AccountSection>
      <AccountSection>
        <MenuRows
          rows={[
            {
              id: 'notifications',
              testID: 'notifications',
              label: t('homeAndAccount:notificationsPreferences'),
              icon: NotificationThreeLineIcon,
              navigateTo: MAIN_STACK.NOTIFICATIONS_PREFERENCES,
            },
            {
              id: 'confirmation',
              testID: 'confirmation',
              label: text('confirmation'),
              icon: ListIndefiniteIcon,
              navigateTo: MAIN_STACK.CONFIRMATION,
            },
          ]}
        />
      </AccountSection>
      <AccountSection title={text('general')}>
        <SwitchRows rows={GENERAL_ROWS} switches={user} />
      </AccountSection>
    </AccountPage>
  );
}
Preferences.displayName = 'Preferences';
