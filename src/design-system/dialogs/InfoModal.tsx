/*
 * Shows a text in a `Modal` with up to two text buttons in its footer. It keeps no state: the
 * buttons and the back button just call the handlers they were given, so the caller has to set
 * `isVisible` to false there.
 */
import { Text, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { FONTS } from '../theme/shellThemes';
import { LegacyButton } from './LegacyButton';
import { Modal } from './Modal';

/**
 * Spread onto `LegacyButton` as it is, so the field names have to match the props of that
 * component.
 */
interface DialogButton {
  text: string;
  onPress: () => void;
}

interface InfoModalProps {
  isVisible: boolean;
  /**
   * Takes the back button when there is no secondary one. With neither, the footer is left out and
   * the back button does nothing.
   */
  primary?: DialogButton;
  /** Stands left of the primary one and takes the back button. */
  secondary?: DialogButton;
  description?: string;
}

/** A message with one or two buttons. */
export function InfoModal({ isVisible, primary, secondary, description }: InfoModalProps) {
  const { theme } = useUnistyles();
  return (
    <Modal
      visible={isVisible}
      bgColor={theme.colors.main.bg.primary}
      onClose={(secondary ?? primary)?.onPress}
      footerElement={
        (primary || secondary) && (
          <View style={styles.footer}>
            {secondary && (
              <>
                <LegacyButton variant="text" customRootStyles={styles.button} {...secondary} />
                <View style={styles.separator} />
              </>
            )}
            {primary && (
              <LegacyButton variant="text" customRootStyles={styles.button} {...primary} />
            )}
          </View>
        )
      }
    >
      <Text style={styles.description}>{description}</Text>
    </Modal>
  );
}

/**
 * `flex: 1` shares the footer between the buttons, so a single one fills it.
 */
const styles = StyleSheet.create(({ legacy: { colors } }) => ({
  description: {
    color: colors.textPrimary,
    fontFamily: FONTS.regular,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'center',
  },
  footer: {
    borderTopColor: colors.separator,
    borderTopWidth: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
  },
  button: { flex: 1 },
  separator: { backgroundColor: colors.separator, height: '100%', width: 1 },
}));
