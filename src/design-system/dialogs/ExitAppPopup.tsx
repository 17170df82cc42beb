/*
 * Draws a bottom sheet that asks whether to exit the app, and exits on a yes. Whether it shows is
 * the caller's state: the sheet is mounted only while `showExitAppPopup` is true. The header, the
 * sheet's own closing and both buttons all go through `close`, which sets that state to false.
 */
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { tFunc } from '@/config/texts/i18n';
import { appControl } from '@/platform/app-control';
import { Button } from '../buttons/Button';
import { Flex } from '../layout/Flex';
import { gutters } from '../layout/gutters';
import { BottomSheetV2 } from '../sheets/BottomSheetV2';
import { LgB, LgR } from '../text/Text';

interface ExitAppPopupProps {
  showExitAppPopup: boolean;
  /**
   * Called with false only; showing the question is left to the caller.
   */
  setShowExitAppPopup: (isShown: boolean) => void;
}

/** Asks before the client closes. */
export function ExitAppPopup({ showExitAppPopup, setShowExitAppPopup }: ExitAppPopupProps) {
  const { colors } = useUnistyles().theme;
  // Stands after the hook, which has to run on every draw. Returning null unmounts the sheet, so
  // each question starts with a new one.
  if (!showExitAppPopup) return null;

  const close = () => setShowExitAppPopup(false);
  return (
    <BottomSheetV2
      isOpen
      onClose={close}
      backgroundStyle={{ backgroundColor: colors.main.bg.surfaceAlt }}
    >
      <BottomSheetV2.Header title={tFunc('common:exitApp')} onClose={close} style={styles.header} />
      <BottomSheetV2.Body>
        <LgR>{tFunc('common:exitAppContent')}</LgR>
      </BottomSheetV2.Body>
      <BottomSheetV2.Footer style={gutters.md1BPadding}>
        <Flex alignItems="center" justifyContent="space-between" flexGap="md1">
          <Button
            testID="exit-app-popup-cancel"
            variant="tab"
            borderLess
            title={<LgB>{tFunc('common:cancel')}</LgB>}
            style={[gutters.sm2HPadding, styles.button, styles.cancel]}
            onPress={close}
          />
          <Button
            testID="exit-app-popup-yes"
            variant="tab"
            borderLess
            title={<LgB color="main.text.onBg">{tFunc('common:yesExit')}</LgB>}
            style={[gutters.sm2HPadding, styles.button, styles.exit]}
            onPress={() => {
              // Comes first, so that the question is taken back even if the client outlives the
              // call to exit.
              close();
              appControl.exit();
            }}
          />
        </Flex>
      </BottomSheetV2.Footer>
    </BottomSheetV2>
  );
}

/**
 * The header repeats the sheet's background and hides its borders, so that both look like one
 * surface.
 */
const styles = StyleSheet.create(({ colors: { main, negative } }) => ({
  header: {
    backgroundColor: main.bg.surfaceAlt,
    borderColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  button: { flex: 1, flexGrow: 1, height: scaleSize(32) },
  cancel: { backgroundColor: main.bg.primaryAlt },
  exit: { backgroundColor: negative.bg.primary },
}));
