/*
 * Explains in a bottom sheet that two-factor login is disabled on the web, and offers a button
 * that opens the page for it. The parent holds the open state and gets told to close both when the
 * sheet is dismissed and when the user goes on to the browser.
 */
import { useTranslation } from 'react-i18next';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { WEB_LINKS } from '@/config/environment/appConstants';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { Button } from '@/design-system/buttons/Button';
import { BottomSheetV2 } from '@/design-system/sheets/BottomSheetV2';
import { BsR } from '@/design-system/text/Text';
import { openExternalLink } from '@/shell/navigation/openExternalLink';

interface Request2faDisableProps {
  bottomSheet: boolean;
  handleClose: () => void;
}

/** The second factor can only be taken away in a browser. */
export function Request2faDisable({ bottomSheet, handleClose }: Request2faDisableProps) {
  const { t } = useTranslation();
  const track = useTrackMixPanelEvent(MixPanelEventNames.LOGIN_SUPPORT_RAISED);

  // Nothing waits for the link to open: the sheet is closed and the event sent straight after the
  // call, so the event counts presses and not finished requests.
  function openBrowser() {
    openExternalLink(WEB_LINKS.DISABLE_2FA);
    handleClose();
    track();
  }

  return (
    <BottomSheetV2 isOpen={bottomSheet} onClose={handleClose}>
      <BottomSheetV2.Header onClose={handleClose} title={t('authentication:disable2faRequest')} />
      <BottomSheetV2.Body>
        <BsR>{t('authentication:reset2faInfo')}</BsR>
      </BottomSheetV2.Body>
      <BottomSheetV2.Footer>
        <Button
          block
          onPress={openBrowser}
          testID="2fa-support-ticket"
          title={t('authentication:continueOnBrowser')}
        />
      </BottomSheetV2.Footer>
    </BottomSheetV2>
  );
}
