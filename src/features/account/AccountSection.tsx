/*
 * Lays out a card with an optional heading line above its content. The heading holds the title, a
 * subtitle and an action button, and rightChildren stands beside it. The content box wraps its
 * children, as a column or as a row, and styles from the caller are applied last so that they win
 * over the defaults.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { SmSB } from '@/design-system/text/Text';
import { accountStyles } from './accountStyles';

interface AccountSectionProps {
  /**
   * Carries the heading: without it the subtitle and the action button are left out too, even when
   * they are given. rightChildren does not depend on it.
   */
  title?: string;
  subTitle?: string;
  /** Shown with its press handler only. */
  actionButtonTitle?: string;
  handleActionButtonPress?: () => void;
  /** At the right of the heading. */
  rightChildren?: ReactNode;
  /**
   * When false, the children stand side by side and wrap onto a new line where the width runs out.
   */
  isVertical?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card of rows, with or without a heading. */
export const AccountSection = memo(function AccountSection({
  title,
  subTitle,
  actionButtonTitle,
  handleActionButtonPress,
  rightChildren,
  isVertical = true,
  headerStyle,
  titleStyle,
  contentStyle,
  style,
  children,
}: AccountSectionProps) {
  return (
    <View style={[accountStyles.sectionContainer, style]}>
      <View style={[styles.header, headerStyle]}>
        {title && (
          <View style={[styles.heading, gutters.sm1BPadding]}>
            <SmSB color="main.text.secondary" style={titleStyle}>
              {title}
            </SmSB>
            {subTitle && (
              <SmSB style={[accountStyles.sectionSubTitle, styles.subTitle]} truncate>
                {subTitle}
              </SmSB>
            )}
            {actionButtonTitle && handleActionButtonPress && (
              <Pressable
                accessibilityRole="button"
                hitSlop={10}
                onPress={handleActionButtonPress}
                style={gutters.xs2HPadding}
                {...testProps('account-section-action')}
              >
                <SmSB color="brand.text.primary">{actionButtonTitle}</SmSB>
              </Pressable>
            )}
          </View>
        )}
        {rightChildren}
      </View>
      <View
        style={[accountStyles.sectionContent, styles.rows, !isVertical && styles.row, contentStyle]}
      >
        {children}
      </View>
    </View>
  );
});

/**
 * The subtitle may shrink, so a long account name is cut off rather than pushing the action button
 * out of the heading. The heading takes 0.7 of the line, which leaves room for rightChildren.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row' },
  heading: { alignItems: 'center', flex: 0.7, flexDirection: 'row' },
  subTitle: { flexShrink: 1 },
  rows: { flexWrap: 'wrap' },
  row: { flexDirection: 'row' },
});
