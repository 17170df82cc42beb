import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { CheckCircledIcon } from '../icons/CheckCircledIcon';
import { testProps } from '../layout/testProps';

/** The tick in a field whose text is good enough. */
export const AcceptedMark = () => (
  <View style={styles.mark} {...testProps('tick-mark')}>
    <CheckCircledIcon variant="success" />
  </View>
);

const styles = StyleSheet.create(({ spacing }) => ({ mark: { marginHorizontal: spacing['2xs'] } }));
