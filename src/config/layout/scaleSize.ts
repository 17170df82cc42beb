import { SCREEN_HEIGHT, SCREEN_WIDTH } from './platformValues';

/** The window for which the screens were drawn. */
const DESIGN_WIDTH = 360;
const DESIGN_HEIGHT = 827;

const scaledByWidth = new Map<number, number>();
const scaledByHeight = new Map<number, number>();

/** Scales a size of the design to this window, by its height for any axis but "width". */
export function scaleSize(size: number, axis = 'width'): number {
  const isWidth = axis === 'width';
  const known = isWidth ? scaledByWidth : scaledByHeight;
  let scaled = known.get(size);
  if (scaled === undefined) {
    const factor = isWidth ? SCREEN_WIDTH / DESIGN_WIDTH : SCREEN_HEIGHT / DESIGN_HEIGHT;
    scaled = Number((size * factor).toFixed(2));
    known.set(size, scaled);
  }
  return scaled;
}

/** Text keeps the size of the design in every window. */
export const scaleFont = (size: number) => size;
