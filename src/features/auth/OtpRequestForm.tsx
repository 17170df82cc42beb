/*
 * Takes a mobile number, checks its form, and asks the server to send a code to it. A press runs
 * from the local check through a fresh recaptcha token to the request, and on success opens the
 * code screen with the phone as its params. Errors have two sources, the local check and the
 * mutation, which are merged into one line under the field. Typing clears both.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useLatest } from '@/calculations/hooks/useLatest';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { FORGOT_EMAIL_SEND_OTP_ERRORS } from '@/config/constants/serverErrors';
import { MAIN_STACK } from '@/config/names/routeNames';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { trackMixPanelEvent } from '@/config/reporting/analytics';
import { isMobileNumberValid, mobileNumberIn } from '@/config/schemas/contactDetails';
import { routes } from '@/config/web-app/routes';
import { serverErrorCodeOf } from '@/data/api/http/ApiError';
import { hasProbablyArrived } from '@/data/api/http/failureKind';
import {
  type RegisteredPhone,
  useSendForgotEmailOtpMutation,
} from '@/data/api/sign-in/forgottenEmail';
import { Button } from '@/design-system/buttons/Button';
import { Header } from '@/design-system/header/Header';
import { TextInputMaterial } from '@/design-system/inputs/TextInputMaterial';
import { FormMessage } from '@/design-system/prices/FormMessage';
import { BsR } from '@/design-system/text/Text';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { AuthScreen } from './AuthScreen';
import { getRequestOtpErrorMessage } from './forgotten-email/forgottenEmailTexts';
import { showUntoldFailure } from './showFailure';
import { useAttempt } from './useAttempt';
import { type RecaptchaHandle, useFreshRecaptchaToken } from './useFreshRecaptchaToken';

/** All users live in India. */
const COUNTRY_CALLING_CODE = '91';

/** Leads users who have forgotten their address to a code on their phone. */
export function OtpRequestForm() {
  const { t } = useTranslation();
  const recaptchaRef = useRef<RecaptchaHandle>(null);
  const [phoneNumber, setPhoneNumber] = useState('');
  const [localError, setLocalError] = useState('');
  // `handleSubmit` keeps the number it was pressed with, while this ref follows the field.
  // `openCodeScreen` compares the two after the waiting is over.
  const presentNumber = useLatest(phoneNumber);
  const { mutateAsync, error: sendError, reset } = useSendForgotEmailOtpMutation();
  const { run, isRunning } = useAttempt();
  const { push } = useAppNavigation();
  const getFreshRecaptchaToken = useFreshRecaptchaToken(recaptchaRef);

  function handlePhoneNumberChange(text: string) {
    // The field holds what `mobileNumberIn` makes of the text, not the raw input. The old errors
    // go with the old number, and so does the support line, which hangs on the mutation's error.
    setPhoneNumber(mobileNumberIn(text));
    setLocalError('');
    reset();
  }

  /** Unless another number has been typed since: whoever mends a mistake waits for no code at the wrong one. */
  function openCodeScreen(phone: RegisteredPhone) {
    // If the number sent ends in 0 and the field now ends in 1, the answer opens nothing and the
    // user can submit again.
    if (phone.phone_number !== presentNumber.current) return;
    push(MAIN_STACK.FORGOT_EMAIL_VERIFICATION, phone);
  }

  async function handleSubmit() {
    const isPhoneValid = isMobileNumberValid(phoneNumber);
    // Drops the last refusal from the server before anything else, so it cannot stand under the
    // field during a new attempt.
    reset();
    // Comes before the check returns, so malformed numbers are counted too, told apart by
    // `isPhoneValid`.
    trackMixPanelEvent({
      eventName: MixPanelEventNames.FORGOT_EMAIL_OTP_REQUESTED,
      params: { country_code: COUNTRY_CALLING_CODE, isPhoneValid },
    });
    setLocalError(isPhoneValid ? '' : t('authentication:forgotEmail.invalidPhoneNumberFormat'));
    if (!isPhoneValid) return;

    await run(async () => {
      const token = await getFreshRecaptchaToken({ source: 'forgotEmail' });
      // Without a token nothing is sent, and neither the sent nor the failed event is reported.
      if (!token) return;
      const phone = { country_calling_code: COUNTRY_CALLING_CODE, phone_number: phoneNumber };
      try {
        // Rejects on failure, so the next two lines run only when the server has accepted. The
        // sent event is reported even if `openCodeScreen` stays put because of a changed number.
        await mutateAsync({ ...phone, recaptcha_response: token });
        openCodeScreen(phone);
        trackMixPanelEvent({ eventName: MixPanelEventNames.FORGOT_EMAIL_OTP_SENT });
      } catch (failure) {
        trackMixPanelEvent({
          eventName: MixPanelEventNames.FORGOT_EMAIL_OTP_FAILED,
          params: { error_code: serverErrorCodeOf(failure) || 'Unknown error' },
        });
        // A plain refusal ends here and stays visible, since the mutation keeps it as `sendError`.
        if (!hasProbablyArrived(failure)) return;
        // Then the code comes too, and needs its screen.
        reset();
        // The form stays mounted beneath the pushed screen, so its error is cleared first;
        // otherwise it would still be there on the way back.
        openCodeScreen(phone);
        // The reset has taken the message off the form, so the failure is reported here instead.
        showUntoldFailure(failure, MUTATION_KEYS.SEND_FORGOT_EMAIL_OTP);
      }
    });
  }

  // The local error wins over the server's; with neither, the result is an empty string, which
  // hides the message and keeps the border normal.
  const error = localError || (sendError && getRequestOtpErrorMessage(sendError, t)) || '';
  return (
    <AuthScreen
      header={
        <Header
          cancelIconType="arrow"
          title={t('authentication:forgotEmail.forgotRegisteredEmail')}
          titleContainerStyle={styles.longTitle}
        />
      }
      recaptchaRef={recaptchaRef}
    >
      <BsR>{t('authentication:forgotEmail.enterPhoneNumber')}</BsR>
      <View>
        <TextInputMaterial
          autoComplete="tel"
          block
          borderColor={error ? 'error' : 'primary'}
          borderOnFocus
          keyboardType="number-pad"
          onChangeText={handlePhoneNumberChange}
          placeholder={t('common:phoneNumber')}
          testID="phone-number"
          value={phoneNumber}
        />
        {error !== '' && (
          <FormMessage message={error} messageType="error" testID="phone-number-error" />
        )}
      </View>
      <Button
        block
        loading={isRunning}
        onPress={handleSubmit}
        testID="send-otp"
        title={t('common:sendOtp')}
      />
      {serverErrorCodeOf(sendError) === FORGOT_EMAIL_SEND_OTP_ERRORS.USER_NOT_FOUND && (
        <SupportLine />
      )}
    </AuthScreen>
  );
}

function SupportLine() {
  const { t } = useTranslation();
  const { customNavigate } = useCustomNavigation();
  return (
    <View style={styles.support}>
      <BsR>{t('authentication:forgotEmail.forgotRegisteredPhoneNumber')}</BsR>
      <Button
        onPress={() => customNavigate({ route: routes.resources.supportHome })}
        testID="contact-support"
        title={t('common:contactSupport')}
        titleProps={{ variant: 'h4SemiBold' }}
        variant="text"
      />
    </View>
  );
}

/**
 * The support row wraps, so on a narrow screen the button moves below its text.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  /** Fits a narrow phone on one line. */
  longTitle: { flex: 0.8 },
  support: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: spacing['2xs'] },
}));
