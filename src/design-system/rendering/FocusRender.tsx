import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, memo, type ReactNode } from 'react';

interface RenderOnFocusProps {
  isFocused: boolean;
  children?: ReactNode;
}

/** Keeps its children, but holds back what their parent changes until `isFocused` is set. */
export const RenderOnFocus = memo(
  ({ children }: RenderOnFocusProps) => children,
  (_previous, next) => !next.isFocused,
);
RenderOnFocus.displayName = 'RenderOnFocus';

interface FocusRenderProps {
  /** Drawn around the children, and never held back. */
  Wrapper?: ComponentType<RenderOnFocusProps>;
  children?: ReactNode;
}

/** Spares the work for a subtree while its screen is not in front. */
export function FocusRender({ Wrapper, children }: FocusRenderProps) {
  const isFocused = useIsFocused();
  const gate = <RenderOnFocus isFocused={isFocused}>{children}</RenderOnFocus>;
  return Wrapper ? <Wrapper isFocused={isFocused}>{gate}</Wrapper> : gate;
}
