/*
 * Shows what the client displays while it loads, waits or has nothing to list: loaders, progress
 * rings, skeletons, empty states, pictures and the splash. Most samples are fixed. The exceptions
 * are one ring and the fading text, which share the progress state that the More button advances,
 * the splash, which reports its end into the name of its sample, and a picture that follows the
 * theme.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { Button } from '../buttons/Button';
import { AnimatedSplash } from '../feedback/AnimatedSplash';
import { AutoImage } from '../feedback/AutoImage';
import { CircularProgress } from '../feedback/CircularProgress';
import { Empty } from '../feedback/Empty';
import { FadeAnimation } from '../feedback/FadeAnimation';
import { images } from '../feedback/images';
import { Skeleton } from '../feedback/Skeleton';
import { LazyHOC } from '../rendering/LazyHOC';
import { Loader } from '../rendering/Loader';
import { BsR, SmR } from '../text/Text';
import { useIsDark } from '../theme/useIsDark';
import { Sample } from './Sample';

export function FeedbackGallery() {
  const { theme } = useUnistyles();
  // Goes from false to true once, when the splash calls onAnimationEnd, and nothing sets it back.
  // The splash stays mounted after that; only the name of the sample changes from 'running' to
  // 'ended', which makes the end of the animation visible as text.
  const [isSplashOver, setIsSplashOver] = useState(false);
  // More adds 25 and wraps at 125, so that the full ring is reached before it starts over: 25, 50,
  // 75, 100, then 125 % 125 = 0, then 25 again. The text in FadeAnimation is hidden at exactly 50,
  // so the first press hides it and the second brings it back. A different step has to land on 50
  // still, or the fade is never seen.
  const [progress, setProgress] = useState(25);
  // Picks between the dark and the light picture of the search sample, so switching the theme
  // swaps it.
  const isDark = useIsDark();
  return (
    <View style={{ gap: theme.spacing.md }}>
      <Sample name="Loader, with and without a title">
        <Loader title="Loading the products" />
        <Loader size="small" />
      </Sample>
      <Sample name="CircularProgress: 0, 25 (press for more), 50, 150 %">
        <View style={{ flexDirection: 'row', height: 80 }}>
          <CircularProgress text="60s" />
          <CircularProgress progress={progress} size={60} strokeWidth={4} text={`${progress}%`} />
          <CircularProgress progress={50} />
          <CircularProgress progress={150} text="0s" />
        </View>
        <Button
          onPress={() => setProgress((progress + 25) % 125)}
          testID="more-progress"
          title="More"
          variant="text"
        />
      </Sample>
      <Sample name="FadeAnimation, hidden and back with the ring above">
        <FadeAnimation visible={progress !== 50}>
          <BsR>Hidden at 50 %</BsR>
        </FadeAnimation>
      </Sample>
      <Sample name="Skeleton">
        <Skeleton />
        <Skeleton.SkeletonSpacer />
        <Skeleton height={14} width="40%" />
      </Sample>
      <Sample name="Skeleton.Card">
        <Skeleton.Card count={2} height={20} testID="card-skeleton" />
      </Sample>
      <Sample name="Skeleton.CardLight">
        <Skeleton.CardLight count={2} height={40} testID="light" />
      </Sample>
      <Sample name="LazyHOC, long since there">
        <LazyHOC>
          <BsR>Shown after 20 ms</BsR>
        </LazyHOC>
      </Sample>
      <Sample name="Empty, with a text and with an element">
        <Empty emptyText="No open positions" imgSource={images.NoDataImg} testID="positions" />
        <Empty
          customEmptyText={<BsR style={{ textAlign: 'center' }}>Nothing is named "XYZUSD"</BsR>}
          emptyText="never shown"
          imgSource={isDark ? images.NoResultsImgDark : images.NoResultsImgLight}
          testID="search"
        />
      </Sample>
      <Sample name="AutoImage: all pictures, and the first in another size">
        <View style={{ alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          <AutoImage source={images.AadharImg} style={{ height: 32, width: 48 }} />
          {Object.entries(images).map(([name, source]) => (
            <AutoImage key={name} source={source} testID={name} />
          ))}
        </View>
      </Sample>
      <Sample name={`AnimatedSplash, ${isSplashOver ? 'ended' : 'running'}`}>
        <View style={{ height: 160 }}>
          <AnimatedSplash onAnimationEnd={() => setIsSplashOver(true)} />
        </View>
      </Sample>
      <Sample name="AutoImage from an address: the size comes with it">
        <AutoImage source={{ uri: REMOTE }} testID="remote-image" />
        <SmR>The line below it</SmR>
      </Sample>
    </View>
  );
}

/**
 * The picture is held in the address itself, so the uri sample loads without a network. The
 * component above may use this constant because it reads it only when it renders, after the whole
 * module has run.
 */
const REMOTE =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAADAAAAAQCAIAAADfzGvmAAAAJElEQVR42mP4l8M0qBDDqINGHTTqoFEHjTpo1EGjDhp1EH0RAD84RD3OMkzXAAAAAElFTkSuQmCC';
