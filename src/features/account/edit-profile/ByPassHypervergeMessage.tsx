/*
 * Tells the user that the face check could not be used and offers a button that opens the support
 * ticket page outside the app.
 */
import { useTranslation } from 'react-i18next';
import { APP_UTIL_URLS } from '@/config/environment/appConstants';
import { Button } from '@/design-system/buttons/Button';
import { H2SB } from '@/design-system/text/Text';
import { openExternalLink } from '@/shell/navigation/openExternalLink';
import { editProfileStyles } from './editProfileStyles';

/** The sentence runs on into the button, which takes the place of its marked end. */
export function ByPassHypervergeMessage() {
  const { t } = useTranslation();
  // Only the part before the marker is shown: "Write to <0>us</0>" would give "Write to". A
  // translation without the marker is shown whole.
  const [sentence = ''] = t('errors:hyperverge.faceAuthMessage.bypassHyperverge').split('<0>');
  return (
    <>
      <H2SB style={editProfileStyles.statusText}>{sentence.trim()}</H2SB>
      <Button
        block
        onPress={() => openExternalLink(APP_UTIL_URLS.SUPPORT_TICKET)}
        style={editProfileStyles.button}
        testID="support-ticket-link"
        title={t('homeAndAccount:accountProfileEdit.supportTicket')}
      />
    </>
  );
}
