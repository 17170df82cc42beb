import type { EVENT_NAMES } from './appEvents';
import type { SessionUser } from './sessionUser';

type EventName = (typeof EVENT_NAMES)[keyof typeof EVENT_NAMES];

interface EventPayloads extends Record<EventName, unknown> {
  'clear-cache': undefined;
  'deleted-account-exists': { email: string; userId: string | number };
  'favorite-update': undefined;
  /** A login on a native screen. The linking of a social login has no `successType`. */
  'user-data-update': { successType?: 'login' | 'signup'; user: SessionUser };
  /** The changed fields, or `{ isTradePreference: true }`. */
  'user-profile-update': Readonly<Record<string, unknown>>;
}

type Listener<Name extends EventName> = (payload: EventPayloads[Name]) => void;

const listeners = new Map<EventName, Set<Listener<never>>>();

/** Tells all features of an event, wherever they are. */
export const appEventBus = {
  emit<Name extends EventName>(
    name: Name,
    ...[payload]: undefined extends EventPayloads[Name]
      ? [payload?: EventPayloads[Name]]
      : [payload: EventPayloads[Name]]
  ) {
    // A copy, because a listener may add or remove listeners.
    for (const listener of [...(listeners.get(name) ?? [])]) {
      (listener as Listener<Name>)(payload as EventPayloads[Name]);
    }
  },

  on<Name extends EventName>(name: Name, listener: Listener<Name>) {
    const ofName = listeners.get(name) ?? new Set();
    listeners.set(name, ofName.add(listener));
  },

  off<Name extends EventName>(name: Name, listener: Listener<Name>) {
    listeners.get(name)?.delete(listener);
  },
};
