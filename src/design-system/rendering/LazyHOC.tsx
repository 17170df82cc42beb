import { isValidElement, memo, type ReactNode, useEffect, useState } from 'react';
import { Center } from '../layout/Center';
import { gutters } from '../layout/gutters';
import { Loader } from './Loader';

interface LazyHOCProps {
  /** Milliseconds. Later changes have no effect. */
  delay?: number;
  /** Later changes have no effect. */
  showLoader?: boolean;
  /** An element; anything else is ignored. */
  customLoader?: ReactNode;
  children?: ReactNode;
}

/** Shows a loader for a moment, so that a screen appears before its heavy part is built. */
export const LazyHOC = memo(function LazyHOC({
  delay = 20,
  showLoader = true,
  customLoader,
  children,
}: LazyHOCProps) {
  const [start] = useState({ delay, showLoader });
  const [isHidden, setIsHidden] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsHidden(false), start.delay);
    return () => clearTimeout(timer);
  }, [start]);

  if (!isHidden) return children;
  if (!start.showLoader) return null;
  if (isValidElement(customLoader)) return customLoader;
  return (
    <Center style={[gutters.md1TMargin, gutters.xs1Gap]}>
      <Loader />
    </Center>
  );
});
