import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { useProfileKycDetailsQuery } from '@/data/api/account/kycQueries';
import { Button } from '@/design-system/buttons/Button';
import type { Declaration } from './useDetailsFormData';
import { useSelfieVerification } from './useSelfieVerification';

interface LaunchSelfieVerificationProps {
  formData: Declaration;
  /** Tells of a failure with a toast too, where the failure screen looks the same as before. */
  shouldShowAlert?: boolean;
  style?: StyleProp<ViewStyle>;
  text: string;
}

/** Sends the declaration and has the user take a selfie. */
export function LaunchSelfieVerification(props: LaunchSelfieVerificationProps) {
  const { formData, shouldShowAlert = false, style, text } = props;
  const { t } = useTranslation();
  const { errorUpdateCount, isLoading } = useProfileKycDetailsQuery();
  // Details that take several requests hold nobody up: the selfie needs none of them.
  const isFirstRequest = isLoading && errorUpdateCount === 0;
  const { isEnrolling, submit } = useSelfieVerification({ t, formData, shouldShowAlert });
  return (
    <Button
      block
      disabled={isFirstRequest}
      loading={isEnrolling}
      onPress={submit}
      style={style}
      testID="submit-rekyc"
      title={text}
    />
  );
}
LaunchSelfieVerification.displayName = 'LaunchSelfieVerification';
