import { createContext, type ReactNode, useContext } from 'react';
import { appEventBus } from '@/config/names/appEventBus';

const EventContext = createContext(appEventBus);

/** Gives the app's events to the components below. Outside of it they find the same events. */
export function EventProvider({ children }: { children: ReactNode }) {
  return <EventContext value={appEventBus}>{children}</EventContext>;
}

export const useEvent = () => useContext(EventContext);
