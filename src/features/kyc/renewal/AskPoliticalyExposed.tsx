/*
 * Asks whether the user is politically exposed, with an explanation above the two buttons and
 * further notes below them. The id of the pressed button is turned into a boolean before it
 * reaches the callback. Nothing is selected at first, which keeps a question left open apart from
 * a "no".
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { ButtonGroup } from '@/design-system/selection/ButtonGroup';
import { BsSB, SmR } from '@/design-system/text/Text';

interface AskPoliticalyExposedProps {
  /**
   * Called with false for a "no", which is a full answer, so a caller must not test for an answer
   * by truthiness.
   */
  onPoliticallyExposedSelect: (isPoliticallyExposed: boolean) => void;
}

/**
 * The titles are translated but the ids are not, so the comparison with 'yes' holds in every
 * language.
 */
export function AskPoliticalyExposed({ onPoliticallyExposedSelect }: AskPoliticalyExposedProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.question}>
      <BsSB>{t('homeAndAccount:reKycFlow.areYouPoliticallyExposed')}</BsSB>
      <SmR color="main.text.secondary">
        {t('homeAndAccount:reKycFlow.areYourPoliticallyExposedDesc')}
      </SmR>
      <ButtonGroup
        buttonStyle={styles.button}
        containerStyle={styles.group}
        defaultIndex={null}
        hideInactiveBtnBorder
        items={[
          { id: 'no', testID: 'no', title: t('common:no'), itemWidth: scaleSize(90) },
          { id: 'yes', testID: 'yes', title: t('common:yes'), itemWidth: scaleSize(96) },
        ]}
        onChange={({ id }) => onPoliticallyExposedSelect(id === 'yes')}
        testID="politically-exposed"
      />
      <SmR color="main.text.tertiary">{t('homeAndAccount:reKycFlow.pepDefine')}</SmR>
      <SmR color="main.text.tertiary">{t('homeAndAccount:reKycFlow.acknowledgementNote')}</SmR>
    </View>
  );
}
AskPoliticalyExposed.displayName = 'AskPoliticalyExposed';

const styles = StyleSheet.create(({ colors, spacing }) => ({
  question: { gap: spacing.sm },
  group: {
    alignSelf: 'flex-start',
    backgroundColor: colors.main.bg.primaryAlt,
    width: 'auto',
  },
  button: { height: scaleSize(32) },
}));
