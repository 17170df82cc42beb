import { type ComponentType, cloneElement, isValidElement, type ReactElement } from 'react';

/** What callers may put into a slot. */
// biome-ignore lint/suspicious/noExplicitAny: the slot passes on whatever props it is given
export type Slot = ReactElement<any> | ComponentType<any> | null | false;

interface FalsyFCProps {
  component?: Slot;
  fallback?: ReactElement;
  [prop: string]: unknown;
}

/** Fills a slot with an element or a component. Every other prop goes to it. */
export function FalsyFC({ component, fallback, ...props }: FalsyFCProps) {
  if (!component) return fallback ?? null;
  if (isValidElement(component)) return cloneElement(component, props);
  const Component = component as ComponentType;
  return <Component {...props} />;
}
