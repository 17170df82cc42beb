/*
 * Asks for the source of income and submits the whole declaration. The options and the description
 * depend on the occupation of the user, while the answers live in the shared store, together with
 * those of the earlier steps. The button stays disabled until isIncomeKnown accepts the answers.
 * useSubmit then builds the declaration, sends it and turns the outcome into the next step.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { failureKindOf } from '@/data/api/http/failureKind';
import { useSourceIncomeMutation } from '@/data/api/profile/kycWrites';
import { isGivenUp } from '@/data/api/requests/whileWanted';
import { useUserStore } from '@/data/api/session/userStore';
import { Button } from '@/design-system/buttons/Button';
import { TextInputBasic } from '@/design-system/inputs/TextInputBasic';
import { useOneAtATime } from '../useOneAtATime';
import { declarationOf, isIncomeKnown } from './declaration';
import { ISBodyWrapper } from './ISBodyWrapper';
import { incomeOptionsOf } from './incomeOptions';
import { SIRadioButton } from './SIRadioButton';
import { OTHER, useSourceIncomeStore } from './sourceIncomeStore';
import { INCOME_SOURCE_STEPS, useStep } from './steps';
import { SOURCE_INCOME_TEXT } from './texts';

/**
 * Compared with exact case; a match is put into the description in lower case, so 'Student' reads
 * as 'student'. Other occupations, and a missing one, get the general text.
 */
const NAMED_OCCUPATIONS = ['Housewife', 'Retired', 'Student'];

/** The last question, after which everything is sent. */
export function OperatorIncomeSource() {
  const answers = useSourceIncomeStore();
  const occupation = useUserStore(({ user }) => String(user.occupation ?? ''));
  const { isPending, submit } = useSubmit();
  const { selectedIncome } = answers;

  return (
    <ISBodyWrapper
      button={
        <Button
          block
          disabled={!isIncomeKnown(answers)}
          loading={isPending}
          onPress={submit}
          testID="confirm-submit-button"
          title={SOURCE_INCOME_TEXT.CONFIRM}
        />
      }
      description={
        NAMED_OCCUPATIONS.includes(occupation)
          ? SOURCE_INCOME_TEXT.INCOME_HANDLER_DESCRIPTION(occupation.toLowerCase())
          : SOURCE_INCOME_TEXT.INCOME_HANDLER_OTHER_DESCRIPTION
      }
    >
      <View accessibilityRole="radiogroup" style={styles.options}>
        {incomeOptionsOf(occupation).map(({ value, label }, index) => (
          <View key={value} style={[styles.option, index > 0 && styles.divided]}>
            <SIRadioButton
              isSelected={selectedIncome === value}
              onPress={() => answers.setSelectedIncome(value)}
              testID={value}
              title={label}
            />
          </View>
        ))}
      </View>
      {selectedIncome === OTHER && (
        <TextInputBasic
          keepBlanks
          onChangeText={answers.setOtherIncome}
          placeholder={SOURCE_INCOME_TEXT.SOURCE_INCOME_PLACEHOLDER}
          testID="other-income-source"
          value={answers.otherIncome}
        />
      )}
    </ISBodyWrapper>
  );
}

function useSubmit() {
  const { isPending, mutate } = useSourceIncomeMutation();
  const { goTo } = useStep();

  const oneAtATime = useOneAtATime();

  // The declaration is built from the store at the moment of sending, so it holds the answers as
  // they are then and not as of an earlier render.
  const submit = () =>
    oneAtATime((onAnswer) =>
      mutate(declarationOf(useSourceIncomeStore.getState()), {
        // A request that went through can still report a refusal in its body. Only a literal true
        // leads to SUCCESS; false or a missing field leads to ERROR.
        onSuccess({ success }) {
          goTo(success === true ? INCOME_SOURCE_STEPS.SUCCESS : INCOME_SOURCE_STEPS.ERROR);
        },
        onError(failure) {
          // A request that was given up is no answer to the user, so the step stays as it is. This
          // has to come before the failure is sorted into a kind.
          if (isGivenUp(failure)) return;
          const kind = failureKindOf(failure);
          // It may have been saved all the same, as the common notice says. The answers stay in sight.
          if (kind === 'unknown') return;
          // Only a failure of the kind 'turned away' tells the error step that the answers are
          // kept; for the remaining kinds the flag is false. onSettled runs after success and
          // failure alike, so onAnswer is also called when onError returns early.
          goTo(INCOME_SOURCE_STEPS.ERROR, { areAnswersKept: kind === 'turned away' });
        },
        onSettled: onAnswer,
      }),
    );
  return { isPending, submit };
}

/**
 * The dividing line belongs to the top of an option and is left off the first one, where it would
 * double the border of the frame.
 */
const styles = StyleSheet.create(({ colors, cornerRadius, spacing }) => ({
  options: {
    borderColor: colors.divider.primary,
    borderRadius: cornerRadius.xl,
    borderWidth: 1,
  },
  option: { paddingHorizontal: spacing.md },
  divided: { borderTopColor: colors.divider.primary, borderTopWidth: 1 },
}));
