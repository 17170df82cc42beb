/*
 * Lays out the button group, the tab button and the checkbox in a column, once for each set of
 * props in a table. The key of an entry is both its React key and the text on screen, and its
 * props are spread last, so an entry beats the defaults written beside it. State is kept for the
 * first list of checkboxes alone; the button groups discard their changes and the tab buttons get
 * no handler.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { CheckboxBlankLineIcon } from '../icons/CheckboxBlankLineIcon';
import { CheckCircledIcon } from '../icons/CheckCircledIcon';
import { ButtonGroup, type ButtonGroupProps } from '../selection/ButtonGroup';
import { Checkbox, type CheckboxProps } from '../selection/Checkbox';
import { TabButton, type TabButtonProps } from '../selection/TabButton';
import { Sample } from './Sample';

/**
 * The title doubles as `id` and `testID`, so titles have to stay unique.
 */
const CONTRACTS = ['Futures', 'Options', 'Spot'].map((title) => ({
  id: title,
  title,
  testID: title,
}));

/**
 * Partial, because `items` and `onChange` are filled in where the groups are drawn. 'none chosen'
 * passes null on purpose: leaving `defaultIndex` out, as 'plain' does, is a different case.
 */
const GROUPS: Record<string, Partial<ButtonGroupProps<(typeof CONTRACTS)[number]>>> = {
  plain: {},
  bordered: { variant: 'bordered', defaultIndex: 1 },
  'borderless, no border around the others': {
    variant: 'borderless',
    hideInactiveBtnBorder: true,
  },
  disabled: { disabled: true },
  'muted, of one width': { mute: true, buttonWidth: 96 },
  'none chosen': { defaultIndex: null },
};

const TABS: Record<string, TabButtonProps> = {
  normal: {},
  active: { active: true },
  outlined: { active: true, showActiveOutline: true },
  ticked: { active: true, showActiveOutline: true, showTick: true },
  clear: { active: true, transparentBg: true },
  small: { size: 'xs' },
};

/**
 * Drawn twice, so an entry must not set `checked` itself: spread last, it would freeze the box in
 * the first list. The long sentence is a key like the others and shows a label of that length.
 */
const BOXES: Record<string, CheckboxProps> = {
  'Reduce only': {},
  'Post only': { color: 'secondary' },
  'With a tick': { useTick: true },
  'With a quiet tick': { useTick: true, color: 'secondary' },
  'With own icons': {
    useTick: true,
    tickIcon: <CheckCircledIcon />,
    tickIconUnChecked: <CheckboxBlankLineIcon width={16} height={16} />,
  },
  'I am at least 18 years old and have read the terms of service and the privacy policy': {},
  Disabled: { disabled: true },
  Loading: { loading: true },
};

export function SelectionGallery() {
  const { theme } = useUnistyles();
  // Holds the names that were unticked, so the empty list starts with every box checked. A press
  // on 'Post only' gives ['Post only'] and unticks it; a second press filters it out again.
  const [unchecked, setUnchecked] = useState<string[]>([]);
  // Works from the latest list instead of the rendered one, so two presses before a render both
  // count.
  const toggle = (name: string) =>
    setUnchecked((names) =>
      names.includes(name) ? names.filter((other) => other !== name) : [...names, name],
    );
  // The second list of checkboxes passes no `checked`, `onPress` or `testID`, which keeps the ids
  // of the first list unique.
  return (
    <View style={{ gap: theme.spacing.md }}>
      {Object.entries(GROUPS).map(([name, props]) => (
        <Sample key={name} name={`ButtonGroup, ${name}`}>
          <ButtonGroup items={CONTRACTS} onChange={() => undefined} {...props} />
        </Sample>
      ))}
      <Sample name="TabButton">
        <View style={styles.row}>
          {Object.entries(TABS).map(([name, props]) => (
            <TabButton key={name} label={name} testID={name} {...props} />
          ))}
        </View>
      </Sample>
      <Sample name="Checkbox, checked until pressed">
        {Object.entries(BOXES).map(([name, props]) => (
          <Checkbox
            key={name}
            checked={!unchecked.includes(name)}
            label={name}
            onPress={() => toggle(name)}
            testID={name}
            {...props}
          />
        ))}
      </Sample>
      <Sample name="Checkbox, unchecked">
        {Object.entries(BOXES).map(([name, props]) => (
          <Checkbox key={name} label={name} {...props} />
        ))}
      </Sample>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: theme.spacing.sm },
}));
