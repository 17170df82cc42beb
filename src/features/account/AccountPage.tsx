/*
 * Gives account screens their common frame: a header with a back arrow that stays in place, and
 * below it a scroll view with the children. The login hook runs here, so a screen built on this
 * frame does not have to call it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Header } from '@/design-system/header/Header';
import { testProps } from '@/design-system/layout/testProps';
import { KeyboardScrollView } from '@/platform/keyboard';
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
  // With "handled", a tap on a button while the keyboard is open reaches that button at once
  // instead of merely closing the keyboard. contentStyle comes last in its array and so overrides
  // the shared container style.
  return (
    <View style={accountStyles.wrapper} {...testProps(testID)}>
      <Header cancelIconType="arrow" enableBorder style={styles.header} title={title} />
      <KeyboardScrollView
        contentContainerStyle={[accountStyles.container, contentStyle]}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={accountStyles.scrollView}
      >
        {children}
      </KeyboardScrollView>
    </View>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  header: { backgroundColor: colors.main.bg.surfaceAlt },
}));
