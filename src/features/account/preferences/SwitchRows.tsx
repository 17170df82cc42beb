import { AccountItem } from '../AccountItem';
import { usePreferenceText } from './usePreferenceText';

export interface SwitchRow {
  /** The name of the preference at the exchange. */
  id: string;
  /** The name of its text. */
  label: string;
  explanation?: string;
}

interface SwitchRowsProps {
  rows: readonly SwitchRow[];
  switches: { isOn(id: string): boolean; flip(id: string): Promise<void>; isBusy: boolean };
  /** Further rows follow in the same card. */
  isContinued?: boolean;
}

/** One box for each preference. A tap anywhere on a row flips it. */
export function SwitchRows({ rows, switches, isContinued = false }: SwitchRowsProps) {
  const text = usePreferenceText();
  return rows.map(({ id, label, explanation }, index) => (
    <AccountItem
      key={id}
      id={id}
      testID={id}
      label={text(label)}
      subLabel={explanation}
      showCheckBox
      showRightIcon={false}
      firstChecked={switches.isOn(id)}
      disabled={switches.isBusy}
      disableBorder={!isContinued && index === rows.length - 1}
      onPress={switches.flip}
    />
  ));
}
