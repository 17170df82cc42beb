/*
 * Draws one link as a full-width row: icon, label with an optional subtitle, and a chevron or
 * another item at the right end. A press passes the possible targets to the screen's handler,
 * which picks one, and then reports the analytics event if there is one. Border and text layout
 * come from the styles shared with the tiles and social links.
 */
import { type ComponentType, memo, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { ChevronRightIcon } from '@/design-system/icons/ChevronRightIcon';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { BsR, SmR } from '@/design-system/text/Text';
import { resourceStyles } from './resourceStyles';

export interface ResourceListItemProps {
  icon: ComponentType<IconProps>;
  label: string;
  subtitle?: string;
  testID?: string;

  /** Where the row leads. The screen knows what to do with it. */
  link?: string;
  /**
   * Left out, it reaches the handler as false, not as undefined.
   */
  openUrlExternally?: boolean;
  navigateTo?: string;
  redirectLink?: string;
  /**
   * The arguments go by position, and three of the four are optional strings or follow one.
   * Swapping `navigateTo` and `redirectLink` would still compile.
   */
  handleResourcePress: (
    link?: string,
    openUrlExternally?: boolean,
    navigateTo?: string,
    redirectLink?: string,
  ) => void;
  mixpanelEvent?: string;
  mixPanelParams?: Readonly<Record<string, unknown>>;

  /** In place of the chevron. */
  rightIconItem?: ReactNode;
  /**
   * For a row that needs no line below it, such as the last of a group. The border is drawn unless
   * this is set.
   */
  disableBorder?: boolean;
}

/** A link over the whole width. */
export const ResourceListItem = memo(function ResourceListItem({
  icon: Icon,
  label,
  subtitle,
  testID,
  link,
  openUrlExternally = false,
  navigateTo,
  redirectLink,
  handleResourcePress,
  mixpanelEvent,
  mixPanelParams,
  rightIconItem,
  disableBorder = false,
}: ResourceListItemProps) {
  const iconColor = useUnistyles().theme.colors.main.text.tertiary;

  function press() {
    handleResourcePress(link, openUrlExternally, navigateTo, redirectLink);
    // Tracking is independent of the target: a row with an event but no link still reports its
    // press.
    if (mixpanelEvent) trackEventOfUser(mixpanelEvent, { ...mixPanelParams });
  }

  return (
    <Pressable
      accessibilityRole="link"
      onPress={press}
      style={[resourceStyles.resourceItem, disableBorder && resourceStyles.withoutBorder]}
      {...testProps(testID)}
    >
      <View style={resourceStyles.resourceItemContent}>
        <Icon color={iconColor} height={24} width={24} />
        <View style={resourceStyles.resourcesItemTextContainer}>
          <BsR>{label}</BsR>
          {subtitle && (
            <SmR color="main.text.secondary" style={gutters.xs1TMargin}>
              {subtitle}
            </SmR>
          )}
        </View>
      </View>
      {rightIconItem ?? <ChevronRightIcon color={iconColor} />}
    </Pressable>
  );
});
