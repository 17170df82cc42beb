/*
 * Builds a row of buttons of which one is pressed, and reports the name that is chosen.
 */
import { el } from '../dom';

/** One of a few views, chosen by pressing its name. */
export function segments<Name extends string>(
  names: readonly Name[],
  chosen: Name,
  onChoose: (name: Name) => void,
): HTMLElement {
  const buttons = names.map((name) =>
    el(
      'button',
      {
        type: 'button',
        'aria-pressed': String(name === chosen),
        onclick: () => {
          // Buttons are told apart by their text, so the names have to differ from each other.
          for (const button of buttons) {
            button.setAttribute('aria-pressed', String(button.textContent === name));
          }
          onChoose(name);
        },
      },
      name,
    ),
  );
  return el('div', { class: 'segments' }, buttons);
}
