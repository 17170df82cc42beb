import { useNavigation, useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { testProps } from '../layout/testProps';
import { BsSB, H2SB } from '../text/Text';

/** Stands in for a screen that is still to be built: its route's name and a way back. */
export function PendingScreen() {
  const { t } = useTranslation();
  const { name } = useRoute();
  const navigation = useNavigation();
  return (
    <View style={styles.screen}>
      <H2SB {...testProps('pending-screen')}>{name}</H2SB>
      <Pressable
        accessibilityRole="button"
        {...testProps('pending-screen-back')}
        style={styles.button}
        onPress={() => navigation.canGoBack() && navigation.goBack()}
      >
        <BsSB>{t('common:goBack')}</BsSB>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create(({ colors: { main }, cornerRadius, spacing }) => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing['2xl'],
    backgroundColor: main.bg.surfaceAlt,
  },
  button: {
    paddingVertical: spacing.md,
    paddingHorizontal: spacing['2xl'],
    borderRadius: cornerRadius.md,
    backgroundColor: main.bg.primaryAlt,
  },
}));
