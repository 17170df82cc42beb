import { type ComponentProps, type ElementType, memo } from 'react';

type TypedMemo = <Component extends ElementType>(
  component: Component,
  areEqual?: (
    previous: Readonly<ComponentProps<Component>>,
    next: Readonly<ComponentProps<Component>>,
  ) => boolean,
) => Component & { displayName?: string };

/** `memo` that keeps the props of components with type parameters. */
export const typedMemo = memo as unknown as TypedMemo;
