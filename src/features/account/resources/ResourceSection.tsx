import { memo, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { SmSB } from '@/design-system/text/Text';
import { radius } from '@/design-system/theme/sizes';
import { resourceStyles } from './resourceStyles';

interface ResourceSectionProps {
  title?: string;
  /** Any name rounds the corners of the frame; the colour stays that of all sections. */
  backgroundColor?: string;
  /** Otherwise the entries fill rows. */
  isVertical?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A group of links, with or without a heading. */
export const ResourceSection = memo(function ResourceSection({
  title,
  backgroundColor,
  isVertical = true,
  style,
  contentStyle,
  children,
}: ResourceSectionProps) {
  return (
    <View style={[resourceStyles.sectionContainer, backgroundColor && styles.rounded, style]}>
      {title && (
        <SmSB color="main.text.secondary" style={resourceStyles.sectionTitle}>
          {title}
        </SmSB>
      )}
      <View style={[resourceStyles.sectionContent, !isVertical && styles.grid, contentStyle]}>
        {children}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  rounded: { borderRadius: radius.rd8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
