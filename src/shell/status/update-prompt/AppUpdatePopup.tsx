/*
 * Shows a sheet that offers the newer version found by the version check. The check raises a flag
 * in the device details store, the flag makes this launch count, and the count decides whether the
 * sheet opens. The open state is separate from the flag, so closing the sheet leaves the update
 * known.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { isAndroid } from '@/config/layout/platformValues';
import { scaleSize } from '@/config/layout/scaleSize';
import { useIsUnderMaintenance } from '@/data/api/device/appStatusStore';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { Button } from '@/design-system/buttons/Button';
import { gutters } from '@/design-system/layout/gutters';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { LegacyText } from '@/design-system/text/LegacyText';
import { opacity } from '@/design-system/theme/sizes';
import { appStore } from '@/platform/app-store';
import { LogoTile } from '../LogoTile';
import { countLaunch, updateTaken } from './countLaunch';
import { openExternalApp } from './externalApps';
import { useVersionCheck } from './useVersionCheck';

/** Offers a newer version now and then, but not for ever. */
export function AppUpdatePopup() {
  useVersionCheck();
  const { t } = useTranslation();
  const legacyColors = useUnistyles().theme.legacy.colors;
  const isUpdateThere = useDeviceDetailsStore((state) => state.showAppUpdatePopup);
  const isUnderMaintenance = useIsUnderMaintenance();
  const [isOpen, setIsOpen] = useState(false);

  // Runs on mounting and when the flag changes, so one launch is not counted again at each render.
  useEffect(() => {
    // The order matters: `countLaunch` writes to storage, and launches without an update must not
    // count. With five such launches stored, the sixth opens the sheet.
    if (isUpdateThere && countLaunch()) setIsOpen(true);
  }, [isUpdateThere]);

  // Stands below the hooks, which have to run in the same order at each render. The effect above
  // still runs during maintenance, and a sheet it opened then appears once the maintenance is
  // over.
  if (!isUpdateThere || isUnderMaintenance) return null;

  function update() {
    if (isAndroid) openExternalApp(appStore.appId, '');
    // Sets the number of prompts back to zero. Merely closing the sheet does not, so a user who
    // closes it three times is not asked again.
    updateTaken();
    setIsOpen(false);
  }

  return (
    <BottomSheet
      isOpen={isOpen}
      onClose={() => setIsOpen(false)}
      sliderMaxHeight={scaleSize(360)}
      detached
      bottomInset={200}
      style={[FLOATING, gutters.sm1HMargin]}
      sheetContainerStyle={styles.sheet}
      handleIndicatorStyle={{
        backgroundColor: legacyColors.overlayBackground,
        opacity: opacity.level3,
      }}
      headerContainerStyle={styles.header}
    >
      <View style={styles.content}>
        <LogoTile style={styles.logo} />
        <LegacyText variant="b1Bold" color="textPrimary" align="center" style={gutters.sm1VPadding}>
          {t('common:updatePopUp.title')}
        </LegacyText>
        <LegacyText
          variant="b2Regular"
          align="center"
          style={[gutters.md1BMargin, gutters.sm2HPadding]}
        >
          {t('common:updatePopUp.message')}
        </LegacyText>
        <Button
          block
          title={t('common:updatePopUp.cta')}
          style={styles.button}
          onPress={update}
          testID="update-now"
        />
      </View>
    </BottomSheet>
  );
}

/**
 * Needs nothing from the theme, hence a plain object. Android draws the shadow from `elevation`,
 * iOS from the `shadow` values.
 */
const FLOATING = {
  borderRadius: 30,
  elevation: 12,
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 6 },
  shadowOpacity: 0.37,
  shadowRadius: 7.49,
};

/**
 * The button's automatic top margin takes up the free height of the content and so pushes the
 * button to its lower end.
 */
const styles = StyleSheet.create((theme) => ({
  sheet: {
    alignItems: 'center',
    backgroundColor: theme.legacy.colors.appBackground,
    borderRadius: 30,
    paddingHorizontal: 0,
  },
  header: { ...gutters.xs1TMargin, ...gutters.sm1TPadding, ...gutters.xs2RPadding },
  content: { ...gutters.md2HPadding, ...gutters.sm1BPadding, flex: 1 },
  logo: {
    ...gutters.sm1VMargin,
    backgroundColor: theme.legacy.colors.infoBackground,
    borderColor: theme.legacy.colors.hover,
  },
  button: { ...gutters.sm1VMargin, marginTop: 'auto' },
}));
