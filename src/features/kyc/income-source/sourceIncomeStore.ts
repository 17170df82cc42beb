import { create } from 'zustand';
import { presentLogin } from '@/data/api/session/presentLogin';

export const SOURCE_INCOME_OPERATOR = {
  PERSONAL_OPERATOR: 'self',
  OTHER_OPERATOR: 'other',
} as const;
export type Operator = (typeof SOURCE_INCOME_OPERATOR)[keyof typeof SOURCE_INCOME_OPERATOR];

export interface Relationship {
  label: string;
  value: string;
}

/** Stands for an income or a relationship that the user names in own words. */
export const OTHER = 'other';

const NO_ANSWERS = {
  selectedOperator: SOURCE_INCOME_OPERATOR.PERSONAL_OPERATOR as Operator,
  selectedIncome: '',
  otherIncome: '',
  authorisedPersonName: '',
  authorisedPersonRelationship: {} as Partial<Relationship>,
  otherRelationship: '',
  authorisedPersonAgreement: false,
};
export type Answers = typeof NO_ANSWERS;

interface SourceIncomeState extends Answers {
  setSelectedOperator(operator: Operator): void;
  setSelectedIncome(income: string): void;
  setOtherIncome(text: string): void;
  setAuthorisedPersonName(name: string): void;
  setAuthorisedPersonRelationship(relationship: Relationship): void;
  setOtherRelationship(text: string): void;
  setAuthorisedPersonAgreement(isGiven: boolean): void;
  resetForm(): void;
}

/** The answers so far. They outlast the screen, so that nobody has to start over. */
export const useSourceIncomeStore = create<SourceIncomeState>((set) => ({
  ...NO_ANSWERS,
  setSelectedOperator: (selectedOperator) => set({ selectedOperator }),
  setSelectedIncome: (selectedIncome) =>
    set(selectedIncome === OTHER ? { selectedIncome } : { selectedIncome, otherIncome: '' }),
  setOtherIncome: (otherIncome) => set({ otherIncome }),
  setAuthorisedPersonName: (authorisedPersonName) => set({ authorisedPersonName }),
  setAuthorisedPersonRelationship: (authorisedPersonRelationship) =>
    set({ authorisedPersonRelationship }),
  setOtherRelationship: (otherRelationship) => set({ otherRelationship }),
  setAuthorisedPersonAgreement: (authorisedPersonAgreement) => set({ authorisedPersonAgreement }),
  resetForm: () => set(NO_ANSWERS),
}));

// They are of one user, and the next one must neither see nor send them.
presentLogin.subscribe(() => useSourceIncomeStore.getState().resetForm());
