/*
 * Brings the three questions and the button that sends them together around one shared state. Each
 * question reports its answer to a handler of that state, and the button gets the state as it
 * stands, complete or not, since gaps are noticed when it is pressed.
 */
import { useTranslation } from 'react-i18next';
import { AnnualIncome } from './AnnualIncome';
import { AskPoliticalyExposed } from './AskPoliticalyExposed';
import { LaunchSelfieVerification } from './LaunchSelfieVerification';
import { OccupationDropdown } from './OccupationDropdown';
import { useDetailsFormData } from './useDetailsFormData';

/** What the user declares with a renewal. */
export function DetailsForm() {
  const { t } = useTranslation();
  const form = useDetailsFormData();
  return (
    <>
      <OccupationDropdown
        onOccupationSelect={form.handleOccupationSelect}
        selectedOccupation={form.state.occupation}
      />
      <AnnualIncome onAnnualIncomeSelect={form.handleAnnualIncomeSelect} />
      <AskPoliticalyExposed onPoliticallyExposedSelect={form.handlePoliticallyExposedSelect} />
      <LaunchSelfieVerification formData={form.state} text={t('common:continue')} />
    </>
  );
}
DetailsForm.displayName = 'DetailsForm';
