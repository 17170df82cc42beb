import { createScrollMoves } from '@/design-system/lists/createScrollMoves';

/** Tells lists within the home screen that the screen has been scrolled. */
export const scrollMoves = createScrollMoves();
