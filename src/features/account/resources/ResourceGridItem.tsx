/*
 * Draws one link as an icon above its label and hands a press to the screen. The tile doesn't
 * choose between link and native navigation: it passes both on, and the handler decides. An
 * analytics event follows if one is named.
 */
import { type ComponentType, memo } from 'react';
import { Pressable } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { trackEventOfUser } from '@/config/reporting/analytics';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { testProps } from '@/design-system/layout/testProps';
import { SmR } from '@/design-system/text/Text';
import { resourceStyles } from './resourceStyles';

/**
 * The tile is memoised and compares these props by identity, so a handler or params object created
 * anew on each render makes it draw again.
 */
export interface ResourceGridItemProps {
  icon: ComponentType<IconProps>;
  label: string;
  testID?: string;
  link?: string;
  openUrlExternally?: boolean;
  /** Takes the place of the link. */
  navigateNative?: () => void;
  handleResourcePress: (
    link?: string,
    openUrlExternally?: boolean,
    navigateNative?: () => void,
  ) => void;
  mixpanelEvent?: string;
  mixPanelParams?: Readonly<Record<string, unknown>>;
}

/** A link as a tile, four of which fill a row. */
export const ResourceGridItem = memo(function ResourceGridItem({
  icon: Icon,
  label,
  testID,
  link,
  openUrlExternally = false,
  navigateNative,
  handleResourcePress,
  mixpanelEvent,
  mixPanelParams,
}: ResourceGridItemProps) {
  const iconColor = useUnistyles().theme.colors.main.text.tertiary;

  function press() {
    handleResourcePress(link, openUrlExternally, navigateNative);
    // Comes after the handler, so a handler that throws leaves no event. The spread turns missing
    // params into an empty object.
    if (mixpanelEvent) trackEventOfUser(mixpanelEvent, { ...mixPanelParams });
  }

  return (
    <Pressable
      accessibilityRole="link"
      onPress={press}
      style={resourceStyles.resourceGridItem}
      {...testProps(testID)}
    >
      <Icon color={iconColor} />
      <SmR style={resourceStyles.resourceGridItemTitle}>{label}</SmR>
    </Pressable>
  );
});
