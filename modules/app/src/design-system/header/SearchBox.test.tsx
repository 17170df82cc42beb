/*
 * Checks the search box under fake timers: how it steps through the names of top gainers, and
 * where a press on it leads. The first test writes into the `topGainers` array that the box reads,
 * so it has to empty it again at its end.
 */
import { topGainers } from '@app/api/markets/marketQueries';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SearchBox } from './SearchBox';

const mockNavigate = jest.fn();
// Jest lifts this call above the imports. Its factory may name an outer variable only if that
// begins with `mock`, and `mockNavigate` is read only once `useNavigation` is called.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ dispatch: mockNavigate }),
}));

const open = (onPress?: () => void) =>
  render(
    <NavigationContainer>
      <SearchBox onSearchBoxPress={onPress} />
    </NavigationContainer>,
  );
const names = () =>
  ['previous', 'current'].map((name) =>
    String(screen.getByTestId(`${name}-top-gainer`).props.children[0]),
  );
const nextName = () => act(() => jest.advanceTimersByTime(5500));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows one name after the other, and those of the exchange once it has told them', () => {
  open();
  expect(names()).toEqual(['BTCUSD', 'ETHUSD']);
  act(() => jest.advanceTimersByTime(4900));
  expect(names()).toEqual(['BTCUSD', 'ETHUSD']);
  nextName();
  expect(names()).toEqual(['ETHUSD', 'SOLUSD']);

  // The place in the list carries over: the fourth name is due, so DUSD follows SOLUSD, and after
  // EUSD the list begins again at AUSD.
  topGainers.push('AUSD', 'BUSD', 'CUSD', 'DUSD', 'EUSD');
  nextName();
  // The name in view does not change under the reader's eyes.
  expect(names()).toEqual(['SOLUSD', 'DUSD']);
  nextName();
  expect(names()).toEqual(['DUSD', 'EUSD']);
  nextName();
  expect(names()).toEqual(['EUSD', 'AUSD']);
  topGainers.length = 0;
});

it('opens the search unless its owner does something else', () => {
  open();
  fireEvent.press(screen.getByTestId('search-box/button'));
  expect(mockNavigate.mock.lastCall[0].payload).toMatchObject({
    name: 'Search',
    params: { source: 'home' },
  });

  // Forgets the first press, so that the last check speaks of the second box alone.
  mockNavigate.mockClear();
  const onPress = jest.fn();
  open(onPress);
  fireEvent.press(screen.getByTestId('search-box/button'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(mockNavigate).not.toHaveBeenCalled();
});
