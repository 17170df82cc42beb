/*
 * Runs the focus gates inside a real navigation container with a minimal tab navigator. `open`
 * stores the gate under test and draws two screens; `Gated` puts a text with its own state behind
 * that gate. From there `goTo` moves the focus, `setValue` changes the text and `shown` reads what
 * is drawn.
 */
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { createRef, type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { FocusedDelayedRender } from './FocusedDelayedRender';
import { FocusRender } from './FocusRender';
import { ShowOnFocused } from './ShowOnFocused';

/** Keeps all its screens mounted, as tabs do. */
function KeepAll(
  props: Pick<
    DefaultNavigatorOptions<ParamListBase, string | undefined, never, never, never, never>,
    'children'
  >,
) {
  // `TabRouter` has both routes in its state from the start, so a screen that was never visited is
  // drawn too. The first test relies on that.
  const { state, descriptors, NavigationContent } = useNavigationBuilder(TabRouter, props);
  return (
    <NavigationContent>
      {state.routes.map(({ key }) => descriptors[key]?.render())}
    </NavigationContent>
  );
}
const { Navigator, Screen } = createNavigatorFactory(KeepAll)();

const container = createRef<NavigationContainerRef<ParamListBase>>();
const goTo = (name: string) => act(() => container.current?.navigate(name));
let gate: (child: ReactNode) => ReactNode;
/**
 * Taken from `Gated` each time it is drawn, so a test can change the state inside the screen.
 */
let setValue: (value: string) => void;

function Gated() {
  const [value, set] = useState('old');
  setValue = set;
  return gate(<Text testID="child">{value}</Text>);
}
const Other = () => null;

/** Draws the gate on the screen "gated", beside the screen "other". */
function open(theGate: typeof gate, first = 'gated') {
  // Has to be set before `render`, because `Gated` calls it in its first drawing.
  gate = theGate;
  render(
    <NavigationContainer ref={container}>
      <Navigator initialRouteName={first}>
        <Screen name="gated" component={Gated} />
        <Screen name="other" component={Other} />
      </Navigator>
    </NavigationContainer>,
  );
}
/**
 * Gives `undefined` when the child is not in the tree.
 */
const shown = () => screen.queryByTestId('child')?.props.children;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The first drawing gets through even behind another screen; only the change to "new" has to wait
// for the focus.
it('FocusRender holds back changes until its screen is in front', () => {
  open((child) => <FocusRender>{child}</FocusRender>, 'other');
  expect(shown()).toBe('old');
  act(() => setValue('new'));
  expect(shown()).toBe('old');
  goTo('gated');
  expect(shown()).toBe('new');
  act(() => setValue('newer'));
  expect(shown()).toBe('newer');
});

it('ShowOnFocused removes its children with their screen', () => {
  open((child) => <ShowOnFocused>{child}</ShowOnFocused>);
  expect(shown()).toBe('old');
  goTo('other');
  expect(shown()).toBeUndefined();
});

// The first visit lasts 200 of the 300 ms and leaving it cancels the timer. The second starts from
// zero: nothing after 200 ms, the child after 100 more. If visits were added up, it would already
// show after 100 ms of the second one.
it('FocusedDelayedRender counts the time of one visit, then stays', () => {
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  open((child) => <FocusedDelayedRender delay={300}>{child}</FocusedDelayedRender>);
  wait(200);
  goTo('other');
  wait(300);
  goTo('gated');
  wait(200);
  expect(shown()).toBeUndefined();
  wait(100);
  expect(shown()).toBe('old');
  goTo('other');
  expect(shown()).toBe('old');
});
