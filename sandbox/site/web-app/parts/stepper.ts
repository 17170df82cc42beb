import { el } from '../dom';
import { decimalsOf } from '../format';

/** A typed number with a button to either side that moves it by one step. */
export function stepper(label: string, testId: string, step: string, changed: () => void) {
  const decimals = decimalsOf(step);
  let isTouched = false;
  const input = el('input', {
    inputmode: 'decimal',
    autocomplete: 'off',
    placeholder: label,
    'aria-label': label,
    testId,
    oninput: () => {
      isTouched = true;
      changed();
    },
  });
  const value = () => Number(input.value.replaceAll(',', '')) || 0;
  const set = (next: string | number) => {
    isTouched = true;
    input.value = String(next);
    changed();
  };
  const move = (steps: number) => () =>
    set(Math.max(value() + steps * Number(step), 0).toFixed(decimals));
  return {
    element: el(
      'div',
      { class: 'stepper' },
      el('button', { type: 'button', 'aria-label': `Less: ${label}`, onclick: move(-1) }, '−'),
      el('label', {}, el('small', {}, label), input),
      el('button', { type: 'button', 'aria-label': `More: ${label}`, onclick: move(1) }, '+'),
    ),
    value,
    text: () => input.value.replaceAll(',', ''),
    set,
    focus: () => input.focus(),
    /** Fills in a first value and leaves it alone from then on. */
    suggest(first: string) {
      if (!isTouched && document.activeElement !== input) set(Number(first).toFixed(decimals));
    },
  };
}
