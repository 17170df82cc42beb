/*
 * Draws the step of the income declaration that useStep names, under a header whose buttons depend
 * on it. The step is not changed here: the header and the views take no callbacks from this
 * component.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useLeaveWithLogin } from '@/features/auth/useLeaveWithLogin';
import { AccountOperator } from './income-source/AccountOperator';
import { ISHeader } from './income-source/ISHeader';
import { OperatorIncomeSource } from './income-source/OperatorIncomeSource';
import { OtherOperator } from './income-source/OtherOperator';
import { SIStatusModal } from './income-source/SIStatusModal';
import { INCOME_SOURCE_TITLE, type IncomeSourceStep, useStep } from './income-source/steps';

/**
 * The Record type demands a view for each step, so a new step does not compile until it has one
 * here. Both outcomes share one view.
 */
const VIEWS: Readonly<Record<IncomeSourceStep, ComponentType>> = {
  accountOperator: AccountOperator,
  otherOperator: OtherOperator,
  incomeHandler: OperatorIncomeSource,
  success: SIStatusModal,
  error: SIStatusModal,
};

/** The declaration who operates the account and what it is funded from. */
export function IncomeSource() {
  useLeaveWithLogin();
  const { step } = useStep();
  const StepView = VIEWS[step];
  // The first step and both outcomes have no back button. Only success also loses the close
  // button, so an error can still be closed.
  const isOutcome = step === 'success' || step === 'error';
  return (
    <View style={styles.screen}>
      <ISHeader
        hideBackBtn={step === 'accountOperator' || isOutcome}
        hideCloseBtn={step === 'success'}
        noBorder={isOutcome}
        title={INCOME_SOURCE_TITLE[step]}
      />
      <StepView />
    </View>
  );
}
IncomeSource.displayName = 'IncomeSource';

const styles = StyleSheet.create(({ colors }) => ({
  screen: { backgroundColor: colors.main.bg.surfaceAlt, flex: 1 },
}));
