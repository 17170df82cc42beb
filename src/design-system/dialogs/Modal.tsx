import { type ReactNode, useEffect } from 'react';
import { Modal as PlatformModal, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { noop } from '@/config/layout/developmentHooks';
import { backButton } from '@/platform/back-button';
import { usePictureChange } from '../screen/doubleTaps';

interface ModalProps {
  visible?: boolean;
  isFullScreen?: boolean;
  /** The back button was pressed. */
  onClose?: () => void;
  headerElement?: ReactNode;
  children?: ReactNode;
  footerElement?: ReactNode;
  bgColor?: string;
}

/** A window over the whole client, with a box in its middle. */
export function Modal({
  visible = false,
  isFullScreen = false,
  onClose = noop,
  headerElement,
  children,
  footerElement,
  bgColor = '#fff',
}: ModalProps) {
  styles.useVariants({ isFullScreen });
  usePictureChange(visible);
  useEffect(() => {
    // A phone gives the press to the window alone. In a browser the screens behind would get it too.
    if (visible) return backButton.subscribe(() => true);
  }, [visible]);

  return (
    <PlatformModal animationType="slide" transparent visible={visible} onRequestClose={onClose}>
      <View style={styles.container}>
        <View style={[styles.box, { backgroundColor: bgColor }]}>
          {headerElement && <View style={styles.header}>{headerElement}</View>}
          <View style={styles.body}>{children}</View>
          {footerElement && <View>{footerElement}</View>}
        </View>
      </View>
    </PlatformModal>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  box: {
    borderRadius: 8,
    // The screen behind is not darkened, and a white one would swallow a white box.
    boxShadow: '0 4px 24px rgba(0, 0, 0, 0.3)',
    width: '90%',
    variants: { isFullScreen: { true: { borderRadius: 0, flex: 1, width: '100%' } } },
  },
  header: { paddingHorizontal: 16, paddingTop: 16 },
  body: { padding: 30 },
});
