/*
 * Shows the waiting text of an approved change, with the name of the field and the seconds left.
 * It runs no clock of its own: the parent passes a new number for each tick.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { BsR, H2SB } from '@/design-system/text/Text';
import { type Entities, FIELD_MAPPING_FOR_TRACKING } from './contactFields';
import { editProfileStyles } from './editProfileStyles';

/** Asks for patience until the exchange has taken the change over. */
export function UpdatingText({ field, timer }: { field: Entities; timer: number }) {
  const { t } = useTranslation();
  const entity = FIELD_MAPPING_FOR_TRACKING[field];
  // In i18next, count also selects the plural form, so 1 second can be worded differently from 10.
  return (
    <View>
      <H2SB style={editProfileStyles.statusText}>
        {t('homeAndAccount:accountProfileEdit.updateEntity', { entity })}
      </H2SB>
      <BsR style={editProfileStyles.statusText}>
        {t('homeAndAccount:accountProfileEdit.updateEntityTimer', { count: timer })}
      </BsR>
    </View>
  );
}
