import { type Answers, OTHER, SOURCE_INCOME_OPERATOR } from './sourceIncomeStore';

const isMissing = (text: string | undefined) => !text?.trim();

/** Whether the user has named the person who will trade, and everything about that person. */
export const isOperatorKnown = (answers: Answers) =>
  !isMissing(answers.authorisedPersonName) &&
  answers.authorisedPersonAgreement &&
  !isMissing(answers.authorisedPersonRelationship.value) &&
  isRelationshipNamed(answers);

export const isRelationshipNamed = (answers: Answers) =>
  answers.authorisedPersonRelationship.value !== OTHER || !isMissing(answers.otherRelationship);

export const isIncomeKnown = ({ selectedIncome, otherIncome }: Answers) =>
  !isMissing(selectedIncome) && (selectedIncome !== OTHER || !isMissing(otherIncome));

/** What goes to the exchange: nothing that belongs to an answer which was changed later. */
export function declarationOf(answers: Answers) {
  const { selectedIncome, selectedOperator, authorisedPersonRelationship } = answers;
  const { value: relationship = '' } = authorisedPersonRelationship;
  return {
    account_type: selectedOperator,
    income_source: selectedIncome,
    ...(selectedIncome === OTHER && { custom_income_source: answers.otherIncome.trim() }),
    ...(selectedOperator === SOURCE_INCOME_OPERATOR.OTHER_OPERATOR && {
      other_person_name: answers.authorisedPersonName.trim(),
      relation: relationship === OTHER ? answers.otherRelationship.trim() : relationship,
    }),
  };
}
