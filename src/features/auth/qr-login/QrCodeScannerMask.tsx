/*
 * Lays a dimmed frame over the camera with a clear square in the middle, marked at its corners and
 * captioned below. Three rows fill the screen, and the middle one holds the square between two
 * dimmed sides. The mask takes no touches, so they reach what lies beneath it.
 */
import { useTranslation } from 'react-i18next';
import { useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { LgSB } from '@/design-system/text/Text';

/** Layout points. */
const EDGE = 2;
/**
 * Counted from the lower edge of the square: with a side of 280 the text starts at 310, outside
 * the square and over the dimmed part.
 */
const TEXT_DISTANCE = 30;

const CORNERS = ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'] as const;

/** Dims the camera but for the window that the code belongs in. */
export function QrCodeScannerMask() {
  const { t } = useTranslation();
  // Follows the window as it turns or resizes. A width of 400 gives a side of 280 and leaves 60
  // for each dimmed side.
  const side = useWindowDimensions().width * 0.7;
  return (
    <View pointerEvents="none" style={styles.mask}>
      <View style={styles.dim} />
      <View style={[styles.row, { height: side }]}>
        <View style={styles.dim} />
        <View style={[styles.window, { width: side }]}>
          {CORNERS.map((corner) => (
            <View key={corner} style={[styles.corner, styles[corner]]} />
          ))}
          <LgSB style={[styles.text, { top: side + TEXT_DISTANCE }]}>
            {t('authentication:loginViaQr.scanner.overlay.suffix')}
          </LgSB>
        </View>
        <View style={styles.dim} />
      </View>
      <View style={styles.dim} />
    </View>
  );
}

/**
 * Every `dim` has `flex: 1`, so those above and below share the remaining height equally, which
 * centres the square. The corners are placed absolutely and take no room in it.
 */
const styles = StyleSheet.create(({ colors }) => ({
  mask: { bottom: 0, left: 0, position: 'absolute', right: 0, top: 0 },
  dim: { backgroundColor: colors.main.bg.subSurface, flex: 1, opacity: 0.75 },
  // Its text lies over the part below.
  row: { flexDirection: 'row', zIndex: 1 },
  window: { alignItems: 'center' },
  corner: {
    borderColor: colors.brand.border.primary,
    borderRadius: 2,
    height: 50,
    position: 'absolute',
    width: 50,
  },
  topLeft: { borderLeftWidth: EDGE, borderTopWidth: EDGE, left: 0, top: 0 },
  topRight: { borderRightWidth: EDGE, borderTopWidth: EDGE, right: 0, top: 0 },
  bottomLeft: { borderBottomWidth: EDGE, borderLeftWidth: EDGE, bottom: 0, left: 0 },
  bottomRight: { borderBottomWidth: EDGE, borderRightWidth: EDGE, bottom: 0, right: 0 },
  text: { fontSize: 18, position: 'absolute' },
}));
