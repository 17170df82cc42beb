import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type SheetHandle, SheetPresence } from './SheetPresence';

type Move = Parameters<NonNullable<BottomSheetModalProps['onAnimate']>>;

interface ModalSheetOptions<Sheet extends SheetHandle>
  extends Pick<BottomSheetModalProps, 'animateOnMount' | 'onAnimate' | 'onDismiss'> {
  isOpen: boolean;
  ref?: RefObject<Sheet | null>;
  /** Each time `isOpen` turns true. */
  onOpen?: () => void;
  /** The user closed the sheet. The caller answers by turning `isOpen` false. */
  onClose?: () => void;
}

/** Makes a modal sheet of the engine, which takes the returned `props`, follow `isOpen`. */
export function useModalSheet<Sheet extends SheetHandle>({
  isOpen,
  ref,
  animateOnMount,
  onOpen,
  onClose,
  onAnimate,
  onDismiss,
}: ModalSheetOptions<Sheet>) {
  const ownRef = useRef<Sheet>(null);
  const sheetRef = ref ?? ownRef;
  const [presence] = useState(() => new SheetPresence(animateOnMount));

  const open = useEffectEvent(() => {
    presence.open(sheetRef.current);
    onOpen?.();
  });
  useEffect(() => {
    if (!isOpen) return;
    open();
    return () => presence.close();
  }, [isOpen, presence]);

  const [close] = useState(() => () => presence.closeForUser());
  return {
    /** For the user, so `onClose` follows. False when no sheet is open. */
    close,
    props: {
      ref: sheetRef,
      onAnimate(...move: Move) {
        presence.appeared();
        onAnimate?.(...move);
      },
      onChange(index: number) {
        if (index !== -1) presence.opened();
        else if (presence.closed()) onClose?.();
      },
      onDismiss() {
        if (presence.dismissed()) onClose?.();
        onDismiss?.();
      },
    },
  };
}
