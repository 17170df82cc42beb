/*
 * Draws an optional title, a message and a footer with one or two text buttons. It holds no state
 * and never hides itself: a press just calls the callback it was given, so the caller has to take
 * the panel away.
 */
import { Text, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { tFunc } from '@/config/texts/i18n';
import { FONTS } from '../theme/shellThemes';
import { LegacyButton } from './LegacyButton';

interface AlertProps {
  title?: string;
  /**
   * The padded body is drawn even when this is missing.
   */
  message?: string;
  /**
   * Without it the button is still drawn, but a press does nothing.
   */
  onConfirm?: () => void;
  onCancel?: () => void;
  /**
   * False takes the divider away with the button, so that confirm stands alone at the right end.
   */
  showCancelBtn?: boolean;
  /**
   * An empty string counts as missing, here and for `cancelText`, and gives the translated yes or
   * no.
   */
  confirmText?: string;
  cancelText?: string;
}

/** A question as a panel of its screen, not as a window over it. */
export const Alert = ({
  title,
  message,
  onConfirm,
  onCancel,
  showCancelBtn = true,
  confirmText,
  cancelText,
}: AlertProps) => (
  <View style={styles.panel}>
    <View style={styles.column}>
      {title && <Text style={styles.title}>{title}</Text>}
      <View style={styles.body}>
        <Text style={styles.message}>{message}</Text>
      </View>
      <View style={styles.footer}>
        {showCancelBtn && (
          <>
            <LegacyButton
              variant="text"
              text={cancelText || tFunc('common:no')}
              onPress={onCancel}
            />
            <View style={styles.separator} />
          </>
        )}
        <LegacyButton
          variant="text"
          text={confirmText || tFunc('common:yes')}
          onPress={onConfirm}
        />
      </View>
    </View>
  </View>
);

/**
 * The column takes 90% of the panel, so the lines under the title and over the footer stop short
 * of its edges.
 */
const styles = StyleSheet.create(({ legacy: { colors } }) => ({
  panel: {
    alignItems: 'center',
    backgroundColor: colors.componentBackground,
    borderRadius: 8,
    justifyContent: 'center',
  },
  column: { width: '90%' },
  title: {
    borderBottomColor: colors.separator,
    borderBottomWidth: 1,
    color: colors.textPrimary,
    fontFamily: FONTS.semiBold,
    fontSize: 18,
    height: 40,
    paddingVertical: 7,
    textAlign: 'center',
  },
  body: { padding: 30 },
  message: {
    color: colors.textPrimary,
    fontFamily: FONTS.regular,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'left',
  },
  footer: {
    borderTopColor: colors.separator,
    borderTopWidth: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
  },
  separator: { backgroundColor: colors.separator, height: '100%', width: 1.1 },
}));
