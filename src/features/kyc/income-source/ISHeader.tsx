/*
 * Draws the title bar of the income declaration with optional back and close buttons. Back moves
 * between steps inside the flow, using the current step and the operator chosen in the store.
 * Close leaves the flow: it reports the closing and then goes to the home page. The flags and the
 * title come from the parent, which decides what each step shows.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { MAIN_STACK } from '@/config/names/routeNames';
import { IconButton } from '@/design-system/buttons/IconButton';
import { ArrowBackNewIcon } from '@/design-system/icons/ArrowBackNewIcon';
import { CloseIcon } from '@/design-system/icons/CloseIcon';
import { BsSB } from '@/design-system/text/Text';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useIncomeSourceNavigation } from '../useIncomeSourceNavigation';
import { SOURCE_INCOME_OPERATOR, useSourceIncomeStore } from './sourceIncomeStore';
import { INCOME_SOURCE_STEPS, useStep } from './steps';

interface ISHeaderProps {
  title: string;
  hideBackBtn: boolean;
  hideCloseBtn: boolean;
  noBorder: boolean;
}

export function ISHeader({ title, hideBackBtn, hideCloseBtn, noBorder }: ISHeaderProps) {
  const { t } = useTranslation();
  const color = useUnistyles().theme.colors.main.text.primary;
  const { navigate } = useAppNavigation();
  const { handleIncomeSourceClose } = useIncomeSourceNavigation();
  const { step, goTo } = useStep();

  function goBack() {
    // Read from the store at the press, so the header gets the current answer without rendering
    // again for each change in the store.
    const { selectedOperator } = useSourceIncomeStore.getState();
    const isOthers = selectedOperator === SOURCE_INCOME_OPERATOR.OTHER_OPERATOR;
    // The way back mirrors the way forward: from INCOME_HANDLER it leads to OTHER_OPERATOR if
    // someone else operates the account, and otherwise straight to ACCOUNT_OPERATOR, as that
    // middle step was skipped. Other steps go back to ACCOUNT_OPERATOR.
    goTo(
      step === INCOME_SOURCE_STEPS.INCOME_HANDLER && isOthers
        ? INCOME_SOURCE_STEPS.OTHER_OPERATOR
        : INCOME_SOURCE_STEPS.ACCOUNT_OPERATOR,
    );
  }

  return (
    <View style={[styles.row, !noBorder && styles.border]}>
      <View style={styles.side}>
        {!hideBackBtn && (
          <IconButton
            accessibilityLabel={t('common:goBack')}
            hitSlop={8}
            icon={<ArrowBackNewIcon color={color} />}
            onPress={goBack}
            testID="arrow-back-icon"
          />
        )}
      </View>
      <BsSB role="heading" style={styles.title} truncate>
        {title}
      </BsSB>
      <View style={styles.side}>
        {!hideCloseBtn && (
          <IconButton
            accessibilityLabel={t('common:close')}
            hitSlop={8}
            icon={<CloseIcon color={color} size="sm" />}
            onPress={() => {
              handleIncomeSourceClose();
              navigate(MAIN_STACK.HOME);
            }}
            testID="cross-icon"
          />
        )}
      </View>
    </View>
  );
}

/**
 * Both sides keep their width of 28 even when a button is hidden, which holds the title in the
 * middle.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    height: 40,
    paddingHorizontal: spacing.md,
  },
  border: { borderBottomColor: colors.divider.primary, borderBottomWidth: 1 },
  side: { width: 28 },
  title: { flex: 1, textAlign: 'center' },
}));
