/**
 * The browser's back button. The history also holds the steps of pages in frames, and the button would
 * lead back through them unseen. So an entry of the client itself always lies on top, as a cover: the
 * button takes it away, the client acts as it does on a phone, and a new cover is laid.
 */
let isPressed = false;

/** Only with this can a press be told from a step that a script makes. */
const canTellPresses = () => globalThis.navigation !== undefined;

/** Due after each step of a page in a frame. */
export function coverHistory() {
  if (canTellPresses()) history.pushState(null, '');
}

/** For pages in frames that cannot be asked to go back themselves. */
export const stepBackUnderCover = () => history.go(canTellPresses() ? -2 : -1);

/** Calls `press` at each press of the button; false lets the browser go on. Returns the way to stop. */
export function onBrowserBack(press: () => boolean): () => void {
  if (!canTellPresses()) return () => {};

  const noteWhoMoves = ({ navigationType, userInitiated }: NavigateEvent) => {
    isPressed = navigationType === 'traverse' && userInitiated;
  };
  const moved = () => {
    if (!isPressed) return;
    isPressed = false;
    coverHistory();
    if (!press()) history.back();
  };
  navigation.addEventListener('navigate', noteWhoMoves);
  window.addEventListener('popstate', moved);
  return () => {
    navigation.removeEventListener('navigate', noteWhoMoves);
    window.removeEventListener('popstate', moved);
  };
}
