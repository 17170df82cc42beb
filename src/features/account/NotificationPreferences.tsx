/*
 * Shows one row for each kind of message with two boxes, the first for e-mail and the second for
 * push. The rows come from KINDS, while useTradeSwitches tells what is on and carries out each
 * flip. A box is addressed by the row's id together with the name of the channel's record, so both
 * boxes of a row can share one id.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { gutters } from '@/design-system/layout/gutters';
import { SmSB } from '@/design-system/text/Text';
import { AccountItem } from './AccountItem';
import { AccountPage } from './AccountPage';
import { AccountSection } from './AccountSection';
import { usePreferenceText } from './preferences/usePreferenceText';
import { useTradeSwitches } from './preferences/useTradeSwitches';

/**
 * One row of the table. Its id is also the key within both channel records: the first box of adl
 * flips email_preferences.adl.
 */
interface Kind {
  id: string;
  label: string;
  /** The one channel by which it comes; absent for both. */
  only?: 'email' | 'push';
}

/**
 * A channel is closed by naming the other one: order_cancel has only 'email', so its second box is
 * disabled, and price_alert has only 'push', so its first is. The ids are keys of the exchange,
 * the labels are text keys; order_fill and orderFill are not interchangeable.
 */
const KINDS: readonly Kind[] = [
  { id: 'adl', label: 'adl' },
  { id: 'liquidation', label: 'liquidation' },
  { id: 'order_fill', label: 'orderFill' },
  { id: 'stop_order_trigger', label: 'stopOrderTrigger' },
  { id: 'order_cancel', label: 'orderCancel', only: 'email' },
  { id: 'price_alert', label: 'priceAlerts', only: 'push' },
  { id: 'marketing', label: 'marketing' },
];

/** What the user hears of, by e-mail and on the phone. */
export function NotificationPreferences() {
  const { t } = useTranslation();
  const text = usePreferenceText();
  // isBusy is passed to all rows, so a change in progress disables the whole list and not just the
  // row that was pressed.
  const { isOn, flip, isBusy } = useTradeSwitches();
  // The order is fixed: email belongs to the first box and push to the second, in the headings as
  // in the rows.
  const columnNames = [text('email'), text('push')] as const;
  return (
    <AccountPage
      testID="notification-preferences-screen"
      title={t('homeAndAccount:notificationsPreferences')}
    >
      <AccountSection
        headerStyle={styles.heading}
        rightChildren={<ColumnHeadings names={columnNames} />}
        title={text('notifications')}
      >
        {KINDS.map(({ id, label, only }, index) => (
          <AccountItem
            key={id}
            id={id}
            testID={id}
            label={text(label)}
            showTwoCheckBox
            columnNames={columnNames}
            showRightIcon={false}
            firstChecked={isOn(id, 'email_preferences')}
            secondChecked={isOn(id, 'notification_preferences')}
            disableFirstCheckBox={only === 'push'}
            disableSecondCheckBox={only === 'email'}
            disabled={isBusy}
            disableBorder={index === KINDS.length - 1}
            onPress={() => flip(id, 'email_preferences')}
            onSecondPress={() => flip(id, 'notification_preferences')}
          />
        ))}
      </AccountSection>
    </AccountPage>
  );
}
NotificationPreferences.displayName = 'NotificationPreferences';

/** Each stands over its boxes. */
const ColumnHeadings = ({ names: [first, second] }: { names: readonly [string, string] }) => (
  <View style={[styles.columns, gutters.xs2RMargin]}>
    <View style={[styles.column, styles.centred]}>
      <SmSB color="main.text.secondary">{first}</SmSB>
    </View>
    <View style={[styles.column, gutters.sm1LPadding]}>
      <SmSB color="main.text.secondary">{second}</SmSB>
    </View>
  </View>
);

/**
 * Stands below the components that read it. That works because they read it while rendering, when
 * the module has already been evaluated.
 */
const styles = StyleSheet.create({
  heading: { justifyContent: 'flex-end' },
  columns: { flex: 0.3, flexDirection: 'row' },
  column: { flex: 0.5 },
  centred: { alignItems: 'center' },
});
