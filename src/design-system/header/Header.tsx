/*
 * Lays out a row of three parts: a button to leave the screen, the title, and an optional
 * accessory. The outer parts are equally wide and are drawn even when empty, which keeps the title
 * in the middle of the row. A press on the button runs the owner's handler or, without one, goes
 * back in the navigation.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { IconButton } from '../buttons/IconButton';
import { ArrowBackNewIcon } from '../icons/ArrowBackNewIcon';
import { CloseIcon } from '../icons/CloseIcon';
import { Box } from '../layout/Box';
import { commonStyles } from '../layout/commonStyles';
import { gutters } from '../layout/gutters';
import { LgSB, type TextProps } from '../text/Text';

interface HeaderCloseIconProps {
  /**
   * Without it a press does nothing; the fallback to going back belongs to `Header`.
   */
  handleCancel?: () => void;
  cancelIconType?: 'arrow' | 'close';
}

function HeaderCloseIcon({ handleCancel, cancelIconType }: HeaderCloseIconProps) {
  const { t } = useTranslation();
  const color = useUnistyles().theme.colors.main.text.primary;
  // One flag picks both label and icon, so what is read out matches what is drawn. Anything but
  // 'arrow', undefined included, gives the cross.
  const isArrow = cancelIconType === 'arrow';
  return (
    <IconButton
      accessibilityLabel={t(isArrow ? 'common:goBack' : 'common:close')}
      hitSlop={10}
      icon={isArrow ? <ArrowBackNewIcon color={color} /> : <CloseIcon color={color} size="sm" />}
      onPress={() => handleCancel?.()}
      testID="header-cancel-btn"
    />
  );
}

interface HeaderProps {
  /**
   * Tested for truth, so an empty text or 0 draws no title.
   */
  title?: ReactNode;
  /**
   * Can replace the colour; its `style` is added after the centring and doesn't discard it.
   */
  titleProps?: TextProps;
  /** In place of the title. */
  titleComponent?: ReactElement;
  /** Without it the button goes back one screen. */
  onCancel?: () => void;
  cancelIconType?: 'arrow' | 'close';
  /** Leaves the place of the button empty. */
  hideIcon?: boolean;
  /**
   * Pushed to the right edge of its part by an automatic left margin.
   */
  accessoryRight?: ReactElement;
  enableBorder?: boolean;
  /**
   * Comes last in the list, so it can override the height or the border.
   */
  style?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
}

/** The row with the title of a screen. */
export function Header({
  title,
  titleProps,
  titleComponent,
  onCancel,
  cancelIconType = 'close',
  hideIcon = false,
  accessoryRight,
  enableBorder = false,
  style,
  titleContainerStyle,
}: HeaderProps) {
  // Called even when `onCancel` is given, so the header needs a navigation context around it in
  // every case.
  const navigation = useNavigation();
  return (
    <Box
      role="heading"
      style={[styles.row, gutters.sm2HPadding, enableBorder && styles.border, style]}
    >
      <View style={styles.side}>
        {!hideIcon && (
          <HeaderCloseIcon
            cancelIconType={cancelIconType}
            handleCancel={typeof onCancel === 'function' ? onCancel : navigation.goBack}
          />
        )}
      </View>
      <View style={[styles.center, titleContainerStyle]}>
        {titleComponent ??
          (title ? (
            <LgSB
              color="main.text.primary"
              {...titleProps}
              style={[commonStyles.textCenter, titleProps?.style]}
            >
              {title}
            </LgSB>
          ) : null)}
      </View>
      <View style={styles.side}>{accessoryRight && <Box mLAuto>{accessoryRight}</Box>}</View>
    </Box>
  );
}
// Lets a screen use the button alone, as `Header.CloseIcon`.
Header.CloseIcon = HeaderCloseIcon;

/**
 * The shares add up to 1: of 360 points inside the padding, each side gets 72 and the title 216.
 */
const styles = StyleSheet.create((theme) => ({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    height: 54,
    justifyContent: 'space-between',
  },
  border: { borderBottomColor: theme.colors.divider.primary, borderBottomWidth: 1 },
  side: { alignItems: 'flex-start', flex: 0.2 },
  center: { flex: 0.6 },
}));
