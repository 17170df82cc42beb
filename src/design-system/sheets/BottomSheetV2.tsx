import { BottomSheetModal, type BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { type ReactNode, type RefObject, useEffect } from 'react';
import { useUnistyles } from 'react-native-unistyles';
import { backButton } from '@/platform/back-button';
import { BottomSheetBody } from './BottomSheetBody';
import { BottomSheetFooter } from './BottomSheetFooter';
import { BottomSheetHeader } from './BottomSheetHeader';
import { sheetBackdrops } from './SheetBackdrop';
import { SheetBackground } from './SheetBackground';
import { SheetContent } from './SheetContent';
import { SILENT } from './silentSheet';
import { useModalSheet } from './useModalSheet';

interface BottomSheetV2Props
  extends Omit<
    BottomSheetModalProps,
    'children' | 'enableDismissOnClose' | 'handleComponent' | 'onChange'
  > {
  isOpen: boolean;
  /** Each time `isOpen` turns true. */
  onOpen?: () => void;
  /** The user closed the sheet. The caller answers by turning `isOpen` false. */
  onClose?: () => void;
  enableBackDropDismiss?: boolean;
  /** To present or dismiss the sheet without `isOpen`. */
  ref?: RefObject<BottomSheetModal | null>;
  /** Usually `BottomSheetV2.Header`, `Body` and `Footer`. */
  children?: ReactNode;
}

/**
 * A sheet as high as its content or, with `enableDynamicSizing` off, its snap points. Styles that go
 * on to the sheet engine are plain objects, not entries of a style sheet.
 */
export function BottomSheetV2({
  isOpen,
  onOpen,
  onClose,
  onAnimate,
  onDismiss,
  animateOnMount,
  enableDynamicSizing = true,
  enableBackDropDismiss = true,
  bottomInset,
  ref,
  children,
  ...rest
}: BottomSheetV2Props) {
  const { theme } = useUnistyles();
  const sheet = useModalSheet({
    isOpen,
    ref,
    animateOnMount,
    onOpen,
    onClose,
    onAnimate,
    onDismiss,
  });

  // Whichever screen is in front: the press belongs to what lies over it.
  const { close } = sheet;
  useEffect(() => {
    if (isOpen) return backButton.subscribe(close);
  }, [isOpen, close]);

  return (
    <BottomSheetModal
      {...SILENT}
      animateOnMount={animateOnMount}
      enableDynamicSizing={enableDynamicSizing}
      backdropComponent={
        sheetBackdrops[rest.detached ? 'floating' : 'content'][
          enableBackDropDismiss ? 'closing' : 'staying'
        ]
      }
      backgroundComponent={SheetBackground}
      backgroundStyle={{ backgroundColor: theme.colors.main.bg.surfaceAlt }}
      {...rest}
      {...sheet.props}
      handleComponent={null}
      bottomInset={bottomInset}
    >
      {enableDynamicSizing ? <SheetContent>{children}</SheetContent> : children}
    </BottomSheetModal>
  );
}
BottomSheetV2.displayName = 'BottomSheetV2';
BottomSheetV2.Header = BottomSheetHeader;
BottomSheetV2.Body = BottomSheetBody;
BottomSheetV2.Footer = BottomSheetFooter;
