/*
 * Shows the full notice behind a residency warning, under a header that closes the page. The route
 * params decide the content: nriStatus selects the notice, and statusLogDate is passed on as the
 * end date of a notice with a deadline. The banner that opens the page fills in both, or nriStatus
 * alone for 'offboarded'.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { Header } from '@/design-system/header/Header';
import { LgSB } from '@/design-system/text/Text';
import { useLeaveWithLogin } from '@/features/auth/useLeaveWithLogin';
import { ReportIcon } from './icons/ReportIcon';
import { AccountDisabledNotice } from './residency/AccountDisabledNotice';
import { DeadlineNotice, isDeadlineNotice } from './residency/DeadlineNotice';

/** Everything about a warning to users who may live abroad. */
export function NriNotice() {
  useLeaveWithLogin();
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  // The cast checks nothing at run time, so each field is optional and nriStatus is a plain
  // string. isDeadlineNotice narrows it below before DeadlineNotice receives it.
  const params = useRoute().params as { nriStatus?: string; statusLogDate?: string } | undefined;
  // Without params both values are undefined; then neither notice matches and the header stands
  // above an empty page.
  const { nriStatus, statusLogDate } = params ?? {};

  return (
    <View style={styles.screen}>
      <Header
        accessoryRight={<Header.CloseIcon handleCancel={goBack} />}
        enableBorder
        hideIcon
        style={styles.header}
        titleComponent={
          <View style={styles.title}>
            <ReportIcon height={24} width={24} />
            <LgSB>{t('homeAndAccount:nriBanners.importantNotice')}</LgSB>
          </View>
        }
      />
      <ScrollView contentContainerStyle={styles.page}>
        {isDeadlineNotice(nriStatus) && (
          <DeadlineNotice endDate={statusLogDate} nriStatus={nriStatus} />
        )}
        {nriStatus === 'offboarded' && <AccountDisabledNotice />}
      </ScrollView>
    </View>
  );
}
NriNotice.displayName = 'NriNotice';

const styles = StyleSheet.create(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.main.bg.surfaceAlt, flex: 1 },
  header: { height: scaleSize(40, 'height') },
  title: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    justifyContent: 'center',
  },
  page: { flexGrow: 1 },
}));
