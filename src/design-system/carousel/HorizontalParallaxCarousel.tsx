/*
 * Presets the general carousel with the parallax look, a loop, slower moves and a centred frame.
 */
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { Carousel, type CarouselProps } from './Carousel';
import { parallaxLayout } from './parallaxLayout';

/**
 * Worked out once, when the module loads, so a later change of the screen width does not reach it.
 */
const WIDTH = SCREEN_WIDTH - 40;

interface HorizontalParallaxCarouselProps<Item>
  extends Omit<Partial<CarouselProps<Item>>, 'renderItem'> {
  renderItem: CarouselProps<Item>['renderItem'];
  carouselHeight?: number;
  carouselWidth?: number;
  carouselItemWidth?: number;
}

/** Goes round and round; the items beside the centre lie further back. */
export function HorizontalParallaxCarousel<Item>({
  data,
  carouselHeight = 170,
  carouselWidth = WIDTH,
  carouselItemWidth = WIDTH / 2,
  ...rest
}: HorizontalParallaxCarouselProps<Item>) {
  // Besides an empty list this catches a missing one, which the `Partial` in the props allows.
  if (!data?.length) return null;
  // The rest comes last, so a caller can replace any preset, and a given `style` drops the frame's
  // height and width altogether. Set the item width through `carouselItemWidth`, which feeds both
  // the drag distance and the parallax: at 160, neighbours stand 160 - 50 = 110 from the centre.
  return (
    <Carousel
      customAnimation={parallaxLayout(
        { size: carouselItemWidth, vertical: false },
        { parallaxAdjacentItemScale: 0.7, parallaxScrollingOffset: 50, parallaxScrollingScale: 1 },
      )}
      data={data}
      itemWidth={carouselItemWidth}
      loop
      scrollAnimationDuration={1200}
      style={{
        alignItems: 'center',
        height: carouselHeight,
        justifyContent: 'center',
        width: carouselWidth,
      }}
      {...rest}
    />
  );
}
