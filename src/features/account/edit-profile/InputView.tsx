/*
 * Takes a new phone number or email address, checks it locally, and then asks the server to send a
 * code to it. A success moves the flow to the code step together with the value and the token from
 * the answer; a failure stays here and shows a message under the field. The button and the
 * keyboard's submit key both run the same confirm function. Input, error and refusal state live in
 * the view, and typing clears the error.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { TextInput, View } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { SENTRY_EVENTS } from '@/config/constants/eventNames';
import { SentryTracker } from '@/config/reporting/crashReports';
import { mobileNumberIn } from '@/config/schemas/contactDetails';
import { failureKindOf } from '@/data/api/http/failureKind';
import { useUpdateProfileRequestMutation } from '@/data/api/profile/contactWrites';
import { isGivenUp } from '@/data/api/requests/whileWanted';
import { Button } from '@/design-system/buttons/Button';
import { Header } from '@/design-system/header/Header';
import { testProps } from '@/design-system/layout/testProps';
import { FormMessage } from '@/design-system/prices/FormMessage';
import { BsR } from '@/design-system/text/Text';
import { useOneAtATime } from '@/features/kyc/useOneAtATime';
import { KeyboardScrollView } from '@/platform/keyboard';
import { CloseButton } from './CloseButton';
import {
  API_FIELD_MAPPING,
  Entities,
  FIELD_MAPPING_FOR_TRACKING,
  INPUT_MAX_LENGTH,
  KEYBOARD_TYPE,
} from './contactFields';
import { editProfileStyles } from './editProfileStyles';
import { FIRST_STEP, Screens, type StepProps } from './flow';
import { generateRequestOtpErrorMessage } from './refusalTexts';
import { validateInputField } from './validateInputField';

/** Takes the new value and has a code sent to it. */
export function InputView({ field, flow, setFlow }: StepProps<'input'>) {
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  // Both start values are read only when the view mounts. They are filled when a later step sends
  // the user back, with the old value and perhaps the reason.
  const [input, setInput] = useState(flow.nextScreenData?.input ?? '');
  const [error, setError] = useState(flow.nextScreenData?.notice ?? '');
  const [isRefused, setIsRefused] = useState(false);
  const { isPending, mutate: requestCode } = useUpdateProfileRequestMutation();
  const oneAtATime = useOneAtATime();
  // A refused value stays blocked until it is edited, since sending it again would be refused
  // again. After another kind of failure, such as one that is not classed as refused, isRefused is
  // false and the same value can be sent once more.
  const isBlocked = input === '' || (error !== '' && isRefused) || isPending;

  // Clearing the error is also what lifts the block of a refused value; isRefused may stay true,
  // as it counts only together with an error.
  function type(text: string) {
    setInput(field === Entities.PHONE ? mobileNumberIn(text) : text);
    setError('');
  }

  // The submit key does not pass through the disabled state of the button, so the block has to be
  // tested here as well.
  function confirm() {
    if (isBlocked) return;
    const invalid = validateInputField({ field, input, t });
    // An invalid value counts as refused, which disables the button until the next edit. A valid
    // one resets both states, so an old message is gone while the request runs.
    setIsRefused(invalid !== '');
    setError(invalid);
    if (invalid) return;
    // isBlocked belongs to the last render, so two quick presses could both get past it before
    // isPending shows; the request therefore goes through oneAtATime. Its onAnswer is handed over
    // as onSettled, to be called after success and failure alike.
    oneAtATime((onAnswer) =>
      requestCode(
        { attribute: API_FIELD_MAPPING[field], new_value: input },
        {
          onSuccess({ result }) {
            const preMfaToken = result?.pre_2fa_token ?? '';
            setFlow({ screen: Screens.OTP, nextScreenData: { input, preMfaToken } });
          },
          onError(failure) {
            // A request that was given up ends silently: no message, no report, and no change to
            // the refusal state.
            if (isGivenUp(failure)) return;
            setIsRefused(failureKindOf(failure) === 'refused');
            setError(generateRequestOtpErrorMessage(failure, t));
            SentryTracker.error(SENTRY_EVENTS.UPDATE_PROFILE_ATTRIBUTE_FAILED, failure);
          },
          onSettled: onAnswer,
        },
      ),
    );
  }

  // The arrow returns to the first step and drops the typed value, while the cross leaves the
  // screen. During a request the button shows its loading state rather than the disabled one, and
  // confirm ignores presses meanwhile.
  return (
    <View style={editProfileStyles.screen} {...testProps('edit-profile-input')}>
      <Header
        accessoryRight={<CloseButton onPress={goBack} testID="close-icon-input-view" />}
        cancelIconType="arrow"
        enableBorder
        onCancel={() => setFlow(FIRST_STEP)}
        title={t('homeAndAccount:accountProfileEdit.heading.input', {
          entity: FIELD_MAPPING_FOR_TRACKING[field],
        })}
      />
      <KeyboardScrollView
        contentContainerStyle={editProfileStyles.content}
        keyboardShouldPersistTaps="handled"
      >
        <View>
          <ValueField
            field={field}
            hasError={error !== ''}
            onSubmit={confirm}
            {...{ input, type }}
          />
          {error !== '' && (
            <FormMessage message={error} messageType="error" testID="new-value-error" />
          )}
        </View>
        <Button
          block
          disabled={isBlocked && !isPending}
          loading={isPending}
          onPress={confirm}
          style={editProfileStyles.button}
          testID="edit-profile-confirm"
          title={t('homeAndAccount:accountProfileEdit.cta.confirm')}
        />
      </KeyboardScrollView>
    </View>
  );
}

interface ValueFieldProps {
  field: Entities;
  hasError: boolean;
  input: string;
  onSubmit: () => void;
  type: (text: string) => void;
}

/**
 * The country prefix is drawn beside the field for phones only and is never part of the value.
 */
function ValueField({ field, hasError, input, onSubmit, type }: ValueFieldProps) {
  const { t } = useTranslation();
  const placeholderColor = useUnistyles().theme.colors.main.text.tertiary;
  const placeholder = t(`homeAndAccount:accountProfileEdit.${field}.placeholder`);
  // Unistyles picks the variant at this call, so it must come before the styles are read below;
  // with an error the box gets its red border.
  editProfileStyles.useVariants({ hasError });
  return (
    <View style={editProfileStyles.inputBox}>
      {field === Entities.PHONE && (
        <BsR color="main.text.secondary" style={editProfileStyles.prefix}>
          +91
        </BsR>
      )}
      <TextInput
        accessibilityLabel={placeholder}
        allowFontScaling={false}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        autoFocus
        importantForAutofill="no"
        keyboardType={KEYBOARD_TYPE[field]}
        maxLength={INPUT_MAX_LENGTH[field]}
        onChangeText={type}
        onSubmitEditing={onSubmit}
        placeholder={placeholder}
        placeholderTextColor={placeholderColor}
        returnKeyType="next"
        spellCheck={false}
        style={editProfileStyles.input}
        submitBehavior="submit"
        value={input}
        {...testProps('new-value')}
      />
    </View>
  );
}
