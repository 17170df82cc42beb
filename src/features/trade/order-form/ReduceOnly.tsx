/*
 * Draws the reduce-only checkbox from the caller's value, or nothing when show is false; hiding it
 * does not clear the flag, which the caller holds.
 */
import { useTranslation } from 'react-i18next';
import { FlagCheckbox } from './FlagCheckbox';

interface ReduceOnlyProps {
  checked: boolean;
  show: boolean;
  toggleReduceOnly: () => void;
}

export function ReduceOnly({ checked, show, toggleReduceOnly }: ReduceOnlyProps) {
  const { t } = useTranslation();
  if (!show) return null;
  return (
    <FlagCheckbox
      checked={checked}
      explanation={t('trade:tooltip.reduceOnly')}
      label={t('trade:reduceOnly')}
      onToggle={toggleReduceOnly}
      testID="reduce-only"
    />
  );
}
