import { type ReactNode, Suspense, use } from 'react';

interface FreezeProps {
  isFrozen: boolean;
  /** Shown in place of the frozen children. */
  placeholder?: ReactNode;
  children?: ReactNode;
}

/**
 * Hides its children and spares them all drawing while they are frozen. They keep what they hold, such
 * as a loaded page; children that are frozen from the start are not built before they thaw.
 */
export const Freeze = ({ isFrozen, placeholder = null, children }: FreezeProps) => (
  <Suspense fallback={placeholder}>
    <Content isFrozen={isFrozen}>{children}</Content>
  </Suspense>
);

const NEVER = new Promise<never>(() => {});

function Content({ isFrozen, children }: FreezeProps) {
  if (isFrozen) use(NEVER);
  return children;
}
