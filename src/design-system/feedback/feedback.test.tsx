/*
 * Checks two things that depend on the order of events: which size `AutoImage` keeps when answers
 * arrive late, and when `AnimatedSplash` hides the system's picture and ends. The first test holds
 * back the answers of `getSize`, the second uses fake timers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';
import { bootSplash } from '@/platform/boot-splash';
import { AnimatedSplash } from './AnimatedSplash';
import { AutoImage } from './AutoImage';

it('gives a picture its own size, not that of the one before', () => {
  // Keeps the callback of each address, so that the test decides which one answers first.
  const answers: Record<string, (width: number, height: number) => void> = {};
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation((uri: string, onSize?: (typeof answers)[string]) => {
      if (onSize) answers[uri] = onSize;
      return Promise.resolve({ width: 0, height: 0 });
    });
  const size = () => {
    const { width, height } = StyleSheet.flatten(screen.getByTestId('auto-image').props.style);
    return [width, height];
  };

  const { rerender } = render(<AutoImage source={{ uri: 'slow' }} />);
  expect(size()).toEqual([0, 0]);
  rerender(<AutoImage source={{ uri: 'fast' }} />);
  act(() => answers.fast?.(30, 20));
  // This answer belongs to a picture that has been replaced, so the size must stay 30 by 20.
  act(() => answers.slow?.(900, 600));
  expect(size()).toEqual([30, 20]);
  // The width of the caller wins, and the height still comes from the picture.
  rerender(<AutoImage source={{ uri: 'fast' }} style={{ width: 60 }} />);
  expect(size()).toEqual([60, 20]);
});

it('takes over from the start picture once its own can be seen', () => {
  jest.useFakeTimers();
  const hide = jest.spyOn(bootSplash, 'hide').mockImplementation();
  const onAnimationEnd = jest.fn();
  render(<AnimatedSplash onAnimationEnd={onAnimationEnd} />);
  const logo = screen.getByTestId('vantu-logo');
  // A loaded logo alone is not enough, however long it waits: the container has to report its
  // layout too.
  fireEvent(logo, 'loadEnd');
  act(() => jest.advanceTimersByTime(5000));
  expect(hide).not.toHaveBeenCalled();
  expect(screen.queryByTestId('vantu-text')).toBeNull();

  // The logo has no `onLayout`, so the event goes up to the container, which does.
  fireEvent(logo, 'layout');
  expect(hide).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('vantu-text')).toBeTruthy();
  act(() => jest.advanceTimersByTime(999));
  expect(onAnimationEnd).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(onAnimationEnd).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
