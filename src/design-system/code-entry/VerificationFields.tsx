/*
 * Shows up to two code inputs, one for a sent code and one for an authenticator app, each with a
 * heading and an error line. Values and errors belong to the parent; the only state here is
 * whether resending is blocked. That flag and the countdown sit in the outer component, so hiding
 * the sent-code block does not reset them. A press on resend calls the parent and then blocks the
 * button again.
 */
import { isValidElement, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useCountdown } from '@/calculations/hooks/useCountdown';
import { scaleSize } from '@/config/layout/scaleSize';
import { Button } from '../buttons/Button';
import { CircularProgress } from '../feedback/CircularProgress';
import { gutters } from '../layout/gutters';
import { testProps } from '../layout/testProps';
import { WhiteSpace } from '../layout/WhiteSpace';
import { LegacyText } from '../text/LegacyText';
import { OTPInputFields } from './OTPInputFields';

/**
 * Both the length of the countdown and the full circle of the ring, which have to agree.
 */
const RESEND_DELAY_S = 60;
const ignore = () => {};

interface VerificationFieldsProps {
  /**
   * Applies to both inputs.
   */
  cellCount: number;
  /** The code that was sent. */
  showFields: boolean;
  value: string;
  setValue: (value: string) => void;
  /**
   * An empty string means no error; any other text also marks the cells.
   */
  otpError: string;
  title?: string;
  /** A text or a ready element. */
  subTitle?: ReactNode;
  resendBtnText: string;
  handleResendOTP?: () => void;
  /** No code can be asked for while something else is under way. */
  isBusy?: boolean;
  /** For a code that has not been sent yet: the countdown begins with the first press. */
  isResendOpen?: boolean;
  /** Takes the resend button away with its countdown. */
  hideResetTimer?: boolean;
  /** The code of the authenticator app. */
  showAuthenticatorFields?: boolean;
  authenticatorOTP?: string;
  /**
   * If left out, typing in the authenticator input is dropped and its cells stay as
   * `authenticatorOTP` has them.
   */
  setAuthenticatorOTP?: (value: string) => void;
  authenticatorError?: string;
  authenticatorTitle?: string;
  authenticatorSubTitle?: ReactNode;
}

/** Where users type one-time codes, and ask for another one once a minute. */
export function VerificationFields({
  cellCount,
  showFields,
  value,
  setValue,
  otpError,
  title,
  subTitle,
  resendBtnText,
  handleResendOTP,
  isBusy = false,
  isResendOpen = false,
  hideResetTimer = false,
  showAuthenticatorFields = false,
  authenticatorOTP = '',
  setAuthenticatorOTP = ignore,
  authenticatorError = '',
  authenticatorTitle,
  authenticatorSubTitle,
}: VerificationFieldsProps) {
  // `isResendOpen` is read on the first render only; changing it later neither opens nor blocks
  // the button.
  const [isResendDisabled, setIsResendDisabled] = useState(!isResendOpen);
  // The countdown gets the setter along with the flag, since nothing else in this component sets
  // the flag back to false.
  const seconds = useCountdown(RESEND_DELAY_S, setIsResendDisabled, isResendDisabled);

  // Both blocks can be visible together. The authenticator input then gives up its autofocus, so
  // that the two do not compete for the keyboard.
  return (
    <View>
      {showFields && (
        <View>
          <Heading title={title} subTitle={subTitle} />
          <OTPInputFields
            accessibilityLabel={title}
            cellCount={cellCount}
            error={otpError !== ''}
            setValue={setValue}
            value={value}
          />
          <ErrorLine text={otpError} testID="otp-error" />
          {hideResetTimer ? (
            <WhiteSpace size="md3" />
          ) : (
            <ResendRow
              isBusy={isBusy}
              isWaiting={isResendDisabled}
              onPress={() => {
                // The result is not awaited: the wait begins even if the request fails later. Only
                // a handler that throws at once keeps the button open.
                handleResendOTP?.();
                setIsResendDisabled(true);
              }}
              seconds={seconds}
              text={resendBtnText}
            />
          )}
        </View>
      )}
      {showAuthenticatorFields && (
        <View style={gutters.md3BMargin}>
          <Heading title={authenticatorTitle} subTitle={authenticatorSubTitle} />
          <OTPInputFields
            accessibilityLabel={authenticatorTitle}
            autoFocus={!showFields}
            cellCount={cellCount}
            error={authenticatorError !== ''}
            setValue={setAuthenticatorOTP}
            value={authenticatorOTP}
          />
          <ErrorLine text={authenticatorError} />
        </View>
      )}
    </View>
  );
}
VerificationFields.displayName = 'VerificationFields';

/**
 * A plain subtitle has to be wrapped in a text component, while an element or an absent one is
 * returned as it stands. The surrounding view and its bottom margin remain even when both are
 * missing.
 */
function Heading({ title, subTitle }: Pick<VerificationFieldsProps, 'title' | 'subTitle'>) {
  return (
    <View style={styles.heading}>
      {title ? (
        <LegacyText color="textPrimary" variant="h2SemiBold" {...testProps('verification-title')}>
          {title}
        </LegacyText>
      ) : null}
      {isValidElement(subTitle) || !subTitle ? (
        subTitle
      ) : (
        <LegacyText variant="b2Regular" {...testProps('verification-subtitle')}>
          {subTitle}
        </LegacyText>
      )}
    </View>
  );
}

function ErrorLine({ text, testID }: { text: string; testID?: string }) {
  // Without a text there is no element at all, so the top margin takes no room either.
  if (!text) return null;
  return (
    <LegacyText color="error" style={styles.error} variant="b3Regular" {...testProps(testID)}>
      {text}
    </LegacyText>
  );
}

interface ResendRowProps {
  isBusy: boolean;
  /** Counts down. */
  isWaiting: boolean;
  onPress: () => void;
  /**
   * What is left of the wait, not what has passed.
   */
  seconds: number;
  text: string;
}

/**
 * The ring fills as the wait runs out: with 45 seconds left it stands at (60 - 45) / 60 * 100 = 25
 * percent and reads "45s".
 */
function ResendRow({ isBusy, isWaiting, onPress, seconds, text }: ResendRowProps) {
  // Being busy blocks the button without showing the ring, which belongs to the countdown alone.
  const isDisabled = isBusy || isWaiting;
  return (
    <View style={styles.resendRow}>
      {isWaiting && (
        <View style={styles.ring}>
          <CircularProgress
            progress={((RESEND_DELAY_S - seconds) / RESEND_DELAY_S) * 100}
            text={`${seconds}s`}
          />
        </View>
      )}
      <Button
        disabled={isDisabled}
        hitSlop={10}
        onPress={onPress}
        testID="resend-otp"
        title={text}
        titleProps={{
          color: isDisabled ? 'textSecondary' : 'primaryBlue',
          style: styles.resendText,
          variant: 'b3Regular',
        }}
        variant="text"
      />
    </View>
  );
}

/**
 * Also the row's minimum height, so that the content below does not jump when the ring comes or
 * goes.
 */
const RING_HEIGHT = scaleSize(35, 'height');

const styles = StyleSheet.create(({ spacing }) => ({
  heading: { gap: spacing['2xs'], marginBottom: spacing.lg },
  error: { marginTop: spacing.xs },
  resendRow: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    justifyContent: 'flex-end',
    marginBottom: spacing.lg,
    marginTop: spacing.md,
    minHeight: RING_HEIGHT,
  },
  ring: { height: RING_HEIGHT, width: scaleSize(35) },
  resendText: { opacity: 1 },
}));
