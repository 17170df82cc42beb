/*
 * Builds placeholders for loading content: a single shimmering block, a card of several, and a
 * lighter list of plain views without animation. `Skeleton` fills in the default size and leaves
 * the drawing to `ShimmerBlock`; the card repeats it with a spacer below each block. The variants
 * hang on `Skeleton` as properties, so one import reaches them.
 */
import { Fragment } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ColorScheme } from '@/config/environment/designNames';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { useLocalStorage } from '@/data/api/environment/useLocalStorage';
import { commonStyles } from '../layout/commonStyles';
import { gutters } from '../layout/gutters';
import { radius, sizes } from '../theme/sizes';
import { ShimmerBlock, type ShimmerBlockProps } from './ShimmerBlock';

/**
 * Worked out once when the module loads: a screen of 390 gives 350, and a later change of the
 * window does not alter it.
 */
const WIDTH = SCREEN_WIDTH - 40;
const HEIGHT = 70;

/** Holds the place of what is still loading. */
export const Skeleton = ({
  width = WIDTH,
  height = HEIGHT,
  ...rest
}: Partial<ShimmerBlockProps>) => <ShimmerBlock width={width} height={height} {...rest} />;

/**
 * The default also covers an explicit undefined, so `SkeletonCard` can pass on a missing `spacing`
 * as it is. The same holds for its `width` and `height` in `Skeleton`.
 */
const SkeletonSpacer = ({ height = sizes.md1 }: { height?: number }) => <View style={{ height }} />;

interface SkeletonListProps {
  count?: number;
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface SkeletonCardProps extends SkeletonListProps {
  /** Below each block. */
  spacing?: number;
}

function SkeletonCard({ count = 3, width, height, spacing, style, testID }: SkeletonCardProps) {
  const [theme] = useLocalStorage<string>(STORAGE_KEYS.THEME, ColorScheme.IND_DARK);
  // Any value other than `IND_DARK` counts as light.
  const colorMode = theme === ColorScheme.IND_DARK ? 'dark' : 'light';
  // `styles.card` comes after `style`, so a caller cannot change the background of the card.
  return (
    <View style={[commonStyles.flex1, gutters.sm1VPadding, style, styles.card]} testID={testID}>
      {listOf(count).map((index) => (
        <Fragment key={index}>
          <Skeleton colorMode={colorMode} height={height} width={width} />
          <SkeletonSpacer height={spacing} />
        </Fragment>
      ))}
    </View>
  );
}

/** Blocks that stand still, for long lists. `style` goes to each of them. */
function SkeletonCardLight({
  count = 3,
  width = WIDTH,
  height = HEIGHT,
  style,
  testID = 'list',
}: SkeletonListProps) {
  // Here `style` comes last and can replace the size, the colour and the radius of a block.
  return (
    <View style={commonStyles.flex1} testID={`${testID}-skeleton-light`}>
      {listOf(count).map((index) => (
        <View key={index} style={[gutters.sm1VMargin, styles.block, { height, width }, style]} />
      ))}
    </View>
  );
}

/**
 * A count of 3 gives 0, 1, 2, and 0 gives no blocks. The indexes can serve as keys because the
 * blocks are alike and never change places.
 */
const listOf = (count: number) => Array.from({ length: count }, (_, index) => index);

Skeleton.Card = SkeletonCard;
Skeleton.CardLight = SkeletonCardLight;
Skeleton.SkeletonSpacer = SkeletonSpacer;

const styles = StyleSheet.create((theme) => ({
  card: { backgroundColor: theme.colors.main.bg.surfaceAlt },
  block: { backgroundColor: theme.colors.main.bg.subSurface, borderRadius: radius.rd1 },
}));
