/*
 * Shows a story's link as a text button, with a logo if there is one, and opens its address in the
 * app's navigation. The address may be a full one or a path, which is completed from the web app's
 * base before it is handed on.
 */
import { Image } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { absolute_base } from '@/config/web-app/links';
import type { Story } from '@/data/api/content/stories';
import { Button } from '@/design-system/buttons/Button';
import { AngleRightIcon } from '@/design-system/icons/AngleRightIcon';
import { Flex } from '@/design-system/layout/Flex';
import { LgSB } from '@/design-system/text/Text';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';

interface StoryCTAProps {
  story: Story;
  /** The story waits behind the page that opens. */
  onLeave: () => void;
}

/** The way from a story to what it is about. */
export function StoryCTA({ story, onLeave }: StoryCTAProps) {
  const { cta_label: label, cta_logo_url: logo, cta_url: address, story_id } = story;
  const color = useUnistyles().theme.colors.brand.text.primary;
  const { customNavigate } = useCustomNavigation();
  // An empty label or address hides the button just as a missing one does. The return must stay
  // below the hooks, which have to run in the same number at each render.
  if (!label || !address) return null;

  const press = () => {
    // Comes before the navigation, so that the slide's clock is already halted when the other page
    // opens.
    onLeave();
    trackEventOfUser(MixPanelEventNames.STORY_REDIRECTION_CLICKED, { story_id });
    // A path such as /markets gets the host of absolute_base; an address with its own host keeps
    // it.
    customNavigate({ route: fullAddress(address) });
  };
  return (
    <Button
      borderLess
      hitSlop={20}
      icon={logo ? <Image source={{ uri: logo }} style={LOGO} /> : undefined}
      onPress={press}
      testID="story-cta"
      title={
        <Flex alignItems="center">
          <LgSB color="brand.text.primary">{label}</LgSB>
          <AngleRightIcon color={color} />
        </Flex>
      }
      variant="text"
    />
  );
}
StoryCTA.displayName = 'StoryCTA';

/** Pages of the exchange may be named by their path alone. */
const fullAddress = (address: string) =>
  URL.canParse(address, absolute_base) ? new URL(address, absolute_base).href : address;

const LOGO = { height: 24, width: 24 };
