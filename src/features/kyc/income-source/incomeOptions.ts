/** Labels of the incomes that a user may live on. */
const INCOMES = {
  pension: 'Pension',
  pensionRetirementFund: 'Pension / Retirement Fund',
  familySupportAllowance: 'Family Support / Allowance',
  spouseSupport: 'Spouse Support',
  rentalIncome: 'Rental Income',
  interestDividends: 'Interest / Dividends',
  investmentsDividends: 'Investments / Dividends',
  savings: 'Savings',
  investmentsSavings: 'Investments / Savings',
  investmentsMaturityProceeds: 'Investments / Maturity Proceeds',
  agriculturalIncome: 'Agricultural Income',
  businessIncomeProfits: 'Business Income / Profits',
  salaryEmploymentIncome: 'Salary / Employment Income',
  freelancingContractWork: 'Freelancing / Contract Work',
  scholarshipStipend: 'Scholarship / Stipend',
  partTimeJobIncome: 'Part-time Job Income',
  giftInheritance: 'Gift / Inheritance',
  other: 'Other',
} as const;
/**
 * Limits the lists below to keys of INCOMES, so a misspelt income fails to compile instead of
 * showing up without a label.
 */
type Income = keyof typeof INCOMES;

/**
 * Keeps the order of its arguments, which is therefore the order of the options:
 * optionsOf('savings', 'other') gives Savings first and Other second.
 */
const optionsOf = (...values: Income[]) =>
  values.map((value) => ({ value, label: INCOMES[value] }));

/**
 * The fallback for an occupation that has no list of its own, and for an empty one. Its last
 * value, 'other', equals OTHER in the store, which is what makes isIncomeKnown ask for the user's
 * own words.
 */
const SOURCE_INCOME_OTHERS = optionsOf(
  'salaryEmploymentIncome',
  'freelancingContractWork',
  'familySupportAllowance',
  'investmentsSavings',
  'giftInheritance',
  'other',
);

/**
 * The keys are matched exactly, including case and the space in 'Not Working'; 'retired' would get
 * the fallback. They are the same five occupations as in ASKED_OCCUPATIONS, so a change to one
 * list usually concerns the other. The lookup goes through Object.hasOwn, so that a text such as
 * 'constructor' cannot pick up an inherited member.
 */
const MAP_INCOME_TO_OCCUPATION: Readonly<Record<string, ReturnType<typeof optionsOf>>> = {
  Retired: optionsOf(
    'pension',
    'familySupportAllowance',
    'rentalIncome',
    'interestDividends',
    'savings',
    'investmentsMaturityProceeds',
    'agriculturalIncome',
    'businessIncomeProfits',
    'giftInheritance',
    'other',
  ),
  Housewife: optionsOf(
    'familySupportAllowance',
    'rentalIncome',
    'interestDividends',
    'savings',
    'investmentsMaturityProceeds',
    'agriculturalIncome',
    'businessIncomeProfits',
    'spouseSupport',
    'giftInheritance',
    'other',
  ),
  Student: optionsOf(
    'familySupportAllowance',
    'scholarshipStipend',
    'partTimeJobIncome',
    'investmentsSavings',
    'giftInheritance',
    'other',
  ),
  Business: optionsOf(
    'businessIncomeProfits',
    'investmentsDividends',
    'agriculturalIncome',
    'rentalIncome',
    'giftInheritance',
    'other',
  ),
  'Not Working': optionsOf(
    'pensionRetirementFund',
    'rentalIncome',
    'familySupportAllowance',
    'investmentsSavings',
    'giftInheritance',
    'other',
  ),
};

/** What somebody of this occupation is offered. */
export const incomeOptionsOf = (occupation: string) =>
  Object.hasOwn(MAP_INCOME_TO_OCCUPATION, occupation)
    ? (MAP_INCOME_TO_OCCUPATION[occupation] ?? SOURCE_INCOME_OTHERS)
    : SOURCE_INCOME_OTHERS;
