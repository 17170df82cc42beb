/*
 * Builds a modal dialog element from a title, a message and buttons, and puts it at the end of the
 * page's body. Every text goes in as plain text, so markup in a message shows as characters. A
 * press on a button takes the dialog out of the page and then runs that button's action. The
 * styles are added to the page once and are shared by all later dialogs.
 */
import type { AlertButton } from './contract';

interface BrowserDialog {
  title: string;
  message: string;
  buttons: AlertButton[];
  /** Stands between the message and the buttons. */
  field?: HTMLElement;
}

/** A dialog as phones have them, for browsers. */
export function showBrowserDialog({ title, message, buttons, field }: BrowserDialog) {
  addStyle();
  const dialog = document.createElement('dialog');
  dialog.className = 'system-alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.dataset.testid = 'system-alert';

  const row = document.createElement('div');
  row.append(...buttons.map((button) => buttonOf(button, dialog)));
  // The append call turns whatever is not a node into text, so a missing field must not reach it
  // as undefined, which would show as that word.
  dialog.append(textOf('h2', title), textOf('p', message), field ?? '', row);

  // Escape is the back button of the client behind, and would close the dialog too.
  dialog.addEventListener('keydown', (event) => {
    // Keys typed in the dialog, also those in a field, stay hidden from bubbling listeners further
    // out.
    event.stopPropagation();
    if (event.key === 'Escape') event.preventDefault();
  });
  // A request to close can also come without a key press. It arrives as this event, and preventing
  // it keeps the dialog open.
  dialog.addEventListener('cancel', (event) => event.preventDefault());

  document.body.append(dialog);
  // The dialog must be in the document by now, because showModal throws for an element that is not
  // connected.
  dialog.showModal();
}

function buttonOf({ text, style, onPress }: AlertButton, dialog: HTMLDialogElement) {
  const button = textOf('button', text);
  // The style doubles as the class that the rules select: 'destructive' matches button.destructive
  // and turns the text red.
  if (style) button.className = style;
  button.addEventListener('click', () => {
    // The dialog goes first, so an action that throws cannot leave it standing, and one that opens
    // another dialog does not stack it on this one.
    dialog.remove();
    onPress?.();
  });
  return button;
}

function textOf<Tag extends 'h2' | 'p' | 'button'>(tag: Tag, text: string) {
  const element = document.createElement(tag);
  element.textContent = text;
  return element;
}

/** Follows the system's light or dark look, as a phone's dialogs do. */
const STYLE = `
.system-alert {
  color-scheme: light dark;
  box-sizing: border-box;
  width: min(320px, 100vw - 48px);
  padding: 24px 24px 12px;
  border: 0;
  border-radius: 12px;
  background: light-dark(#ffffff, #2c2d33);
  color: light-dark(#1c1d22, #f1f1f4);
  font: 14px/20px Aileron-Regular, sans-serif;
  box-shadow: 0 12px 32px rgb(0 0 0 / 40%);
}
.system-alert::backdrop { background: rgb(0 0 0 / 50%); }
.system-alert h2 { margin: 0; font: 18px/24px Aileron-SemiBold, sans-serif; }
.system-alert p { margin: 12px 0 20px; color: light-dark(#55565e, #c3c4cb); }
.system-alert input {
  box-sizing: border-box;
  width: 100%;
  height: 44px;
  margin: 0 0 12px;
  padding: 0 12px;
  border: 1px solid light-dark(#c4c5cc, #5b5c66);
  border-radius: 6px;
  background: none;
  color: inherit;
  font: 16px/20px Aileron-Regular, sans-serif;
}
.system-alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; }
.system-alert button {
  min-height: 40px;
  padding: 0 12px;
  border: 0;
  border-radius: 6px;
  background: none;
  color: light-dark(#b45309, #ff9a3d);
  font: 14px/20px Aileron-SemiBold, sans-serif;
  cursor: pointer;
}
.system-alert button.cancel { color: inherit; }
.system-alert button.destructive { color: light-dark(#c62828, #ff7b72); }
.system-alert button:active { background: light-dark(#0000000f, #ffffff14); }
`;

function addStyle() {
  // The id marks the styles as present, so a second dialog adds no second copy.
  if (document.getElementById('system-alert-style')) return;
  const style = document.createElement('style');
  style.id = 'system-alert-style';
  style.textContent = STYLE;
  document.head.append(style);
}
