import { useState } from 'react';

export interface Declaration {
  /** Empty until one is chosen. */
  occupation: string;
  annualIncome: string | null;
  /** "No" is an answer; null is none. */
  isPoliticallyExposed: boolean | null;
}

const NOTHING_DECLARED: Declaration = {
  occupation: '',
  annualIncome: null,
  isPoliticallyExposed: null,
};

/** The declaration as far as it is given. Leaving the screen discards it. */
export function useDetailsFormData() {
  const [state, setState] = useState(NOTHING_DECLARED);
  const declare = (answer: Partial<Declaration>) => setState((all) => ({ ...all, ...answer }));
  return {
    state,
    handleOccupationSelect: (occupation: string) => declare({ occupation }),
    handleAnnualIncomeSelect: (annualIncome: string) => declare({ annualIncome }),
    handlePoliticallyExposedSelect: (isPoliticallyExposed: boolean) =>
      declare({ isPoliticallyExposed }),
  };
}
