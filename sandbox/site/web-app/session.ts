/** The record of a finished login, as the exchange sends it. */
export interface User {
  id: number;
  token: string;
  email: string;
  first_name?: string;
  last_name?: string;
}

/** The client reads the user from this entry: JSON whose member `user` is JSON text once more. */
const STORE_KEY = 'persist:root';
/** In a frame the client is a page of the browser too. Its login ends with the tab, so this one does. */
const stores = window.parent === window ? [localStorage] : [sessionStorage, localStorage];

let user = storedUser();
const listeners = new Set<(former: User | undefined) => void>();

export const currentUser = () => user;

/** Also tells of a renewed login: the same user with another token. */
export function onSessionChange(listener: (former: User | undefined) => void): void {
  listeners.add(listener);
}

export function startSession(next: User): void {
  const text = JSON.stringify({ user: JSON.stringify(next) });
  for (const store of stores) store.setItem(STORE_KEY, text);
  change(next);
}

export function endSession(): void {
  for (const store of stores) store.removeItem(STORE_KEY);
  change(undefined);
}

function change(next: User | undefined): void {
  const former = user;
  user = next;
  if (next?.token !== former?.token) for (const listener of listeners) listener(former);
}

function storedUser(): User | undefined {
  try {
    const stored = JSON.parse(stores[0]?.getItem(STORE_KEY) ?? '{}');
    return stored.user && JSON.parse(stored.user);
  } catch {
    return undefined;
  }
}
