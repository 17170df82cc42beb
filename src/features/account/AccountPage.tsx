import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Header } from '@/design-system/header/Header';
import { testProps } from '@/design-system/layout/testProps';
import { accountStyles } from './accountStyles';
import { useLeaveWithoutLogin } from './useLeaveWithoutLogin';

interface AccountPageProps {
  title: string;
  testID: string;
  /** Of what scrolls. */
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A screen of the account: cards that scroll below a title. */
export function AccountPage({ title, testID, contentStyle, children }: AccountPageProps) {
  useLeaveWithoutLogin();
  return (
    <View style={accountStyles.wrapper} {...testProps(testID)}>
      <Header cancelIconType="arrow" enableBorder style={styles.header} title={title} />
      <ScrollView
        contentContainerStyle={[accountStyles.container, contentStyle]}
        showsVerticalScrollIndicator={false}
        style={accountStyles.scrollView}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  header: { backgroundColor: colors.main.bg.surfaceAlt },
}));
