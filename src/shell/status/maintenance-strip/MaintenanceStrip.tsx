/*
 * Draws the banner for an upcoming maintenance, with its period as the subtitle. The hook decides
 * whether it shows and whether it may be closed; this component adds only the state of the info
 * sheet. A press on the title opens that sheet, and the close button ends in the hook's onClose,
 * which stores the closing time.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useHomeMarketsStore } from '@/data/api/home/homeMarketsStore';
import { CommonBanner } from '@/design-system/cards/CommonBanner';
import { commonBannerStyles } from '@/design-system/cards/commonBannerStyles';
import { DashedText } from '@/design-system/dashed-text/DashedText';
import { CautionIcon } from '@/design-system/icons/CautionIcon';
import { CloseIcon } from '@/design-system/icons/CloseIcon';
import { SmSB } from '@/design-system/text/Text';
import { MaintenanceInfoSheet } from './MaintenanceInfoSheet';
import { maintenancePeriod } from './maintenancePeriod';
import { useMaintenanceStrip } from './useMaintenanceStrip';

/** Announces a maintenance on the named screen, for as long before it as the rules for that screen say. */
export function MaintenanceStrip({ screenName }: { screenName?: string }) {
  const { t } = useTranslation();
  // The icons and the dashed line take a plain colour, the texts the token name of the same
  // colour.
  const ink = useUnistyles().theme.colors.warning.text.onMuted;
  const strip = useMaintenanceStrip({ screenName });
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  // Stands after all hooks, because React needs the same hooks in each render, shown or hidden.
  if (!strip.shouldShowBanner) return null;

  // Also turns off a banner flag in the home markets store; getState reaches it without
  // subscribing this component to that store.
  function close() {
    useHomeMarketsStore.getState().setKycUpgradeCountdownBannerVisible(false);
    strip.onClose();
  }

  return (
    <View
      style={commonBannerStyles.container(true, screenName === MAIN_STACK.MARKETS)}
      testID="maintenance-strip"
    >
      <CommonBanner
        title={
          <DashedText
            hitSlop={12}
            text={
              <SmSB color="warning.text.onMuted">{t('homeAndAccount:upcomingMaintenance')}</SmSB>
            }
            dashLineProps={{ dashColor: ink }}
            onPress={() => setIsInfoOpen(true)}
            testID="maintenance-banner-title"
          />
        }
        subTitle={maintenancePeriod(
          strip.maintenanceStartTimeInMillis,
          strip.maintenanceFinishTimeInMillis,
        )}
        textColor="warning.text.onMuted"
        leftIcon={<CautionIcon fill={ink} />}
        rightIcon={strip.isClosable ? <CloseIcon size="xs" fill={ink} /> : undefined}
        handleClose={close}
      />
      <MaintenanceInfoSheet isOpen={isInfoOpen} onClose={() => setIsInfoOpen(false)} />
    </View>
  );
}
MaintenanceStrip.displayName = 'MaintenanceStrip';
