/*
 * Draws one onboarding step as a circle with a label beneath. Comparing the step's id with the
 * current step yields a single state, which then picks the circle style, the label colour and the
 * wording. A finished step shows a tick in place of its number.
 */
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import type { STEPS_ENUM } from '@/config/constants/compliance';
import { scaleSize } from '@/config/layout/scaleSize';
import type { STEPS_CONFIG } from '@/data/api/home/onboardingSteps';
import { testProps } from '@/design-system/layout/testProps';
import { SmR, SmSB } from '@/design-system/text/Text';
import { TickMarkBoldIcon } from '../icons/TickMarkBoldIcon';

export const STEP_SIZE = scaleSize(28);

interface KYCStepProps {
  currentStep: STEPS_ENUM;
  step: ReturnType<typeof STEPS_CONFIG>[number];
}

/** One step of the onboarding: done, next, or still to come. */
export function KYCStep({ currentStep, step }: KYCStepProps) {
  const white = useUnistyles().theme.colors.main.text.onBg;
  const isActive = currentStep === step.id;
  // Relies on ids that rise in the order of the steps. With ids 1, 2 and 3 and current step 2, the
  // first is done, the second active and the third still to come.
  const isDone = currentStep > step.id;
  const state = isDone ? 'done' : isActive ? 'active' : 'coming';
  const id = `kyc-step-${step.id}`;
  // Applies the state to styles.circle and so has to precede its use below.
  styles.useVariants({ state });

  return (
    <View style={styles.step}>
      <View style={styles.circle}>
        {isDone ? (
          <TickMarkBoldIcon color={white} />
        ) : (
          <SmSB color={isActive ? 'main.text.primary' : 'main.text.secondary'} {...testProps(id)}>
            {step.id}
          </SmSB>
        )}
      </View>
      <SmR color={LABEL_COLORS[state]} style={styles.label} {...testProps(`${id}/text`)}>
        {isDone ? step.doneLabel : step.initialLabel}
      </SmR>
    </View>
  );
}

/**
 * The keys must match the values of state and the variants of the circle; a new state needs an
 * entry in both.
 */
const LABEL_COLORS = {
  done: 'positive.text.primary',
  active: 'main.text.primary',
  coming: 'main.text.secondary',
} as const;

const styles = StyleSheet.create(({ colors, spacing }) => ({
  step: { alignItems: 'center', flex: 1, gap: spacing['2xs'] },
  circle: {
    alignItems: 'center',
    backgroundColor: colors.main.bg.primary,
    borderRadius: STEP_SIZE / 2,
    height: STEP_SIZE,
    justifyContent: 'center',
    width: STEP_SIZE,
    variants: {
      state: {
        done: { backgroundColor: colors.positive.bg.primary },
        active: { borderColor: colors.positive.border.primary, borderWidth: 2 },
        coming: { borderColor: colors.main.bg.tertiary, borderWidth: 1 },
      },
    },
  },
  label: { textAlign: 'center' },
}));
