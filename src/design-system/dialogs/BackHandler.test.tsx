/*
 * Checks who gets a press of the back button: the screen's own callback or, without one, the exit
 * question. The real subscription is replaced by a list of listeners, `pressBack` calls the
 * newest, and the question is then looked for by its text. The screens stand in a navigation
 * container because the handler listens only while its screen has focus.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appControl } from '@/platform/app-control';
import { backButton } from '@/platform/back-button';
import { BackHandler } from './BackHandler';

jest.mock('@gorhom/bottom-sheet', () => require('@gorhom/bottom-sheet/mock'));

/**
 * Shared by all tests here. It empties between them because unmounting a screen runs its
 * unsubscribe.
 */
const listeners: (() => boolean)[] = [];
jest.spyOn(backButton, 'subscribe').mockImplementation((onPress) => {
  listeners.push(onPress);
  return () => listeners.splice(listeners.indexOf(onPress), 1);
});
/** The newest listener is asked first. */
function pressBack() {
  // Stays undefined when nobody listens, which tells that case from a listener that returned
  // false.
  let isHandled: boolean | undefined;
  act(() => {
    isHandled = listeners.at(-1)?.();
  });
  return isHandled;
}

const open = (callback?: () => unknown) =>
  render(
    <NavigationContainer>
      <BackHandler callback={callback} />
    </NavigationContainer>,
  );

/** Sheets lie over all screens, so a hidden screen still shows its question. */
const question = () =>
  screen.queryByText('Are you sure you want to exit the app?', { includeHiddenElements: true });

it('gives the press to the screen’s own action, whatever that returns', () => {
  // This false must not come through: the handler answers true itself.
  const goBack = jest.fn(() => false);
  open(goBack);
  expect(pressBack()).toBe(true);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(question()).toBeNull();
});

it('asks before the client closes', () => {
  const exit = jest.spyOn(appControl, 'exit').mockImplementation();
  open();
  pressBack();
  fireEvent.press(screen.getByTestId('exit-app-popup-cancel/button'));
  expect(question()).toBeNull();
  expect(exit).not.toHaveBeenCalled();

  // A cancel leaves the listener subscribed, so the next press asks again.
  pressBack();
  fireEvent.press(screen.getByTestId('exit-app-popup-yes/button'));
  expect(question()).toBeNull();
  expect(exit).toHaveBeenCalledTimes(1);
});

it('takes the question back when another screen comes to the front', () => {
  const container = createNavigationContainerRef<Record<string, undefined>>();
  const Tabs = createBottomTabNavigator();
  render(
    <NavigationContainer ref={container}>
      <Tabs.Navigator>
        <Tabs.Screen name="Home">{() => <BackHandler />}</Tabs.Screen>
        <Tabs.Screen name="Trade">{() => null}</Tabs.Screen>
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  pressBack();
  expect(question()).not.toBeNull();
  // Home stays mounted behind the new tab, so it is the cleanup on losing focus that closes the
  // question.
  act(() => container.navigate('Trade'));
  expect(question()).toBeNull();
});
