import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { gutters } from '@/design-system/layout/gutters';
import { commonBaseColors } from '@/design-system/theme/legacyColors';
import { radius, sizes, zIndex } from '@/design-system/theme/sizes';

/** Shared by the order book, the order form and the confirmation. */
export const tradingSectionStyles = StyleSheet.create(({ legacy: { colors } }) => ({
  tradeWrapper: { backgroundColor: colors.appBackground, flexGrow: 1 },
  container: {
    ...gutters.sm1HPadding,
    ...gutters.xs2TPadding,
    flexDirection: 'row',
    // As high as its room, and higher where its content is: then the section scrolls.
    flexGrow: 1,
    justifyContent: 'space-between',
  },
  hidden: { display: 'none' },
  leftSection: { flex: 0.4 },
  rightSection: { flex: 0.58, paddingLeft: sizes.xs2 },
  inputSection: { flex: 1 },
  inputRows: { gap: sizes.sm1, paddingVertical: sizes.sm1 },
  flagsRow: { flexDirection: 'row', justifyContent: 'space-between' },

  buySellBtn: { flexGrow: 1 },
  buyBtn: { backgroundColor: colors.success },
  sellBtn: { backgroundColor: colors.error },
  bestOfferBtn: {
    height: scaleSize(20, 'height'),
    justifyContent: 'center',
    marginLeft: sizes.xs2,
  },
  buttonTitleContainer: { alignItems: 'center', justifyContent: 'center' },
  placeOrderBtnTxt: { color: commonBaseColors.grey100, lineHeight: 17 },
  placeOrderBtnCost: { color: commonBaseColors.grey100, lineHeight: 12 },
  tradeLoginBtn: { height: scaleSize(37, 'height') },

  confirmOrderSide: { width: scaleSize(46) },
  confirmOrderTitleWrapper: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.separator,
    borderTopWidth: StyleSheet.hairlineWidth,
  },

  dropdownBtn: {
    backgroundColor: colors.componentBackground,
    borderRadius: radius.rd1,
    paddingHorizontal: sizes.xs3,
    paddingVertical: sizes.xs2,
  },
  orderTypeDropdown: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
  },
  qtyCurrencyDropdown: { alignSelf: 'flex-end', marginLeft: sizes.xs2, zIndex: zIndex.dropdown },
  stopTriggerDropdown: { height: scaleSize(38, 'height'), width: '39%' },
  tifBtn: { height: scaleSize(26, 'height'), width: scaleSize(53) },
}));
