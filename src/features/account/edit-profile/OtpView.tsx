/*
 * Shows the step where the user enters the code sent to the new value and, if the profile has an
 * authenticator turned on, that code too. The view itself holds no codes: useCodeCheck receives
 * all the props and gives back the codes, their errors, the busy state and the actions to enter,
 * resend and submit. The arrow leads back to the input step, while the cross leaves the screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useProfileQuery } from '@/data/api/profile/useProfileQuery';
import { Button } from '@/design-system/buttons/Button';
import { VerificationFields } from '@/design-system/code-entry/VerificationFields';
import { Header } from '@/design-system/header/Header';
import { testProps } from '@/design-system/layout/testProps';
import { FIELD_TO_KEYBOARD } from '@/features/auth/authScreenStyles';
import { KeyboardScrollView } from '@/platform/keyboard';
import { CloseButton } from './CloseButton';
import { maskInputValue } from './contactFields';
import { editProfileStyles } from './editProfileStyles';
import { Screens, type StepProps } from './flow';
import { OtpTypes, useCodeCheck } from './useCodeCheck';

const CODE_LENGTH = 6;

/**
 * Keyed by the same names as the field, so the field picks its texts directly. The constant types
 * keep each translation key a literal.
 */
const HEADINGS = {
  phone: {
    title: 'authentication:phoneVerification',
    subTitle: 'authentication:enterPhoneOtp',
  },
  email: {
    title: 'authentication:emailVerification',
    subTitle: 'authentication:enterEmailOtp',
  },
} as const;

/** Takes the code that came to the new value, and that of the authenticator. */
export function OtpView(props: StepProps<'otp'>) {
  const { field, flow, setFlow } = props;
  const { input } = flow.nextScreenData;
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  // Undefined until the profile is there, so the authenticator field stays hidden at first and
  // appears only once is_mfa_enabled is exactly true.
  const hasAuthenticator = useProfileQuery(({ result }) => result?.is_mfa_enabled === true).data;
  // The EMAIL slot holds the code that went to the new value, even when that value is a phone
  // number; MFA holds the one from the authenticator.
  const { codes, enter, errors, isBusy, resend, submit } = useCodeCheck(props);
  const heading = HEADINGS[field];

  // Going back hands over the value without a notice, so the input step opens filled in and free
  // of errors. The token is dropped, and a new one comes with the next request. The subtitle takes
  // the masked value under the name of the field: for a phone the parameter is called phone.
  return (
    <View style={editProfileStyles.screen} {...testProps('edit-profile-otp')}>
      <Header
        accessoryRight={<CloseButton onPress={goBack} testID="cross-icon-otp-view" />}
        cancelIconType="arrow"
        enableBorder
        onCancel={() => setFlow({ screen: Screens.INPUT, nextScreenData: { input } })}
        title={t('homeAndAccount:accountProfileEdit.heading.otp')}
      />
      <KeyboardScrollView
        bottomOffset={FIELD_TO_KEYBOARD}
        contentContainerStyle={editProfileStyles.content}
        keyboardShouldPersistTaps="handled"
      >
        <VerificationFields
          authenticatorError={errors.MFA}
          authenticatorOTP={codes.MFA}
          authenticatorSubTitle={t('authentication:enter2fa')}
          authenticatorTitle={t('authentication:2faCode')}
          cellCount={CODE_LENGTH}
          handleResendOTP={resend}
          otpError={errors.EMAIL}
          resendBtnText={t('authentication:resendCode')}
          setAuthenticatorOTP={enter(OtpTypes.MFA)}
          setValue={enter(OtpTypes.EMAIL)}
          showAuthenticatorFields={hasAuthenticator}
          showFields
          subTitle={t(heading.subTitle, { [field]: maskInputValue(input, field) })}
          title={t(heading.title)}
          value={codes.EMAIL}
        />
        <Button
          block
          loading={isBusy}
          onPress={submit}
          style={editProfileStyles.button}
          testID="edit-profile-submit"
          title={t('homeAndAccount:accountProfileEdit.cta.submitOtp')}
        />
      </KeyboardScrollView>
    </View>
  );
}
