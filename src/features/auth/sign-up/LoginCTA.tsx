import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MAIN_STACK } from '@/config/names/routeNames';
import { Button } from '@/design-system/buttons/Button';
import { BsR } from '@/design-system/text/Text';
import { useReplaceScreen } from '../useReplaceScreen';

export function LoginCTA() {
  const { t } = useTranslation();
  const replace = useReplaceScreen();
  return (
    <View style={styles.row}>
      <BsR>{t('authentication:alreadyHaveAnAccount')}</BsR>
      <Button
        hitSlop={10}
        onPress={() => replace(MAIN_STACK.LOGIN)}
        testID="secondary-login"
        title={t('authentication:login')}
        titleProps={{ variant: 'h4Bold' }}
        variant="text"
      />
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing['2xs'] },
}));
