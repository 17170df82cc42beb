/*
 * Tests `ContractCard` by the texts it renders and by what it does with touches. `show` renders a
 * card with ordinary props, and each test replaces those it is about. A touch is sent as a
 * press-in and then a press, both with a position, because the distance between them decides
 * whether the card opens.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { TradingStatus } from '@/config/constants/trading';
import { getTradingStatusText } from '@/config/web-app/tradingLabels';
import { ContractCard } from './ContractCard';

type CardProps = ComponentProps<typeof ContractCard>;

/**
 * Replaces whole columns and merges nothing within them: a new `rightColumn` without `badgeColor`
 * has no badge colour.
 */
const show = (more: Partial<CardProps> = {}) =>
  render(
    <ContractCard
      leftColumn={{ title: 'BTCUSD' }}
      centerColumn={{ title: '$96010', description: '$1.23B' }}
      rightColumn={{ value: 1.6, showPercentage: true, badgeColor: 'positive' }}
      {...more}
    />,
  );

// The last entry is the final text on the card, where undefined stands for an empty one. A number
// gets a percent sign, as -2.5 becomes "-2.5%", and no value gives a dash, but the string "2.5" is
// not shown.
it.each<[string, CardProps['rightColumn']['value'], string | undefined]>([
  ['no change', 0, '0.00%'],
  ['a fall', -2.5, '-2.5%'],
  ['an unknown change', '-', '-'],
  ['no value', undefined, '-'],
  ['another text', '2.5', undefined],
])('shows %s', (_name, value, expected) => {
  // The centre is emptied so that neither price nor volume can be taken for the change.
  show({ rightColumn: { value, showPercentage: true }, centerColumn: {} });
  // Host elements have the plain string "Text" as type; the components around them do not, and are
  // left out so that no text is found twice.
  const texts = screen.root.findAll(({ type }) => String(type) === 'Text');
  const last = texts.at(-1)?.children.join('');
  // Joining no children gives an empty string, which is turned into undefined to match the table.
  expect(last || undefined).toBe(expected);
});

it('tells in place of price and change that a contract cannot be traded as usual', () => {
  show({ tradingDisruptionDetails: getTradingStatusText(TradingStatus.HALTED) });
  expect(screen.getByText('Trading Halted')).toBeTruthy();
  expect(screen.getByText('Cancel Only Mode')).toBeTruthy();
  // `queryBy` returns null for what is absent, where `getBy` would throw.
  expect(screen.queryByText('$96010')).toBeNull();
  expect(screen.queryByTestId('colored-badge-value')).toBeNull();
});

it('opens the contract on a press, but not while scrolling or when disabled', () => {
  const onPress = jest.fn();
  const onPressFavorite = jest.fn();
  // `fireEvent` hands this object over as it stands, so it has to hold whatever a handler reads or
  // calls.
  const at = (pageY: number) => ({ nativeEvent: { pageX: 0, pageY }, stopPropagation: jest.fn() });
  const touch = (from: number, to: number) => {
    const card = screen.getByTestId('contract-card');
    fireEvent(card, 'pressIn', at(from));
    fireEvent.press(card, at(to));
  };
  const leftColumn = { title: 'BTCUSD', showFavorite: true, onPressFavorite };
  const { rerender } = show({ onPress, leftColumn });
  // A move of 3 counts as scrolling and one of 2 still as a press, so the limit lies between them.
  touch(100, 103);
  expect(onPress).not.toHaveBeenCalled();
  touch(100, 102);
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(<ContractCard leftColumn={leftColumn} rightColumn={{}} onPress={onPress} disabled />);
  touch(100, 100);
  fireEvent.press(screen.getByTestId('add-to-favorite/iconButton'), at(100));
  // Still the one call from before: neither the disabled card nor its star has added another.
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(onPressFavorite).not.toHaveBeenCalled();
});

// The card stays mounted while its props change between press-in and press, as in a list that
// moves on. The first touch began with `first` and must end there, although `second` is in the
// props by then. The next touch begins and ends with `second`, which makes one call each.
it('opens the contract that the finger came down on, whatever the list shows there by now', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const touch = { nativeEvent: { pageX: 0, pageY: 0 }, stopPropagation: jest.fn() };
  const { rerender } = show({ onPress: first });
  const card = screen.getByTestId('contract-card');
  fireEvent(card, 'pressIn', touch);
  rerender(<ContractCard leftColumn={{ title: 'ETHUSD' }} rightColumn={{}} onPress={second} />);
  fireEvent.press(card, touch);
  fireEvent(card, 'pressIn', touch);
  fireEvent.press(card, touch);
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
