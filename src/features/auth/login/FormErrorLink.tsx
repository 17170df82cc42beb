/*
 * Renders an error sentence with a pressable part in the middle. The three parts are nested in one
 * outer text, so they flow and wrap as a single sentence.
 */
import { StyleSheet } from 'react-native-unistyles';
import { testProps } from '@/design-system/layout/testProps';
import { SmSB } from '@/design-system/text/Text';

interface FormErrorLinkProps {
  /**
   * The parts are joined without a space between them, so the strings must bring their own.
   */
  prefix: string;
  callToAction: string;
  suffix: string;
  onPress: () => void;
  testID: string;
}

/** An error that names its way out. */
export const FormErrorLink = ({
  prefix,
  callToAction,
  suffix,
  onPress,
  testID,
}: FormErrorLinkProps) => (
  <SmSB color="negative.text.primary" style={styles.line} {...testProps(testID)}>
    <SmSB color="negative.text.primary" {...testProps(`${testID}-prefix`)}>
      {prefix}
    </SmSB>
    <SmSB
      accessibilityRole="link"
      color="brand.text.primary"
      onPress={onPress}
      {...testProps(`${testID}-cta`)}
    >
      {callToAction}
    </SmSB>
    <SmSB color="negative.text.primary" {...testProps(`${testID}-suffix`)}>
      {suffix}
    </SmSB>
  </SmSB>
);

const styles = StyleSheet.create(({ spacing }) => ({ line: { marginTop: spacing['2xs'] } }));
