/*
 * Draws a speech bubble beside an anchor view, in a layer over all screens. `Tooltip` wraps the
 * anchor and hands `Bubble` to `TopLayer`, which draws it elsewhere in the tree, so shared refs
 * and `stayOpen` tie the two together. `Bubble` measures the layer, the anchor and then its own
 * width, and stays transparent until it has all three. A touch schedules a close, and `stayOpen`
 * cancels it if the touch was on the anchor or in the bubble.
 */
import { clamp } from 'es-toolkit/math/clamp';
import { type ReactNode, type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { backButton } from '@/platform/back-button';
import { touchStarts } from '../screen/touchStarts';
import { sizes } from '../theme/sizes';
import { TopLayer } from './TopLayer';

/** Between the bubble and the edges of the screen. */
const MARGIN = 8;
/**
 * Side of the arrow's square. Its centre lies on the bubble's edge and a corner is 12 / 1.414,
 * about 8.5, away; the bubble keeps that distance, so the tip just meets the anchor.
 */
const ARROW_SIZE = 12;
/** Half of a square that stands on its corner. */
const ARROW_REACH = ARROW_SIZE / Math.SQRT2;

interface BubbleProps {
  tooltipContent: ReactNode;
  /** The back button or, unless switched off, a touch beside the tooltip, which does what it is meant for. */
  onClose?: () => void;
  placement?: 'top' | 'bottom';
  closeOnBackgroundInteraction?: boolean;
  disableShadow?: boolean;
  tooltipStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** Where `contentStyle` has a colour of its own. */
  arrowColor?: string;
  accessible?: boolean;
}

interface TooltipProps extends BubbleProps {
  isVisible: boolean;
  /** What the tooltip points at. It can still be pressed. */
  children?: ReactNode;
}

/**
 * A speech bubble over all screens. Touches go through it, but for what can be pressed in it: it may
 * appear over a button just when the user presses that.
 */
export function Tooltip({ isVisible, children, ...bubble }: TooltipProps) {
  const anchor = useRef<View>(null);
  // The pending close: `Bubble` sets the timer, `stayOpen` clears it.
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Called after the root has heard of the touch. */
  const stayOpen = () => {
    clearTimeout(closing.current);
    // False declines the touch, so it still reaches the button inside.
    return false;
  };
  // `collapsable={false}` keeps a native view behind the ref; one that was flattened away could
  // not be measured.
  return (
    <View ref={anchor} collapsable={false} onStartShouldSetResponderCapture={stayOpen}>
      {children}
      {isVisible && (
        <TopLayer>
          <Bubble anchor={anchor} closing={closing} stayOpen={stayOpen} {...bubble} />
        </TopLayer>
      )}
    </View>
  );
}
Tooltip.displayName = 'Tooltip';

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

function Bubble({
  anchor: anchorRef,
  tooltipContent,
  onClose,
  placement = 'top',
  closeOnBackgroundInteraction = true,
  disableShadow = false,
  tooltipStyle,
  contentStyle,
  arrowColor,
  accessible,
  closing,
  stayOpen,
}: BubbleProps & {
  anchor: RefObject<View | null>;
  closing: RefObject<ReturnType<typeof setTimeout> | undefined>;
  stayOpen: () => boolean;
}) {
  styles.useVariants({ disableShadow });
  const layerRef = useRef<View>(null);
  const [layer, setLayer] = useState<Box>();
  const [anchor, setAnchor] = useState<Box>();
  const [width, setWidth] = useState<number>();

  // Calls the newest `onClose`, so the effects need not subscribe again when the caller passes
  // another function.
  const close = useEffectEvent(() => onClose?.());
  useEffect(
    () =>
      backButton.subscribe(() => {
        close();
        return true;
      }),
    [],
  );

  useEffect(() => {
    if (!closeOnBackgroundInteraction) return;
    return touchStarts.subscribe(() => {
      // The timer lets `stayOpen`, which runs later in the same touch, cancel the close. Closing
      // at once would not spare touches on the anchor or in the bubble.
      closing.current = setTimeout(close);
    });
  }, [closeOnBackgroundInteraction, closing]);

  function measure() {
    measureInWindow(layerRef, setLayer);
    measureInWindow(anchorRef, setAnchor);
  }

  // The anchor as seen from the layer, in which the bubble is positioned: an anchor at y 300 in a
  // layer that starts at 24 lies at 276.
  const hole = layer && anchor && { ...anchor, x: anchor.x - layer.x, y: anchor.y - layer.y };
  const centre = hole ? hole.x + hole.width / 2 : 0;
  const isPlaced = layer && hole && width !== undefined;
  // Centred on the anchor but kept within the margins: for a layer 360 wide, a bubble of 200 and a
  // centre at 330, the wanted 230 becomes 360 - 200 - 8 = 152. `Math.max` keeps the bounds in
  // order when the bubble is too wide; it then starts at 8.
  const left = isPlaced
    ? clamp(centre - width / 2, MARGIN, Math.max(MARGIN, layer.width - width - MARGIN))
    : 0;
  // Above the anchor the bubble is placed by its bottom edge, so its height need not be known.
  const isAbove = placement === 'top';

  // The arrow follows the anchor's centre even where the bubble was shifted: 330 - 152 - 6 = 172
  // in the example above.
  return (
    <View ref={layerRef} pointerEvents="box-none" style={styles.layer} onLayout={measure}>
      {layer && hole && (
        <View
          accessible={accessible}
          onStartShouldSetResponderCapture={stayOpen}
          pointerEvents="box-none"
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={[
            styles.bubble,
            tooltipStyle,
            { left, opacity: isPlaced ? 1 : 0 },
            isAbove
              ? { bottom: layer.height - hole.y + ARROW_REACH }
              : { top: hole.y + hole.height + ARROW_REACH },
          ]}
        >
          <View
            pointerEvents="none"
            style={[
              styles.arrow,
              { left: centre - left - ARROW_SIZE / 2 },
              isAbove ? { bottom: -ARROW_SIZE / 2 } : { top: -ARROW_SIZE / 2 },
              arrowColor !== undefined && { backgroundColor: arrowColor },
            ]}
          />
          <View pointerEvents="box-none" style={[styles.content, contentStyle]}>
            {tooltipContent}
          </View>
        </View>
      )}
    </View>
  );
}

function measureInWindow(ref: RefObject<View | null>, onMeasured: (box: Box) => void) {
  ref.current?.measureInWindow((x, y, width, height) => onMeasured({ x, y, width, height }));
}

/**
 * `content` clips at its round corners, so the arrow is its sibling and not its child, or it would
 * be cut off.
 */
const styles = StyleSheet.create(({ cornerRadius, legacy: { colors } }) => ({
  layer: { bottom: 0, left: 0, position: 'absolute', right: 0, top: 0 },
  bubble: {
    position: 'absolute',
    variants: {
      disableShadow: {
        false: { boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)', borderRadius: cornerRadius.md },
      },
    },
  },
  content: {
    backgroundColor: colors.infoBackground,
    borderRadius: cornerRadius.md,
    overflow: 'hidden',
    paddingHorizontal: sizes.sm2,
    paddingVertical: sizes.sm1,
  },
  arrow: {
    backgroundColor: colors.infoBackground,
    height: ARROW_SIZE,
    position: 'absolute',
    transform: [{ rotate: '45deg' }],
    width: ARROW_SIZE,
  },
}));
