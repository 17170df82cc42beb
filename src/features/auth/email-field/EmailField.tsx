/*
 * Edits an address whose value, error and corrected flag belong to the parent. Typing passes
 * straight through; the work happens on blur, which tries three things in order: complete a
 * half-typed domain, correct a misspelt one, or else validate. After a correction, `DidYouMean`
 * offers the typed text, and accepting it keeps the next blur from correcting the same address
 * again. Two refs remember the typed and the insisted-on address between these steps.
 */
import { type ReactNode, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { isEmailValid } from '@/config/schemas/contactDetails';
import { IconButton } from '@/design-system/buttons/IconButton';
import { ClosedCircleLine } from '@/design-system/icons/ClosedCircleLine';
import { TextInputMaterial } from '@/design-system/inputs/TextInputMaterial';
import { AcceptedMark } from '@/design-system/password/AcceptedMark';
import { DidYouMean } from './DidYouMean';
import { EmailSuggestionText } from './EmailSuggestionText';
import { checkEmailForValidDomains, getSuggestedEmailDomain } from './emailDomains';

const ICON_SLOP = 10;

interface EmailFieldProps {
  email: string;
  onChange: (email: string) => void;
  /** Under the field. The field itself only shows that there is one. */
  error: string;
  onError: (text: string) => void;
  /** The address has been corrected, and the user may want the typed one back. */
  isCorrected: boolean;
  setIsCorrected: (isCorrected: boolean) => void;
  /** Named in analytics. */
  page: 'Login' | 'Sign up';
  /** Ticks valid addresses. */
  hasMark?: boolean;
  /** What the form has to say of the address. */
  children?: ReactNode;
}

/** Completes and corrects the domains of the large mail services. */
export function EmailField({
  email,
  onChange,
  error,
  onError,
  isCorrected,
  setIsCorrected,
  page,
  hasMark,
  children,
}: EmailFieldProps) {
  const { t } = useTranslation();
  // Set on blur and by clearing, not by typing, so the border stays red while an invalid address
  // is being repaired, even though the error text is already gone.
  const [hasBlurError, setHasBlurError] = useState(false);
  // Starts with the given address, so one that was filled in beforehand and corrected without
  // typing can still be offered back.
  const typed = useRef(email);
  /** Taken back after a correction: it was meant as it stands. */
  const insistedOn = useRef('');
  const trackCorrection = useTrackMixPanelEvent(MixPanelEventNames.DOMAIN_AUTO_CORRECTED);
  const trackReturn = useTrackMixPanelEvent(MixPanelEventNames.DOMAIN_DID_YOU_MEAN_CLICKED);
  const completion = getSuggestedEmailDomain(email);

  function handleChange(value: string) {
    onError('');
    setIsCorrected(false);
    onChange(value);
    // Only the user's own input comes through here. Corrections call `onChange` directly, which
    // leaves this ref on the text from before them.
    typed.current = value;
  }

  function handleClear() {
    handleChange('');
    setHasBlurError(false);
  }

  function handleBlur() {
    if (completion) return onChange(email + completion);

    // An exact comparison, so only the address that was taken back is spared; after a further
    // edit, corrections apply again.
    const corrected = email === insistedOn.current ? undefined : checkEmailForValidDomains(email);
    setIsCorrected(corrected !== undefined);
    if (corrected === undefined) {
      const isValid = isEmailValid(email);
      setHasBlurError(!isValid);
      if (isValid) onError('');
      else onError(t(email ? 'errors:emailInValid' : 'errors:emailRequired'));
      return;
    }
    setHasBlurError(false);
    onError('');
    onChange(corrected);
    trackCorrection({ corrected_email: corrected, original_email: typed.current, page });
  }

  function handleReturnToTyped() {
    const suggested = typed.current;
    onChange(suggested);
    setIsCorrected(false);
    // `email` is still the corrected address here, because the parent's new value arrives only
    // with the next render.
    trackReturn({ page, suggested_email: suggested, user_email: email });
    // An empty ref keeps the offer hidden until something is typed again, so the text must be
    // copied into `suggested` first.
    typed.current = '';
    insistedOn.current = suggested;
  }

  return (
    <View>
      <TextInputMaterial
        accessoryLeft={
          completion ? <EmailSuggestionText email={email} suggestion={completion} /> : undefined
        }
        accessoryRight={
          email ? (
            <>
              <IconButton
                accessibilityLabel={t('common:clear')}
                hitSlop={ICON_SLOP}
                icon={<ClosedCircleLine />}
                onPress={handleClear}
                size="sm"
                testID="clear-email"
              />
              {hasMark && !error && isEmailValid(email) && <AcceptedMark />}
            </>
          ) : undefined
        }
        autoCapitalize="none"
        autoComplete="email"
        block
        borderColor={hasBlurError || error ? 'error' : 'primary'}
        borderOnFocus
        keyboardType="email-address"
        onBlur={handleBlur}
        onChangeText={handleChange}
        placeholder={t('authentication:email')}
        testID="user-email"
        textStyle={styles.text}
        value={email}
      />
      {isCorrected && typed.current !== '' && (
        <DidYouMean address={typed.current} onPress={handleReturnToTyped} />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  // Long texts end before the icons.
  text: { paddingRight: spacing.sm },
}));
