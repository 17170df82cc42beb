/*
 * Shows the compliance text in a tall bottom sheet with a scrolling body and a confirming button
 * below it. The parent owns the open state; the header, the button and the sheet itself all report
 * back through the same close handler. Confirming therefore does nothing beyond closing, and no
 * consent is recorded here.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native-unistyles';
import { noop } from '@/config/layout/developmentHooks';
import { Button } from '@/design-system/buttons/Button';
import { BottomSheetV2 } from '@/design-system/sheets/BottomSheetV2';
import { BsR } from '@/design-system/text/Text';

/**
 * Dynamic sizing is switched off below, so this sets the height. Keeping the array outside the
 * component gives the sheet the same reference on every render.
 */
const SNAP_POINTS = ['90%'];

interface ComplianceMessageProps {
  bottomSheet: boolean;
  /**
   * May be left out, in which case the close controls call a no-op and the parent alone decides
   * when the sheet goes away.
   */
  handleClose?: () => void;
}

/** The rule that every login undertakes to keep. */
export function ComplianceMessage({ bottomSheet, handleClose = noop }: ComplianceMessageProps) {
  const { t } = useTranslation();
  return (
    <BottomSheetV2
      enableDynamicSizing={false}
      isOpen={bottomSheet}
      onClose={handleClose}
      snapPoints={SNAP_POINTS}
    >
      <BottomSheetV2.Header onClose={handleClose} />
      <BottomSheetV2.Body scrollEnabled>
        <BsR>{t('authentication:complianceMessage.para1')}</BsR>
        <BsR style={styles.paragraph}>{t('authentication:complianceMessage.para2')}</BsR>
      </BottomSheetV2.Body>
      <BottomSheetV2.Footer>
        <Button
          block
          onPress={handleClose}
          testID="2fa-support-ticket-compliance-message"
          title={t('authentication:complianceMessage.iUnderstand')}
        />
      </BottomSheetV2.Footer>
    </BottomSheetV2>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({ paragraph: { marginTop: spacing.lg } }));
