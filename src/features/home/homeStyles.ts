import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { gutters } from '@/design-system/layout/gutters';
import { borderWidth, radius, sizes } from '@/design-system/theme/sizes';

const authButton = { flexGrow: 1, flexBasis: 0, height: scaleSize(32, 'height') } as const;

/** Shared by the parts of the home screen. */
export const homeStyles = StyleSheet.create(({ colors: { main, brand, divider } }) => ({
  container: { backgroundColor: main.bg.surface, flex: 1, paddingTop: sizes.sm1 },
  listContainer: {
    backgroundColor: main.bg.surface,
    flex: 1,
    // Browsers would scroll along with what stands below a list when another list takes its place.
    _web: { overflowAnchor: 'none' },
  },

  /** For the finger, in the place of a smaller icon: as wide as the next one allows. */
  headerIcon: { height: 44, marginHorizontal: -4, marginVertical: -8, width: 36 },
  eye: { height: 44, margin: -13, width: 44 },

  /** In line with the rows of the markets. */
  sidePadding: { paddingHorizontal: sizes.sm2 },
  sideMargin: { marginHorizontal: sizes.sm2 },

  onBottomBar: { bottom: 57, position: 'absolute', width: '100%' },
  stickyAuthWrapper: {
    backgroundColor: main.bg.primary,
    borderTopColor: divider.primary,
    borderTopWidth: borderWidth.b1,
    marginVertical: 0,
    paddingVertical: sizes.sm1,
  },
  authButtonsContainer: { backgroundColor: main.bg.surface, paddingBottom: sizes.sm2 },
  accessoryLeftBtn: {
    ...authButton,
    backgroundColor: 'transparent',
    borderColor: brand.border.primary,
  },
  leftButtonText: { color: brand.text.primary },
  accessoryRightBtn: authButton,

  /** All tiles are as wide, whatever they are called: another name moves none of the others. */
  resourceIcon: { alignItems: 'center', flex: 1, justifyContent: 'center' },

  /** Reaches one point up, where rows would shine through a gap between fractions of points. */
  sectionListHeader: { backgroundColor: main.bg.surfaceAlt, marginTop: -1, paddingTop: 1 },
  listHeader: {
    borderBottomColor: divider.primary,
    borderBottomWidth: borderWidth.b1,
    flexDirection: 'row',
  },
  columnNames: { paddingVertical: sizes.xs2 },
  /** On a level with the names of the tabs. */
  searchIcon: { marginRight: sizes.sm2, marginTop: gutters.sm1VPadding.paddingVertical - 4 },
  homeMarketsContainer: { alignItems: 'center', backgroundColor: main.bg.surfaceAlt },
  seeAllContainer: {
    ...gutters.sm1VPadding,
    ...gutters.md1HPadding,
    alignItems: 'center',
    borderColor: divider.primary,
    borderRadius: radius.rd1,
    borderWidth: borderWidth.b1,
    flexDirection: 'row',
    gap: 6,
  },
}));
