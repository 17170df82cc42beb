import { StyleSheet } from 'react-native-unistyles';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { scaleSize } from '@/config/layout/scaleSize';
import { gutters } from '../layout/gutters';

/** Of the sheets with a fixed height, and of those that are built like them. */
export const bottomSheetStyles = StyleSheet.create(({ legacy }) => ({
  container: {
    ...gutters.md1HPadding,
    backgroundColor: legacy.colors.appBackground,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    flex: 1,
    maxHeight: '100%',
    position: 'absolute',
    width: '100%',
  },
  contentContainer: { height: '100%', width: '100%' },
  headerContainer: {
    ...gutters.md1BMargin,
    ...gutters.sm2TMargin,
    alignItems: 'center',
    flexDirection: 'row',
    height: 40,
    justifyContent: 'space-between',
    width: '100%',
  },
  headerAccessoryLeft: { flex: 0.15 },
  headerAccessoryRight: { alignItems: 'flex-end', flex: 0.15 },
  headerTitle: { alignItems: 'center', justifyContent: 'center' },
  innerContent: { flex: 1, maxWidth: '100%', width: SCREEN_WIDTH - scaleSize(30) },
  body: { flex: 1, marginBottom: 'auto' },
  footer: { ...gutters.lg1BMargin, ...gutters.md3TMargin, alignItems: 'flex-end' },
  backgroundStyle: { backgroundColor: legacy.colors.appBackground },
  backdrop: {
    backgroundColor: legacy.colors.overlayBackground,
    flex: 1,
    opacity: 0,
    width: SCREEN_WIDTH,
  },
  outerContent: { flex: 1, width: SCREEN_WIDTH },
}));
