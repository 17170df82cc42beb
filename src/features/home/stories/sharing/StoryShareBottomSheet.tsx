/*
 * Lays a dimmed backdrop and a panel of app buttons over a slide. A press passes the app's id with
 * the story and slide to shareToApp, and the pressed button shows a spinner until that promise
 * settles. The sheet never reads the flag that opens it: backdrop and cross only set
 * isShareBottomSheetOpen to false in the store, as shareToApp does after a success, so whatever
 * renders the sheet has to follow that flag.
 */
import { type ComponentType, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable, View } from 'react-native';
import Animated, { FadeIn, FadeOut, SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import type { Story, StorySlide } from '@/data/api/content/stories';
import { IconButton } from '@/design-system/buttons/IconButton';
import { CrossIcon } from '@/design-system/icons/CrossIcon';
import { testProps } from '@/design-system/layout/testProps';
import { LgSB, SmR } from '@/design-system/text/Text';
import { useStoryStore } from '../storyStore';
import {
  FacebookCircleIcon,
  InstagramCircleIcon,
  TelegramCircleIcon,
  TwitterCircleIcon,
  WhatsAppCircleIcon,
} from './appIcons';
import type { ShareTarget } from './nativeStoryShare';
import { shareToApp } from './shareSlide';

/**
 * The order here is the order on screen. Each id must be a key of sharedApps.json, which the
 * ShareTarget type enforces; it also serves as React key, as the end of the test id and as the
 * channel in the analytics event.
 */
const TARGETS: readonly { id: ShareTarget; label: string; Icon: ComponentType }[] = [
  { id: 'whatsapp', label: 'WhatsApp', Icon: WhatsAppCircleIcon },
  { id: 'twitter', label: 'Twitter', Icon: TwitterCircleIcon },
  { id: 'instagram', label: 'Instagram', Icon: InstagramCircleIcon },
  { id: 'telegram', label: 'Telegram', Icon: TelegramCircleIcon },
  { id: 'facebook', label: 'Facebook', Icon: FacebookCircleIcon },
];

/**
 * Reads the store at the time of the press, so it needs no hook and can be shared by the backdrop
 * and the cross.
 */
const close = () => useStoryStore.getState().setIsShareBottomSheetOpen(false);

/** Lies over the slide that goes to one of the apps. */
export function StoryShareBottomSheet({ story, slide }: { story: Story; slide: StorySlide }) {
  const { t } = useTranslation();
  const { colors } = useUnistyles().theme;
  return (
    <View style={StyleSheet.absoluteFill} accessibilityViewIsModal>
      <Animated.View entering={FadeIn} exiting={FadeOut} style={StyleSheet.absoluteFill}>
        <Pressable
          accessibilityLabel={t('common:close')}
          accessibilityRole="button"
          onPress={close}
          style={styles.backdrop}
          testID="share-backdrop"
        />
      </Animated.View>
      <Animated.View entering={SlideInDown} exiting={SlideOutDown} style={styles.panel}>
        <View style={styles.heading}>
          <LgSB>Share via</LgSB>
          <IconButton
            accessibilityLabel={t('common:close')}
            hitSlop={8}
            icon={<CrossIcon color={colors.main.text.primary} />}
            onPress={close}
            style={styles.cross}
            testID="close-share-bottom-sheet"
          />
        </View>
        <View style={styles.targets}>
          {TARGETS.map(({ id, ...look }) => (
            <Target key={id} onPress={() => shareToApp(id, story, slide)} testID={id} {...look} />
          ))}
        </View>
      </Animated.View>
    </View>
  );
}
StoryShareBottomSheet.displayName = 'StoryShareBottomSheet';

interface TargetProps {
  Icon: ComponentType;
  label: string;
  /**
   * Must settle without rejecting, since press has no catch: after a rejection the button would
   * stay disabled. shareToApp meets this by handling its errors itself.
   */
  onPress: () => Promise<void>;
  testID: string;
}

/** The picture is fetched first, which can take a moment. */
function Target({ Icon, label, onPress, testID }: TargetProps) {
  const { main } = useUnistyles().theme.colors;
  // Kept by each button for itself, so the other apps stay pressable while one is waiting.
  const [isBusy, setIsBusy] = useState(false);
  async function press() {
    // Set before the wait, so that the button is disabled and a second tap doesn't start the same
    // share again.
    setIsBusy(true);
    await onPress();
    setIsBusy(false);
  }
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={press}
      style={styles.target}
      {...testProps(`share-to-${testID}`)}
    >
      <View style={isBusy && styles.waiting}>
        <Icon />
      </View>
      {isBusy && <ActivityIndicator color={main.text.primary} style={styles.spinner} />}
      <SmR numberOfLines={1}>{label}</SmR>
    </Pressable>
  );
}

/**
 * The five targets share the row equally through flex: 1. The spinner is taken out of the flow and
 * is 37 high, the same as the icons, so it sits over the faded icon and leaves the label where it
 * was. The cross is positioned absolutely too, which keeps the heading centred in the full width.
 */
const styles = StyleSheet.create(({ colors: { main }, cornerRadius, spacing }) => ({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.2)', flex: 1 },
  panel: {
    backgroundColor: main.bg.surface,
    borderTopLeftRadius: cornerRadius['2xl'],
    borderTopRightRadius: cornerRadius['2xl'],
    bottom: 0,
    gap: spacing['2xl'],
    minHeight: '25%',
    padding: 16,
    position: 'absolute',
    width: '100%',
  },
  heading: { alignItems: 'center', justifyContent: 'center' },
  cross: { position: 'absolute', right: 0 },
  targets: { flexDirection: 'row' },
  target: { alignItems: 'center', flex: 1, gap: spacing.xs },
  waiting: { opacity: 0.3 },
  spinner: { height: 37, position: 'absolute', top: 0 },
}));
