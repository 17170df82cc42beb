import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Header } from '@/design-system/header/Header';
import { authScreenStyles } from './authScreenStyles';

/** Holds the place of a choice that is not offered yet: all users live in India. */
export function CountrySelector() {
  const { t } = useTranslation();
  return (
    <View style={authScreenStyles.screen}>
      <Header cancelIconType="arrow" title={t('authentication:selectCountry')} />
    </View>
  );
}
