/*
 * Fills the screen during a maintenance with a message, the time left and buttons to restart or,
 * on Android, exit the app. The finish time comes from the settings store and feeds a countdown
 * hook, whose changes redraw the screen. One comparison with the clock on each render picks
 * between the texts with a time and those without, so message and timer switch together. As the
 * component is memoised and takes no props, a redraw of its parent does not redraw it.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { dateFormat } from '@/calculations/dates/dateTime';
import { DATE_FORMATS, TIME_MS } from '@/config/constants/dates';
import { isAndroid } from '@/config/layout/platformValues';
import { scaleSize } from '@/config/layout/scaleSize';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { Button } from '@/design-system/buttons/Button';
import { AutoImage } from '@/design-system/feedback/AutoImage';
import { images } from '@/design-system/feedback/images';
import { gutters } from '@/design-system/layout/gutters';
import { BsR, LgSB } from '@/design-system/text/Text';
import { appControl } from '@/platform/app-control';
import { LogoTile } from '../LogoTile';
import { useMaintenanceEndCountdown } from './useMaintenanceEndCountdown';

/** Stands in place of all screens while the exchange is offline. */
export const MaintenanceScreen = memo(function MaintenanceScreen() {
  const { t } = useTranslation();
  const finishTime = useSettingsSlice((state) => state.maintenanceFinishTime);
  // Its changes also draw the screen again once the time has run out.
  const { timeLeftToMaintenanceEndFormatted } = useMaintenanceEndCountdown({
    maintenanceFinishTimeInMillis: finishTime,
  });
  // Compares whole minutes, so the texts change when the clock reaches the minute of the end: with
  // an end at 10:05:50 it is true at 10:04:59 and false from 10:05:00. Without a finish time 0 is
  // used, which is long past, so the date is formatted only when there is one.
  const isTimeLeft = minuteOf(finishTime ?? 0) > minuteOf(Date.now());

  return (
    <View style={styles.screen} testID="maintenance-screen">
      <LogoTile style={styles.logo}>
        <AutoImage source={images.Settings} style={styles.gears} />
      </LogoTile>
      <BsR color="main.text.secondary" style={styles.centred}>
        {isTimeLeft
          ? t('common:maintenanceScreen.message', {
              maintenanceFinishTimeFormatted: dateFormat(finishTime, DATE_FORMATS.FORMAT_36),
            })
          : t('common:maintenanceScreen.messageWhenTimeRunsOut')}
      </BsR>
      <View style={styles.timer}>
        <BsR>{t('common:maintenanceScreen.title')}</BsR>
        <LgSB color="warning.text.primary" testID="maintenance-time-left">
          {t('common:maintenanceScreen.timeRemaining', {
            timeLeftToStartMaintenanceFormatted: isTimeLeft
              ? timeLeftToMaintenanceEndFormatted
              : t('common:maintenanceScreen.fewMinsRemaining'),
          })}
        </LgSB>
      </View>
      <View style={styles.buttons}>
        {isAndroid && (
          <Button
            variant="primary-bordered"
            title={t('common:maintenanceScreen.exitApp')}
            titleProps={{ variant: 'b2SemiBoldBold' }}
            style={[styles.button, styles.exit]}
            onPress={() => appControl.exit()}
            testID="exit-app"
          />
        )}
        <Button
          title={t('common:maintenanceScreen.reload')}
          titleProps={{ variant: 'b2SemiBoldBold' }}
          style={styles.button}
          onPress={() => appControl.restart()}
          testID="reload-app"
        />
      </View>
    </View>
  );
});
MaintenanceScreen.displayName = 'MaintenanceScreen';

/**
 * Rounds down to whole minutes since the epoch. Declared below the component, which works because
 * it is called only in a render, after the module has run.
 */
const minuteOf = (time: number) => Math.floor(time / TIME_MS.MINUTE);

/**
 * The gears hang 25 beyond the lower right corner of the box they are placed in. The buttons lie
 * at the bottom edge outside the column and share the width equally through flex, so reload alone
 * takes it all where exit is missing.
 */
const styles = StyleSheet.create((theme) => ({
  screen: {
    ...gutters.sm2HPadding,
    ...gutters.xxl2TPadding,
    backgroundColor: theme.colors.main.bg.surfaceAlt,
    flex: 1,
    gap: theme.spacing['3xl'],
  },
  logo: {
    backgroundColor: theme.colors.main.bg.primary,
    borderColor: theme.colors.main.bg.tertiary,
  },
  gears: { bottom: -25, height: 48, position: 'absolute', right: -25, width: 60 },
  centred: { textAlign: 'center' },
  timer: {
    alignItems: 'center',
    backgroundColor: theme.colors.main.bg.primaryAlt,
    borderRadius: 6,
    gap: theme.spacing['2xs'],
    padding: theme.spacing.lg,
  },
  buttons: {
    ...gutters.sm2Padding,
    ...gutters.sm1Gap,
    bottom: 0,
    flexDirection: 'row',
    left: 0,
    position: 'absolute',
    right: 0,
  },
  // Paddings of their own would make them differ in width.
  button: { flex: 1, paddingHorizontal: 0 },
  exit: { height: scaleSize(47, 'height'), justifyContent: 'center' },
}));
