/*
 * Offers the one action that fits the end of the face check. After an approval it is a button that
 * finishes the change through the caller's handler; after anything else it is a retry.
 */
import { useTranslation } from 'react-i18next';
import { Button } from '@/design-system/buttons/Button';
import { editProfileStyles } from './editProfileStyles';
import { FIRST_STEP, type StepProps } from './flow';

interface StatusButtonProps extends Pick<StepProps<'status'>, 'setFlow'> {
  isFaceAuthSuccess: boolean;
  showTimer: boolean;
  handleProfileUpdate: () => void;
}

export function StatusButton(props: StatusButtonProps) {
  const { handleProfileUpdate, isFaceAuthSuccess, setFlow, showTimer } = props;
  const { t } = useTranslation();
  // Finishing stays disabled while the timer runs, so the profile is not read too early.
  if (isFaceAuthSuccess) {
    return (
      <Button
        disabled={showTimer}
        onPress={handleProfileUpdate}
        style={editProfileStyles.statusButton}
        testID="edit-profile-done"
        title={t('homeAndAccount:accountProfileEdit.cta.success')}
      />
    );
  }
  // A retry starts from the information step, so the earlier value and token are gone. The timer
  // plays no part here.
  return (
    <Button
      onPress={() => setFlow(FIRST_STEP)}
      style={[editProfileStyles.statusButton, editProfileStyles.retryButton]}
      testID="edit-profile-retry"
      title={t('homeAndAccount:accountProfileEdit.cta.retry')}
      titleProps={{ style: editProfileStyles.retryTitle }}
    />
  );
}
