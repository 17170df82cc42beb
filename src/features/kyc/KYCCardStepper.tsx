/*
 * Shows the onboarding steps in a row, joined by lines that change colour with progress, and a
 * button for the step that is due. The steps come from STEPS_CONFIG in the current language, and
 * kycStep picks among them. The button's text, its description and its target all belong to that
 * one step, so they change together.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { STEPS_ENUM } from '@/config/constants/compliance';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { STEPS_CONFIG } from '@/data/api/home/onboardingSteps';
import { Button } from '@/design-system/buttons/Button';
import { ArrowForwardIcon } from '@/design-system/icons/ArrowForwardIcon';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { SmR } from '@/design-system/text/Text';
import { radius } from '@/design-system/theme/sizes';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { KYCStep, STEP_SIZE } from './onboarding/KYCStep';

/** The way of a new user to the first trade, and the next step on it. */
export function KYCCardStepper({ kycStep }: { kycStep: STEPS_ENUM }) {
  const { t } = useTranslation();
  const white = useUnistyles().theme.colors.main.text.onBg;
  const { customNavigate } = useCustomNavigation();
  const steps = STEPS_CONFIG(t);
  // kycStep counts from 1 and the array from 0: step 2 is steps[1]. A number outside the list
  // falls back to the first step, and only an empty list leaves nothing to draw.
  const next = steps[kycStep - 1] ?? steps[0];
  if (!next) return null;

  // The event's name belongs to the step that is opened, but the number sent with it is the
  // kycStep of the card. The two differ when the fallback to the first step applies.
  function openStep({ mixpanelEventName, redirectUrl }: (typeof steps)[number]) {
    trackEventOfUser(mixpanelEventName, { source: 'mobile home tab', step: kycStep });
    customNavigate({ route: redirectUrl });
  }

  // The connectors come before the steps so that the circles are painted over the lines. A line
  // counts as done once kycStep has passed the step on its left.
  return (
    <View style={[styles.card, gutters.sm2Padding, gutters.sm2HMargin, gutters.md1BMargin]}>
      <View style={styles.steps}>
        <View style={styles.connectors}>
          <View style={styles.connector(kycStep > STEPS_ENUM.COMPLETE_KYC)} />
          <View style={styles.connector(kycStep > STEPS_ENUM.ADD_BANK)} />
        </View>
        {steps.map((step) => (
          <KYCStep key={step.id} currentStep={kycStep} step={step} />
        ))}
      </View>
      <Button
        block
        icon={<ArrowForwardIcon color={white} />}
        invertIcon
        onPress={() => openStep(next)}
        testID="kyc-stepper"
        title={next.buttonText}
      />
      <SmR
        color="main.text.secondary"
        style={styles.description}
        {...testProps('kyc-stepper-description')}
      >
        {next.description}
      </SmR>
    </View>
  );
}
KYCCardStepper.displayName = 'KYCCardStepper';

/**
 * Used for the thickness and for the offset that centres the line on the circles. For a circle of
 * 24 the offset would be (24 - 2) / 2 = 11.
 */
const LINE_HEIGHT = 2;

/**
 * The 16.67% are half of a third, the middle of the outer columns when three steps share the width
 * equally. Another number of steps needs other insets and another count of connectors.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  card: {
    borderColor: colors.divider.primary,
    borderRadius: radius.rd6,
    borderWidth: 1,
    gap: spacing.md,
  },
  steps: { flexDirection: 'row' },
  // From the middle of the first step to that of the last one.
  connectors: {
    flexDirection: 'row',
    left: '16.67%',
    position: 'absolute',
    right: '16.67%',
    top: (STEP_SIZE - LINE_HEIGHT) / 2,
  },
  // A function instead of a plain style, because the colour depends on each line's progress. Both
  // lines share the width equally through flex.
  connector: (isDone: boolean) => ({
    backgroundColor: isDone ? colors.positive.bg.primary : colors.main.bg.tertiary,
    flex: 1,
    height: LINE_HEIGHT,
  }),
  description: { textAlign: 'center' },
}));
