/*
 * Drives the search box inside a real navigator with two screens, on fake timers. The tests cover
 * the turning names, what a press does, and the pause while another screen is in front.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { topGainers } from '@/data/api/markets/marketQueries';
import { SearchBox } from './SearchBox';

const Stack = createNativeStackNavigator();
/**
 * Lets the tests read the route and navigate from outside the tree.
 */
const container = createNavigationContainerRef<ParamListBase>();

const open = (onPress?: () => void) =>
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Home">{() => <SearchBox onSearchBoxPress={onPress} />}</Stack.Screen>
        <Stack.Screen name="Search">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
const press = () => fireEvent.press(screen.getByTestId('search-box/button'));
/**
 * The names are hidden from screen readers, so the query has to include hidden elements. The first
 * child is the name, the second the emoji after it.
 */
const names = () =>
  ['previous', 'current'].map((name) =>
    String(
      screen.getByTestId(`${name}-top-gainer`, { includeHiddenElements: true }).props.children[0],
    ),
  );
/**
 * 5500 ms cover the rest of 5000 and the slide of 400.
 */
const nextName = () => act(() => jest.advanceTimersByTime(5500));

// Set before the render, so that the interval of the names is a fake one from the start.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows one name after the other, and those of the exchange once it has told them', () => {
  open();
  expect(names()).toEqual(['BTCUSD', 'ETHUSD']);
  act(() => jest.advanceTimersByTime(4900));
  expect(names()).toEqual(['BTCUSD', 'ETHUSD']);
  nextName();
  expect(names()).toEqual(['ETHUSD', 'SOLUSD']);

  // Filling the list renders nothing, so the next step still counts with the old length: (2 + 1) %
  // 4 = 3, DUSD. After that the length is 5: 4 gives EUSD, then (4 + 1) % 5 = 0 gives AUSD.
  topGainers.push('AUSD', 'BUSD', 'CUSD', 'DUSD', 'EUSD');
  nextName();
  // The name in view does not change under the reader's eyes.
  expect(names()).toEqual(['SOLUSD', 'DUSD']);
  nextName();
  expect(names()).toEqual(['DUSD', 'EUSD']);
  nextName();
  expect(names()).toEqual(['EUSD', 'AUSD']);
  // The list is shared by the module, so it is emptied for the tests that follow.
  topGainers.length = 0;
});

it('opens the search unless its owner does something else', () => {
  const onPress = jest.fn();
  open(onPress);
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(container.getCurrentRoute()?.name).toBe('Home');
  // Frees the container ref and the test id for the second render.
  screen.unmount();

  open();
  press();
  expect(container.getCurrentRoute()).toMatchObject({ name: 'Search', params: { source: 'home' } });
});

it('rests while another screen is in front', () => {
  open();
  act(() => container.navigate('Search'));
  nextName();
  nextName();
  act(() => container.goBack());
  // Two full waits passed without a change, because losing focus clears the interval.
  expect(names()).toEqual(['BTCUSD', 'ETHUSD']);
  nextName();
  expect(names()).toEqual(['ETHUSD', 'SOLUSD']);
});
