/*
 * Shows a bottom sheet with translated paragraphs about maintenance. It keeps no state: the parent
 * says through isOpen whether it shows, and the header, the button and the sheet itself report
 * through the same onClose.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { VantuButton } from '@/design-system/buttons/VantuButton';
import { commonBannerStyles } from '@/design-system/cards/commonBannerStyles';
import { gutters } from '@/design-system/layout/gutters';
import { BottomSheetV2 } from '@/design-system/sheets/BottomSheetV2';
import { BsR, LgSB } from '@/design-system/text/Text';

interface MaintenanceInfoSheetProps {
  isOpen: boolean;
  /**
   * Must lead the parent to pass isOpen as false, since nothing here changes it.
   */
  onClose: () => void;
}

/** What users can expect of a maintenance. */
export function MaintenanceInfoSheet({ isOpen, onClose }: MaintenanceInfoSheetProps) {
  const { t } = useTranslation();
  return (
    <BottomSheetV2
      isOpen={isOpen}
      onClose={onClose}
      enableDynamicSizing={false}
      enableOverDrag={false}
      snapPoints={SNAP_POINTS}
      style={gutters.xs1TMargin}
    >
      <BottomSheetV2.Header
        title={<LgSB style={styles.title}>{t('homeAndAccount:maintenanceInfo')}</LgSB>}
        onClose={onClose}
        style={styles.header}
      />
      <BottomSheetV2.Body>
        <LgSB style={gutters.sm1BMargin}>{t('homeAndAccount:maintenanceInfoSubTitle')}</LgSB>
        <View style={gutters.sm2Gap}>
          <BsR color="main.text.secondary">{t('homeAndAccount:maintenanceInfoDescriptionP1')}</BsR>
          <BsR color="main.text.secondary">{t('homeAndAccount:maintenanceInfoDescriptionP2')}</BsR>
          <BsR color="main.text.secondary">{t('homeAndAccount:maintenanceInfoDescriptionP3')}</BsR>
        </View>
      </BottomSheetV2.Body>
      <BottomSheetV2.Footer>
        <VantuButton
          block
          title="Got it"
          titleProps={{ style: commonBannerStyles.bannerSheetFooterBtnTxt }}
          style={commonBannerStyles.bannerSheetFooterBtn}
          onPress={onClose}
          testID="maintenance-info-close"
        />
      </BottomSheetV2.Footer>
    </BottomSheetV2>
  );
}

/**
 * Fixes the height at 80%, as sizing by content is turned off above. One array outside the
 * component keeps its identity across renders, and though it stands below the component, it is set
 * by the time a render reads it.
 */
const SNAP_POINTS = ['80%'];

/**
 * Takes the theme as a function argument, so the header colour follows a change of theme.
 */
const styles = StyleSheet.create((theme) => ({
  header: { backgroundColor: theme.colors.main.bg.surfaceAlt },
  title: { flex: 1, textAlign: 'center' },
}));
