/*
 * Draws a link to another site as a row with icon, label, optional subtitle and an outward arrow.
 * A press goes to the given handler or, without one, to the function that opens external links.
 * The row shares its styles with the other resource entries but keeps no state and reports no
 * analytics event itself.
 */
import type { ComponentType } from 'react';
import { Pressable, View } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { ArrowOutwardIcon } from '@/design-system/icons/ArrowOutwardIcon';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { BsR, SmR } from '@/design-system/text/Text';
import { openExternalLink } from '@/shell/navigation/openExternalLink';
import { resourceStyles } from './resourceStyles';

interface SocialLinkProps {
  icon: ComponentType<IconProps>;
  label: string;
  subtitle?: string;
  testID: string;
  /**
   * Required here, unlike in the tile and the list row, since this component has no other target
   * to offer.
   */
  link: string;
  /** Without it the system opens the link. */
  handleResourcePress?: (link: string, openUrlExternally: boolean) => void;
  /**
   * Defaults to true, the reverse of the list row: a caller that wants a line below the entry has
   * to pass false.
   */
  disableBorder?: boolean;
  /** Before the arrow. */
  rightIconText?: string;
}

/** The way to the exchange's place on another site. */
export function SocialLink({
  icon: Icon,
  label,
  subtitle,
  testID,
  link,
  handleResourcePress = openExternalLink,
  disableBorder = true,
  rightIconText,
}: SocialLinkProps) {
  // One theme colour serves both the icon and the arrow, so the two change together with the
  // theme.
  const iconColor = useUnistyles().theme.colors.main.text.tertiary;
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => handleResourcePress(link, true)}
      style={[resourceStyles.socialLink, disableBorder && resourceStyles.withoutBorder]}
      {...testProps(testID)}
    >
      <View style={resourceStyles.socialLinkContent}>
        <View style={resourceStyles.socialLinkIcon}>
          <Icon color={iconColor} height={24} width={24} />
        </View>
        <View style={resourceStyles.socialLinkTextContainer}>
          <BsR style={gutters.xs1BMargin}>{label}</BsR>
          {subtitle && <SmR color="main.text.secondary">{subtitle}</SmR>}
        </View>
        {rightIconText && <SmR color="main.text.secondary">{rightIconText}</SmR>}
        <ArrowOutwardIcon color={iconColor} size="sm" />
      </View>
    </Pressable>
  );
}
