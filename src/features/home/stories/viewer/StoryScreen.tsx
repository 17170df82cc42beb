/*
 * Plays the stories slide by slide and turns touches, swipes, the back button and the end of a
 * slide's time into moves or a close. The position lives in the story store: each move writes it
 * there, and the screen draws the slide it points to. The viewer keeps which pictures have come
 * and what halts the clock. Progress is reported from here through useStoryProgress, once a
 * picture is loaded and again on closing.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { FadeIn } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { useShallow } from 'zustand/react/shallow';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { isIOS } from '@/config/layout/platformValues';
import { trackEventOfUser } from '@/config/reporting/analytics';
import type { Story, StorySlide } from '@/data/api/content/stories';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { testProps } from '@/design-system/layout/testProps';
import { backButton } from '@/platform/back-button';
import { StoryShareBottomSheet } from '../sharing/StoryShareBottomSheet';
import { shareAnywhere } from '../sharing/shareSlide';
import { positionAfter, positionBefore, type StoryPosition, storyAt } from '../storyPosition';
import { useStoryStore } from '../storyStore';
import { ProgressBars } from './ProgressBars';
import { ScreenEdges } from './ScreenEdges';
import { SlidePicture } from './SlidePicture';
import { StoryCTA } from './StoryCTA';
import { StoryHeader } from './StoryHeader';
import { useStoryProgress } from './useStoryProgress';
import { useSwipes } from './useSwipes';

/**
 * Gives undefined for a missing position as well as for an index outside the list, so callers need
 * only one check.
 */
const slideAt = (stories: readonly Story[], position: StoryPosition | undefined) =>
  position && stories[position.currentStoryIndex]?.slides[position.currentSlideIndex];

/** The stories over the whole home screen. */
export function StoryScreen() {
  const stories = useStoryStore((state) => state.stories);
  // The selector builds a new object each time; without the shallow comparison each would count as
  // a change, even with both indexes the same.
  const position = useStoryStore(
    useShallow(({ currentSlideIndex, currentStoryIndex }) => ({
      currentSlideIndex,
      currentStoryIndex,
    })),
  );
  const story = stories[position.currentStoryIndex];
  const slide = slideAt(stories, position);
  return story && slide ? (
    <Viewer story={story} slide={slide} next={slideAt(stories, positionAfter(stories, position))} />
  ) : null;
}
StoryScreen.displayName = 'StoryScreen';

interface ViewerProps {
  story: Story;
  slide: StorySlide;
  /**
   * Mounted behind the current slide to load early; undefined when no position follows.
   */
  next: StorySlide | undefined;
}

function Viewer({ story, slide, next }: ViewerProps) {
  const { t } = useTranslation();
  const isSharing = useStoryStore(({ isShareBottomSheetOpen }) => isShareBottomSheetOpen);
  const isActive = useDeviceDetailsStore(({ appState }) => appState === 'active');
  const isFocused = useIsFocused();
  // Ids of slides whose picture has come. They are kept here and not in SlidePicture, because a
  // slide loaded while it waited behind must count as loaded the moment it comes forward: its
  // Image stays mounted and does not call onLoad again.
  const [loaded, setLoaded] = useState<ReadonlySet<number>>(new Set());
  const [isHeld, setIsHeld] = useState(false);
  /** Behind a page or a dialog that was opened from here. */
  const [isWaiting, setIsWaiting] = useState(false);
  const isLoaded = loaded.has(slide.slide_id);
  // The clock runs only when nothing speaks against it. Any one of these halts it, and RunningBar
  // keeps the time that is left.
  const isRunning = isLoaded && isActive && isFocused && !isSharing && !isHeld && !isWaiting;

  const { slideStarted, closed } = useStoryProgress();
  useEffect(() => {
    // Waits for the picture, so that a slide the reader could not see is not reported as begun.
    if (isLoaded) void slideStarted(story, slide);
  }, [isLoaded, slideStarted, story, slide]);

  const close = useLatestCallback(() => {
    useStoryStore.setState({ isShareBottomSheetOpen: false, showStory: false });
    // Not awaited, since closed catches its own failures. A slide whose picture has not come is
    // left out of the report, but the list of progress is still fetched again.
    void closed(story, isLoaded ? slide : undefined);
  });
  function goTo(position: StoryPosition | undefined) {
    // With nowhere to go the viewer stays where it is, as when goBack finds nothing before the
    // first slide.
    if (position) useStoryStore.setState(position);
  }
  function goOn() {
    // Read from the store at the moment of the call, so that the step is counted from the position
    // of that moment and not from the last render.
    const { stories, ...position } = useStoryStore.getState();
    const after = positionAfter(stories, position);
    // The same path serves a press and the end of a slide's time, so the viewer also closes by
    // itself after the last slide.
    if (after) goTo(after);
    else close();
  }
  function goBack() {
    const { stories, ...position } = useStoryStore.getState();
    goTo(positionBefore(stories, position));
  }
  // Keeps a swipe from also counting as a press. It is cleared when a finger goes down, set when
  // the swipe starts, and asked when the press arrives. A ref gives the new value at once, without
  // waiting for a render.
  const isSwiping = useRef(false);
  const { gesture, followFinger } = useSwipes({
    onStart() {
      isSwiping.current = true;
    },
    onDown: close,
    onSideways(step) {
      const { stories, currentStoryIndex } = useStoryStore.getState();
      // A swipe moves by whole stories: from story 2, a step of 1 asks for story 3, whichever
      // slide was on show.
      goTo(storyAt(stories, currentStoryIndex + step));
    },
  });

  const goBackOut = useLatestCallback(() => {
    // The share sheet lies on top, so the first press of the back button closes it and only the
    // next one closes the stories.
    if (isSharing) useStoryStore.getState().setIsShareBottomSheetOpen(false);
    else close();
    return true;
  });
  // Runs at each return of focus, and the subscription ends when the focus goes. Without
  // useCallback it would run after each render and end a wait that had only just begun.
  useFocusEffect(
    useCallback(() => {
      setIsWaiting(false);
      return backButton.subscribe(goBackOut);
    }, [goBackOut]),
  );

  const ids = { slide_id: slide.slide_id, story_id: story.story_id };
  async function share() {
    trackEventOfUser(MixPanelEventNames.STORY_SHARE_INITIATED, ids);
    // Here the app's own sheet opens and isSharing halts the clock. On iOS that flag stays unset,
    // so isWaiting has to halt it until shareAnywhere is done.
    if (!isIOS) return useStoryStore.getState().setIsShareBottomSheetOpen(true);
    setIsWaiting(true);
    await shareAnywhere(story, slide);
    setIsWaiting(false);
  }
  function pressClose() {
    trackEventOfUser(MixPanelEventNames.STORY_CLOSED, ids);
    close();
  }

  // Shared by both zones. Pressable leaves out onPress after a long press only if it has a handler
  // for long presses, which is why an empty one is given.
  const touch = {
    onLongPress: stayHere,
    onPressIn() {
      isSwiping.current = false;
      setIsHeld(true);
      // A link that does not take the focus from this screen brings no focus event back, so a
      // touch on the story ends the wait too.
      setIsWaiting(false);
    },
    onPressOut: () => setIsHeld(false),
  };
  // Both are keyed by slide id, so the waiting picture keeps its loaded Image when it becomes the
  // current one.
  const pictures = next ? [slide, next] : [slide];

  return (
    <GestureDetector gesture={gesture} touchAction="none">
      <Animated.View
        accessibilityViewIsModal
        entering={FadeIn.duration(150)}
        style={[StyleSheet.absoluteFill, followFinger]}
        testID="story-viewer"
      >
        <View style={styles.ground}>
          <View style={styles.zones}>
            <Pressable
              {...touch}
              accessibilityLabel={t('common:previous')}
              accessibilityRole="button"
              onPress={() => isSwiping.current || goBack()}
              style={styles.back}
              {...testProps('previous-slide')}
            />
            <Pressable
              {...touch}
              accessibilityLabel={t('common:next')}
              accessibilityRole="button"
              onPress={() => isSwiping.current || goOn()}
              style={styles.on}
              {...testProps('next-slide')}
            />
          </View>
          <ProgressBars
            key={story.story_id}
            currentIndex={story.slides.indexOf(slide)}
            isRunning={isRunning}
            onEnd={goOn}
            slides={story.slides}
          />
          <StoryHeader onClose={pressClose} onShare={share} title={story.title} />
          <View pointerEvents="box-none" style={styles.picture}>
            {pictures.map(({ image_url, slide_id }) => (
              <SlidePicture
                key={slide_id}
                address={image_url}
                isInFront={slide_id === slide.slide_id}
                isLoaded={loaded.has(slide_id)}
                onLoad={() => setLoaded((ids) => new Set(ids).add(slide_id))}
                testID={`slide-${slide_id}`}
              />
            ))}
          </View>
          <View pointerEvents="box-none" style={styles.action}>
            <StoryCTA onLeave={() => setIsWaiting(true)} story={story} />
          </View>
        </View>
        {isSharing && <StoryShareBottomSheet slide={slide} story={story} />}
        {isFocused && <ScreenEdges isSharing={isSharing} />}
      </Animated.View>
    </GestureDetector>
  );
}

/** A finger that has held the slide for a while does not ask for the next one. */
function stayHere() {}

/**
 * Going back has a third of the width and going on two thirds: 130 and 260 points of 390. On a
 * screen 800 high the picture is 400 high and about 286 wide. The action sits 55 above the bottom
 * with insets of 50 at the top and 20 at the bottom, and 25 with insets of 24 and 48.
 */
const styles = StyleSheet.create(({ colors: { main } }, { insets, screen }) => ({
  ground: { backgroundColor: main.bg.primary, flex: 1 },
  zones: { ...StyleSheet.absoluteFillObject, flexDirection: 'row' },
  back: { flex: 1 },
  on: { flex: 2 },
  // The height leads, so that the picture is whole: half a phone is never too high for its width.
  picture: { alignSelf: 'center', aspectRatio: 5 / 7, height: screen.height / 2 },
  action: {
    alignItems: 'center',
    // Counted from the edge of the window, but never on the system's buttons.
    bottom: Math.max(0, insets.top - insets.bottom) + 25,
    position: 'absolute',
    width: '100%',
  },
}));
