import { memo } from 'react';
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { ChevronRightIcon } from '@/design-system/icons/ChevronRightIcon';
import { testProps } from '@/design-system/layout/testProps';
import { SmR } from '@/design-system/text/Text';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';

interface AccountPageLinkProps {
  label: string;
  /** A page of the account. */
  route: string;
  /** What the user does there, as the analytics call it. */
  action: 'analyze' | 'expand' | 'manage';
  testID: string;
}

/** The heading of a value, which leads to the page behind it. */
export const AccountPageLink = memo(function AccountPageLink({
  label,
  route,
  action,
  testID,
}: AccountPageLinkProps) {
  const { customNavigate } = useCustomNavigation();

  function openPage() {
    trackEventOfUser(MixPanelEventNames.ACCOUNT_EQUITY_CLICKED, {
      from: 'homepage',
      [action]: true,
    });
    customNavigate({ route });
  }

  return (
    <Pressable
      accessibilityRole="link"
      hitSlop={TOUCH_MARGIN}
      onPress={openPage}
      style={styles.link}
      {...testProps(testID)}
    >
      <SmR color="main.text.secondary">{label}</SmR>
      <ChevronRightIcon height={16} size="xs" width={16} />
    </Pressable>
  );
});

const TOUCH_MARGIN = 10;

const styles = StyleSheet.create({
  link: { alignItems: 'center', flexDirection: 'row' },
});
