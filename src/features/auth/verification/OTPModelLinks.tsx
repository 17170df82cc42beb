import { useRoute } from '@react-navigation/native';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import type { AuthVerificationType } from '@/config/constants/compliance';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { MAIN_STACK } from '@/config/names/routeNames';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import {
  useResendEmailVerification,
  useSendVerificationCodeOnPhone,
} from '@/data/api/sign-in/login';
import { Button } from '@/design-system/buttons/Button';
import { InfoCard } from '@/design-system/cards/InfoCard';
import { showUntoldFailure } from '../showFailure';
import type { Attempt } from '../useAttempt';
import { useReplaceScreen } from '../useReplaceScreen';
import { MailLineIcon } from './MailLineIcon';
import { SmartPhoneLine } from './SmartPhoneLine';
import {
  getVerificationMode,
  setForEmailVerificationType,
  setForPhoneVerificationType,
} from './verificationTypes';

interface OTPModelLinksProps {
  isPhoneAdded?: boolean;
  /** A proof for one request; nothing when there is none, and the user knows why. */
  getRecaptchaToken: () => Promise<string | undefined>;
  /** Of the screen, which does one thing at a time. */
  run: Attempt['run'];
  isBusy: boolean;
  pre2faToken: string;
  verificationType?: AuthVerificationType;
}

/** Has the code sent the other way. */
export const OTPModelLinks = memo(function OTPModelLinks(props: OTPModelLinksProps) {
  const { t } = useTranslation();
  switch (getVerificationMode(props.verificationType)) {
    case 'phone':
      return <EmailLink {...props} />;
    case 'email':
      if (props.isPhoneAdded) return <PhoneLink {...props} />;
      return (
        <InfoCard containerStyle={styles.tip} infoText={t('authentication:addPhoneNumberTip')} />
      );
    default:
      return null;
  }
});

function EmailLink({
  getRecaptchaToken,
  isBusy,
  pre2faToken,
  run,
  verificationType,
}: OTPModelLinksProps) {
  const { t } = useTranslation();
  const { theme } = useUnistyles();
  const reopenFor = useReopenFor();
  const { mutateAsync, isPending } = useResendEmailVerification();

  async function sendCode() {
    const token = await getRecaptchaToken();
    if (!token) return;
    await mutateAsync({ pre_2fa_token: pre2faToken, recaptcha_response: token });
    reopenFor(setForEmailVerificationType(verificationType));
  }

  return (
    <Button
      disabled={isBusy}
      hitSlop={8}
      icon={<MailLineIcon color={theme.legacy.colors.primary} />}
      loading={isPending}
      onPress={() =>
        run(() =>
          sendCode().catch((failure) => showUntoldFailure(failure, MUTATION_KEYS.RESEND_EMAIL_OTP)),
        )
      }
      style={styles.link}
      testID="send-otp-on-email"
      title={t('authentication:getOtpOnEmail')}
      variant="text"
    />
  );
}

function PhoneLink({ isBusy, pre2faToken, run, verificationType }: OTPModelLinksProps) {
  const { t } = useTranslation();
  const { theme } = useUnistyles();
  const reopenFor = useReopenFor();
  const { mutateAsync, isPending } = useSendVerificationCodeOnPhone();
  const trackRequest = useTrackMixPanelEvent(MixPanelEventNames.MOBILE_OTP_REQUESTED);

  async function sendCode() {
    await mutateAsync({ pre2faToken });
    trackRequest();
    reopenFor(setForPhoneVerificationType(verificationType));
  }

  return (
    <Button
      disabled={isBusy}
      hitSlop={8}
      icon={<SmartPhoneLine color={theme.legacy.colors.primary} />}
      loading={isPending}
      onPress={() =>
        run(() =>
          sendCode().catch((failure) =>
            showUntoldFailure(failure, MUTATION_KEYS.SEND_VERIFICATION_CODE_ON_PHONE),
          ),
        )
      }
      style={styles.link}
      testID="send-otp-on-phone"
      title={t('authentication:getOtpOnPhoneNumber')}
      variant="text"
    />
  );
}

/** A new screen has no codes, no errors and a full countdown. */
function useReopenFor() {
  const { params } = useRoute();
  const replace = useReplaceScreen();
  return (verificationType: AuthVerificationType) =>
    requestAnimationFrame(() => replace(MAIN_STACK.SECURITY, { ...params, verificationType }));
}

const styles = StyleSheet.create(({ colors }) => ({
  link: { alignSelf: 'center' },
  tip: { backgroundColor: colors.main.bg.primaryAlt },
}));
