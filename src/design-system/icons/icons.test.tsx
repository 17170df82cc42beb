/*
 * Renders icons and checks either the props of their root or the whole rendered tree as a string.
 * The theme is shared state of the Unistyles runtime, so it is set back after each test.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { UnistylesRuntime } from 'react-native-unistyles';
import { CheckCircledIcon } from './CheckCircledIcon';
import { ChevronRightIcon } from './ChevronRightIcon';
import { CloseIcon } from './CloseIcon';
import { CoinIcons } from './CoinIcons';
import { FavoriteIcon } from './FavoriteIcon';

const drawing = () => JSON.stringify(screen.toJSON());
const drawingOf = (element: ReactElement) => {
  render(element);
  return drawing();
};

afterEach(() => act(() => UnistylesRuntime.setTheme('ind_dark')));

it.each([
  ['CloseIcon', CloseIcon, 24, 24],
  ['ChevronRightIcon', ChevronRightIcon, 24, 25],
  ['CheckCircledIcon', CheckCircledIcon, 20, 20],
  ['FavoriteIcon', FavoriteIcon, 16, 16],
])('%s draws a size that it does not know in another one', (_name, Icon, width, height) => {
  // The cast gets an unknown size past the type check.
  render(<Icon size={'huge' as 'sm'} testID="icon" />);
  expect(screen.getByTestId('icon').props).toMatchObject({ width, height });
});

it('follows a theme switch unless given a colour', () => {
  const own = drawingOf(<FavoriteIcon />);
  act(() => UnistylesRuntime.setTheme('ind_light'));
  // Nothing is rendered again by hand here: the theme switch alone has to change the drawing.
  expect(drawing()).not.toBe(own);

  const given = drawingOf(<FavoriteIcon unSelectedColor="#123456" />);
  act(() => UnistylesRuntime.setTheme('ind_dark'));
  expect(drawing()).toBe(given);
});

// `toString` is a name that plain objects inherit, so a bare lookup by coin name would find a
// function instead of nothing.
it.each(['btc', 'DOGE', 'toString', undefined])('shows the tether coin for %s', (coin) => {
  expect(drawingOf(<CoinIcons coin={coin} />)).toBe(drawingOf(<CoinIcons coin="USDT" />));
  // Without this, a component that drew the same coin for every name would pass.
  expect(drawingOf(<CoinIcons coin="BTC" />)).not.toBe(drawingOf(<CoinIcons coin={coin} />));
});
