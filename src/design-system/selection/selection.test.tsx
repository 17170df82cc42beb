import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ButtonGroup } from './ButtonGroup';
import { Checkbox } from './Checkbox';

const items = ['Futures', 'Options', 'Spot'].map((title) => ({ id: title, title, testID: title }));
const onChange = jest.fn();
const buttons = () => items.map(({ testID }) => screen.getByTestId(`${testID}/button-group`));
const chosen = () =>
  items
    .filter((_item, index) => buttons()[index]?.props.accessibilityState.checked)
    .map(({ title }) => title);
const press = (title: string) => fireEvent.press(screen.getByText(title));

beforeEach(() => onChange.mockClear());

it.each([
  ['nothing given', undefined, ['Futures']],
  ['an index', 2, ['Spot']],
  ['null, for a question without an answer', null, []],
  ['-1', -1, []],
  ['an index past the end', 7, []],
])('chooses at first: %s', (_name, defaultIndex, expected) => {
  render(<ButtonGroup items={items} onChange={onChange} defaultIndex={defaultIndex} />);
  expect(chosen()).toEqual(expected);
});

it('follows presses and later indexes, and tells only of presses', () => {
  const { rerender } = render(<ButtonGroup items={items} onChange={onChange} defaultIndex={0} />);
  press('Options');
  press('Options');
  expect(chosen()).toEqual(['Options']);
  expect(onChange.mock.calls).toEqual([[items[1]], [items[1]]]);

  rerender(<ButtonGroup items={items} onChange={onChange} defaultIndex={2} />);
  expect(chosen()).toEqual(['Spot']);
  rerender(<ButtonGroup items={items} onChange={onChange} defaultIndex={null} />);
  expect(chosen()).toEqual(['Spot']);
  expect(onChange).toHaveBeenCalledTimes(2);
});

it('takes no press when disabled, but does when muted', () => {
  const { rerender } = render(<ButtonGroup items={items} onChange={onChange} disabled />);
  press('Spot');
  expect(chosen()).toEqual(['Futures']);
  rerender(<ButtonGroup items={items} onChange={onChange} mute />);
  press('Spot');
  expect(chosen()).toEqual(['Spot']);
});

it('marks a checked box with the icon for its state', () => {
  const icons = { tickIcon: <Text>yes</Text>, tickIconUnChecked: <Text>no</Text>, useTick: true };
  const { rerender } = render(<Checkbox {...icons} checked label="Reduce only" />);
  expect(screen.getByText('yes')).toBeTruthy();
  rerender(<Checkbox {...icons} label="Reduce only" />);
  expect(screen.getByText('no')).toBeTruthy();
  rerender(<Checkbox {...icons} label="Reduce only" loading />);
  expect(screen.getByTestId('checkbox-loader')).toBeTruthy();
  expect(screen.queryByText('Reduce only')).toBeNull();
});
