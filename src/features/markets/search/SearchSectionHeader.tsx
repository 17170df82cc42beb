/*
 * Draws the title of a section with its number of matches in a small badge beside it. It holds no
 * state and shows the count as given, zero included.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Flex } from '@/design-system/layout/Flex';
import { SmB, SmSB } from '@/design-system/text/Text';
import { radius } from '@/design-system/theme/sizes';

interface SearchSectionHeaderProps {
  title: string;
  count: number;
}

export const SearchSectionHeader = ({ title, count }: SearchSectionHeaderProps) => (
  <Flex alignItems="center" flexGap="sm1" style={styles.header}>
    <SmSB>{title}</SmSB>
    <View style={styles.badge}>
      <SmB color="main.text.secondary">{count}</SmB>
    </View>
  </Flex>
);

/**
 * The badge is at least 20 wide, so a single digit still fills a box; longer numbers widen it.
 */
const styles = StyleSheet.create(({ legacy, spacing }) => ({
  header: { marginBottom: spacing.sm },
  badge: {
    alignItems: 'center',
    backgroundColor: legacy.colors.infoBackground,
    borderRadius: radius.rd1,
    height: 18,
    justifyContent: 'center',
    minWidth: 20,
    paddingHorizontal: 4,
  },
}));
