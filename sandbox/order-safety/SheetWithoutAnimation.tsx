import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { Component, type ReactNode } from 'react';

/** Stands in for the engine's sheet: its content is there while it is open, and only then. */
export class SheetWithoutAnimation extends Component<
  BottomSheetModalProps & { children: ReactNode },
  { isOpen: boolean }
> {
  override state = { isOpen: false };

  present() {
    this.setState({ isOpen: true }, () => {
      this.props.onAnimate?.(-1, 0, 0, 0);
      this.props.onChange?.(0, 0, 0);
    });
  }

  dismiss() {
    this.setState({ isOpen: false }, () => {
      this.props.onChange?.(-1, 0, 0);
      this.props.onDismiss?.();
    });
  }

  override render() {
    return this.state.isOpen ? this.props.children : null;
  }
}
