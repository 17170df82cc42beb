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

let user = storedUser();
const listeners = new Set<() => void>();

export const currentUser = () => user;

export function onSessionChange(listener: () => void): void {
  listeners.add(listener);
}

export function startSession(next: User): void {
  localStorage.setItem(STORE_KEY, JSON.stringify({ user: JSON.stringify(next) }));
  change(next);
}

export function endSession(): void {
  localStorage.removeItem(STORE_KEY);
  change(undefined);
}

function change(next: User | undefined): void {
  const isSame = next?.token === user?.token;
  user = next;
  if (!isSame) for (const listener of listeners) listener();
}

function storedUser(): User | undefined {
  try {
    const stored = JSON.parse(localStorage.getItem(STORE_KEY) ?? '{}');
    return stored.user && JSON.parse(stored.user);
  } catch {
    return undefined;
  }
}
