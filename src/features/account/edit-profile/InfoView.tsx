/*
 * Shows the first step of the flow: a numbered list of what lies ahead for the chosen field, and a
 * button that moves on to the input step. It keeps no state and asks nothing of the server; the
 * flow is changed only through setFlow.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { Button } from '@/design-system/buttons/Button';
import { Header } from '@/design-system/header/Header';
import { testProps } from '@/design-system/layout/testProps';
import { BsR, LgSB } from '@/design-system/text/Text';
import { FIELD_MAPPING_FOR_TRACKING } from './contactFields';
import { editProfileStyles } from './editProfileStyles';
import { Screens, type StepProps } from './flow';

/**
 * The order of the entries is the order on screen, numbered from 1. The values complete the
 * translation key, so the first row for a phone reads phone.step1; the names on the left serve
 * only as React keys.
 */
const STEPS = { data: 'step1', otp: 'step2', selfie: 'step3' };

/** What the user will be asked for. */
export function InfoView({ field, setFlow }: StepProps<'information'>) {
  const { t } = useTranslation();
  const text = (key: string, values?: object) =>
    t(`homeAndAccount:accountProfileEdit.${key}`, { ...values });
  return (
    <View style={editProfileStyles.screen} {...testProps('edit-profile-information')}>
      <Header
        cancelIconType="arrow"
        enableBorder
        title={text('heading.information', { entity: FIELD_MAPPING_FOR_TRACKING[field] })}
      />
      <ScrollView contentContainerStyle={editProfileStyles.content}>
        <LgSB>{text('stepsToFollow')}</LgSB>
        {Object.entries(STEPS).map(([id, step], index) => (
          <View key={id} style={editProfileStyles.step}>
            <BsR color="main.text.secondary">{`${index + 1}.`}</BsR>
            <BsR style={editProfileStyles.stepText}>{text(`${field}.${step}`)}</BsR>
          </View>
        ))}
      </ScrollView>
      <View style={editProfileStyles.content}>
        <Button
          block
          onPress={() => setFlow({ screen: Screens.INPUT, nextScreenData: null })}
          style={editProfileStyles.button}
          testID="edit-profile-continue"
          title={text('cta.continue')}
        />
      </View>
    </View>
  );
}
