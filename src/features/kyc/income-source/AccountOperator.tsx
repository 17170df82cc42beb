/*
 * Asks who will operate the account, and sends the user to the step that fits the answer. The
 * choice lives in the shared income store and not in this component, so later steps and the
 * header's way back can read it. Operating it personally skips the step about the other operator.
 */
import { View } from 'react-native';
import { ForwardButton } from './ForwardButton';
import { ISBodyWrapper } from './ISBodyWrapper';
import { SIRadioButton } from './SIRadioButton';
import { SOURCE_INCOME_OPERATOR, useSourceIncomeStore } from './sourceIncomeStore';
import { INCOME_SOURCE_STEPS, useStep } from './steps';
import { SOURCE_INCOME_TEXT } from './texts';

const SOURCE_INCOME_OPTION = [
  {
    testID: 'personal-option',
    title: 'I will personally operate this account.',
    value: SOURCE_INCOME_OPERATOR.PERSONAL_OPERATOR,
  },
  {
    testID: 'other-option',
    title: 'Someone else will operate this account on my behalf.',
    value: SOURCE_INCOME_OPERATOR.OTHER_OPERATOR,
  },
] as const;

export function AccountOperator() {
  const { selectedOperator, setSelectedOperator } = useSourceIncomeStore();
  const { goTo } = useStep();
  // Whatever is not PERSONAL_OPERATOR counts as someone else, so this one test sets both the
  // target step and the title: INCOME_HANDLER with CONTINUE, or OTHER_OPERATOR with NEXT.
  const isSelf = selectedOperator === SOURCE_INCOME_OPERATOR.PERSONAL_OPERATOR;
  return (
    <ISBodyWrapper
      button={
        <ForwardButton
          onPress={() =>
            goTo(isSelf ? INCOME_SOURCE_STEPS.INCOME_HANDLER : INCOME_SOURCE_STEPS.OTHER_OPERATOR)
          }
          title={isSelf ? SOURCE_INCOME_TEXT.CONTINUE : SOURCE_INCOME_TEXT.NEXT}
        />
      }
      description={SOURCE_INCOME_TEXT.ACCOUNT_OPERATOR_DESCRIPTION}
    >
      <View accessibilityRole="radiogroup">
        {SOURCE_INCOME_OPTION.map(({ testID, title, value }) => (
          <SIRadioButton
            key={value}
            isSelected={selectedOperator === value}
            onPress={() => setSelectedOperator(value)}
            testID={testID}
            title={title}
          />
        ))}
      </View>
    </ISBodyWrapper>
  );
}
