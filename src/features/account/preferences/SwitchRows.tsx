import type { UserPreferenceId } from '@/data/api/profile/userProfile';
import { AccountItem } from '../AccountItem';
import { usePreferenceText } from './usePreferenceText';

export interface SwitchRow<Id extends string = UserPreferenceId> {
  /** The name of the preference at the exchange. */
  id: Id;
  /** The name of its text. */
  label: string;
  explanation?: string;
}

interface SwitchRowsProps<Id extends string> {
  rows: readonly SwitchRow<Id>[];
  switches: { isOn(id: Id): boolean; flip(id: Id): Promise<void>; isBusy: boolean };
  /** Further rows follow in the same card. */
  isContinued?: boolean;
}

/** One box for each preference. A tap anywhere on a row flips it. */
export function SwitchRows<Id extends string>({
  rows,
  switches,
  isContinued = false,
}: SwitchRowsProps<Id>) {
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
      onPress={() => switches.flip(id)}
    />
  ));
}
