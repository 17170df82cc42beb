/** A declaration by law, worded in English alone. */
export const SOURCE_INCOME_TEXT = {
  ACCOUNT_OPERATOR: 'Who will operate this account?',
  ACCOUNT_OPERATOR_DESCRIPTION:
    'For security and compliance, please confirm who will be operating this account.',
  SOURCE_INCOME_TITLE: 'Your primary source of income?',
  // A function among plain strings, so it has to be called with the occupation, which goes into
  // the sentence unchanged: 'Student' gives 'Since you are a Student, please let us know how you
  // fund your account.'
  INCOME_HANDLER_DESCRIPTION: (occupation: string) =>
    `Since you are a ${occupation}, please let us know how you fund your account.`,
  INCOME_HANDLER_OTHER_DESCRIPTION: 'Please help us understand how you fund your account.',
  SOURCE_INCOME_PLACEHOLDER: 'Source of Income',
  AUTHORISED_PERSON_NAME: "Authorised Person's Name",
  RELATIONSHIP_WITH_AUTHORISED_PERSON: 'Relationship with Authorised Person',
  ENTER_RELATIONSHIP: 'Enter relationship',
  CONTINUE: 'Continue',
  NEXT: 'Next',
  CONFIRM: 'Confirm & Submit',
  DONE: 'Done',
  RETRY: 'Retry',
  STATUS_MODAL_TITLE_SUCCESS: 'Your primary source of income has been saved successfully.',
  STATUS_MODAL_TITLE_ERROR: 'Failed to save your details',
} as const;

/**
 * The wording that the user agrees to in OtherOperator. It is tied to the layout there: DESC_1
 * speaks of the person 'named below', so the name field has to stay under these terms. The point
 * numbers are part of the strings, so moving a point means renumbering it by hand.
 */
export const OTHER_INCOME_TERMS = {
  HEADING: 'This authorisation includes the right to:',
  POINT_1: '1. Execute and confirm transactions',
  POINT_2: '2. Access account-related information and',
  POINT_3:
    '3. Perform all other acts necessary or incidental to the smoothly operation of my account, as permitted under applicable laws and firm policies',
  DESC_1:
    'I grant this authorisation to the person named below. It stays valid until Vantu Exchange has received my written notice of revocation. I take full responsibility for the risks of trading and for every decision and action of my representative.',
  AGGREMENT_TEXT: 'I confirm the above individual is authorised.',
} as const;
