/*
 * Lets a child throw while it is drawn, then mends it and presses the button of the fallback,
 * which must bring the child back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { bootSplash } from '@/platform/boot-splash';
import { CrashReportBoundary } from './CrashReportBoundary';

/**
 * Kept outside the component, and cleared before the press: otherwise the second drawing would
 * throw again.
 */
let isBroken = true;
function Client() {
  if (isBroken) throw new Error('broken');
  return <Text>Home</Text>;
}

it('offers to draw the client again, also when it broke below the start picture', () => {
  // React reports every caught error too.
  jest.spyOn(console, 'error').mockImplementation();
  const hideSplash = jest.spyOn(bootSplash, 'hide');
  render(
    <CrashReportBoundary>
      <Client />
    </CrashReportBoundary>,
  );
  expect(hideSplash).toHaveBeenCalled();
  isBroken = false;
  fireEvent.press(screen.getByText('Try Again'));
  expect(screen.getByText('Home')).toBeTruthy();
});
