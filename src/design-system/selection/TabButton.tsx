import type { ReactElement, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { isEmpty } from '@/config/values/valueTests';
import { CheckedIndicatorIcon } from '../icons/CheckedIndicatorIcon';
import { gutters } from '../layout/gutters';
import { testProps } from '../layout/testProps';
import { LegacyText, type LegacyTextProps } from '../text/LegacyText';
import { radius } from '../theme/sizes';

export interface TabButtonProps extends Omit<PressableProps, 'children' | 'style'> {
  label?: string;
  /** Shown in place of the label. */
  customLabel?: ReactElement;
  labelProps?: LegacyTextProps;
  active?: boolean;
  showActiveOutline?: boolean;
  /** Holds over the background of an active tab too. */
  transparentBg?: boolean;
  size?: 'sm' | 'xs';
  showTick?: boolean;
  accessoryLeft?: ReactElement;
  accessoryRight?: ReactElement;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

export function TabButton({
  label,
  customLabel,
  labelProps,
  active,
  showActiveOutline,
  transparentBg,
  size = 'sm',
  showTick,
  accessoryLeft,
  accessoryRight,
  style,
  testID,
  ...rest
}: TabButtonProps) {
  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={Boolean(active)}
      style={[
        styles.tab,
        active && styles.tabActive,
        active && showActiveOutline && styles.tabActiveOutline,
        transparentBg && styles.transparent,
        size === 'sm' && styles.smPadding,
        size === 'xs' && styles.xsPadding,
        style,
      ]}
      {...testProps(testID)}
      {...rest}
    >
      {!isEmpty(accessoryLeft) && accessoryLeft}
      {isEmpty(customLabel) ? (
        <LegacyText
          color="textPrimary"
          variant="b3Regular"
          {...labelProps}
          {...testProps(testID && `${testID}-label`)}
        >
          {label}
        </LegacyText>
      ) : (
        customLabel
      )}
      {!isEmpty(accessoryRight) && accessoryRight}
      {showTick && (
        <View
          style={styles.checkedIndicator}
          {...testProps(testID && `${testID}-checked-indicator`)}
        >
          <CheckedIndicatorIcon />
        </View>
      )}
    </Pressable>
  );
}
TabButton.displayName = 'TabButton';

const styles = StyleSheet.create((theme) => ({
  tab: {
    ...gutters.sm2HPadding,
    alignItems: 'center',
    alignSelf: 'flex-start',
    backgroundColor: theme.legacy.colors.componentBackground,
    borderColor: theme.legacy.baseColors.transparent,
    borderRadius: radius.rd1,
    borderWidth: 1,
    flexDirection: 'row',
    position: 'relative',
    width: 'auto',
  },
  tabActive: { backgroundColor: theme.colors.main.bg.secondaryAlt },
  tabActiveOutline: { borderColor: theme.legacy.colors.primary },
  transparent: { backgroundColor: theme.legacy.baseColors.transparent },
  smPadding: gutters.sm2VPadding,
  xsPadding: gutters.xs2VPadding,
  checkedIndicator: { bottom: 0, position: 'absolute', right: 0 },
}));
