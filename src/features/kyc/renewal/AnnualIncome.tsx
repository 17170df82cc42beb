/*
 * Asks for the annual income with one button per bracket and passes the chosen bracket up through
 * a callback. The bracket itself is the id of its button and the value that is reported; the short
 * label is for display alone. No chosen value comes back in as a prop.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { incomeBrackets } from '@/config/constants/compliance';
import { scaleSize } from '@/config/layout/scaleSize';
import { ButtonGroup } from '@/design-system/selection/ButtonGroup';
import { BsSB } from '@/design-system/text/Text';

/**
 * Keyed by the type of the brackets, so that a bracket without a label fails the type check as
 * long as the constant keeps its literal types. '25-50 lakhs' shows as '25L - 50L' but is reported
 * unchanged.
 */
const LABELS: Readonly<Record<(typeof incomeBrackets)[number], string>> = {
  '1-5 lakhs': '1L - 5L',
  '5 to 10 lakhs': '5L - 10L',
  '10 to 25 lakhs': '10L - 25L',
  '25-50 lakhs': '25L - 50L',
  '50 lakhs - 1 cr': '50L - 1CR',
  '1cr - 5 cr': '1CR - 5CR',
  '5cr and above': '5CR and above',
};

/**
 * Built once when the module loads, as the labels depend on neither a language nor a render.
 */
const ITEMS = incomeBrackets.map((bracket) => ({
  id: bracket,
  testID: bracket,
  title: LABELS[bracket],
}));

interface AnnualIncomeProps {
  onAnnualIncomeSelect: (annualIncome: string) => void;
}

export function AnnualIncome({ onAnnualIncomeSelect }: AnnualIncomeProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.question}>
      <BsSB>{t('homeAndAccount:reKycFlow.whatIsYourAnnualIncome')}</BsSB>
      <ButtonGroup
        activeButtonStyle={styles.chosen}
        buttonStyle={styles.button}
        buttonWrapperStyle={styles.rows}
        containerStyle={styles.group}
        defaultIndex={null}
        items={ITEMS}
        onChange={({ id }) => onAnnualIncomeSelect(id)}
        testID="annual-income"
      />
    </View>
  );
}
AnnualIncome.displayName = 'AnnualIncome';

const styles = StyleSheet.create(({ colors, spacing }) => ({
  question: { gap: spacing.sm },
  group: { backgroundColor: 'transparent', paddingHorizontal: 0 },
  rows: { flexWrap: 'wrap' },
  button: { height: scaleSize(36) },
  chosen: { borderColor: colors.brand.text.primary },
}));
