import { useNavigation, useRoute } from '@react-navigation/native';
import { SOURCE_INCOME_TEXT } from './texts';

export const INCOME_SOURCE_STEPS = {
  ACCOUNT_OPERATOR: 'accountOperator',
  OTHER_OPERATOR: 'otherOperator',
  INCOME_HANDLER: 'incomeHandler',
  SUCCESS: 'success',
  ERROR: 'error',
} as const;
export type IncomeSourceStep = (typeof INCOME_SOURCE_STEPS)[keyof typeof INCOME_SOURCE_STEPS];

export const INCOME_SOURCE_TITLE: Readonly<Record<IncomeSourceStep, string>> = {
  accountOperator: SOURCE_INCOME_TEXT.ACCOUNT_OPERATOR,
  otherOperator: SOURCE_INCOME_TEXT.ACCOUNT_OPERATOR,
  incomeHandler: SOURCE_INCOME_TEXT.SOURCE_INCOME_TITLE,
  success: '',
  error: '',
};

interface StepParams {
  step?: IncomeSourceStep;
  /** The declaration was lost on the way. Nobody has found fault with it, so it can be sent again as it is. */
  areAnswersKept?: boolean;
}

/** The steps follow each other on one screen, so the back button leaves them all. */
export function useStep() {
  const { step = INCOME_SOURCE_STEPS.ACCOUNT_OPERATOR, areAnswersKept = false } = (useRoute()
    .params ?? {}) as StepParams;
  const navigation = useNavigation<{ setParams(params: StepParams): void }>();
  return {
    step,
    areAnswersKept,
    goTo: (next: IncomeSourceStep, params?: StepParams) =>
      navigation.setParams({ areAnswersKept: false, ...params, step: next }),
  };
}
