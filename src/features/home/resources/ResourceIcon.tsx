/*
 * Draws one pressable tile, a picture above a name cut to one line, and on a press reports the
 * analytics event before it runs the handler.
 */
import type { ComponentType } from 'react';
import { Pressable, View } from 'react-native';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { SmR } from '@/design-system/text/Text';
import { homeStyles } from '../homeStyles';

interface ResourceIconProps {
  icon: ComponentType;
  title: string;
  testID: string;
  mixpanelEvent?: string;
  mixpanelParams?: Record<string, unknown>;
  handleResourcePress?: () => void;
}

/** A quick link: a picture and a name. */
export function ResourceIcon(props: ResourceIconProps) {
  // The capital is needed: JSX takes a lower-case tag for a built-in element, not for a component
  // held in a variable.
  const { icon: Icon, title, testID, mixpanelEvent, mixpanelParams, handleResourcePress } = props;

  function press() {
    // Reporting comes first, so the event is sent even if the handler throws. Without an event
    // name nothing is reported, and the parameters are ignored.
    if (mixpanelEvent) trackEventOfUser(mixpanelEvent, mixpanelParams);
    handleResourcePress?.();
  }

  return (
    <Pressable
      accessibilityRole="button"
      onPress={press}
      style={homeStyles.resourceIcon}
      {...testProps(testID)}
    >
      <View style={PICTURE}>
        <Icon />
      </View>
      <SmR numberOfLines={1} style={gutters.xs2TMargin}>
        {title}
      </SmR>
    </Pressable>
  );
}

/** As high as the highest picture, so that all names stand on one line. */
const PICTURE = { height: 33, justifyContent: 'center' } as const;
