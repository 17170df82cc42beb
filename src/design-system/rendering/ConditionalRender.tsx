/*
 * Passes its children on while `renderWhen` is truthy; otherwise, also without the prop, they are
 * unmounted.
 */
import type { ReactNode } from 'react';

interface ConditionalRenderProps {
  renderWhen?: boolean;
  children?: ReactNode;
}

export const ConditionalRender = ({ renderWhen, children }: ConditionalRenderProps) =>
  renderWhen ? children : null;
