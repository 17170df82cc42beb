import { logIn, onBusyHome } from './busyHome';
import { frameTimeOfSwipes, makeSureItMoves } from './fingers';

export const name = 'milliseconds a frame, scrolling Home on a slow phone in a busy market';
export const goal = 20;

const UP = { from: [195, 650], by: [0, -400] } as const;
const DOWN = { from: [195, 250], by: [0, 350] } as const;

export const run = (): Promise<number> =>
  onBusyHome(async (page) => {
    await logIn(page);
    const position = () => page.getByTestId('home-scroll').evaluate((element) => element.scrollTop);
    return makeSureItMoves(position, () =>
      frameTimeOfSwipes(page, [UP, UP, UP, DOWN, UP, UP, DOWN, UP]),
    );
  });
