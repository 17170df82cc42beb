/*
 * Draws a loading view first and swaps it for the heavy component once a timer set after mounting
 * has fired. The swap happens once and is not undone while this stays mounted. Props other than
 * `component` and `loadingComponent` go to the heavy component.
 */
import {
  type ComponentProps,
  type ComponentType,
  type ReactElement,
  useEffect,
  useState,
} from 'react';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { commonStyles } from '../layout/commonStyles';
import { sizes } from '../theme/sizes';
import { Loader } from './Loader';

// biome-ignore lint/suspicious/noExplicitAny: any component will do, and its props are checked
type LazyLoaderProps<Component extends ComponentType<any>> = ComponentProps<Component> & {
  component: Component;
  loadingComponent?: ReactElement;
};

/** Lets the first frame of a screen be drawn before a heavy component. */
// biome-ignore lint/suspicious/noExplicitAny: as above
export function LazyLoader<Component extends ComponentType<any>>({
  component: Content,
  loadingComponent,
  ...props
}: LazyLoaderProps<Component>) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    // The effect runs after the loading view is committed, and even a delay of 0 moves the change
    // of state to a later task. Setting it during the first render would build `Content` at once.
    const timer = setTimeout(() => setIsReady(true), 0);
    // Drops the swap if the screen goes away first.
    return () => clearTimeout(timer);
  }, []);

  if (isReady) {
    // The cast is needed because TypeScript cannot prove that the props left over are exactly
    // those of the generic component.
    return (
      <View style={commonStyles.flex1}>
        <Content {...(props as ComponentProps<Component>)} />
      </View>
    );
  }
  return (
    <Animated.View entering={FadeIn} style={styles.loading}>
      {loadingComponent ?? <Loader />}
    </Animated.View>
  );
}

const styles = StyleSheet.create((theme) => ({
  loading: {
    alignItems: 'center',
    backgroundColor: theme.legacy.colors.appBackground,
    flex: 1,
    justifyContent: 'center',
    padding: sizes.md1,
  },
}));
