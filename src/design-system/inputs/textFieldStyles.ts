/*
 * Holds the styles shared by the text inputs: the bordered row, the text in it, the coloured
 * borders and the floating label. The row has a transparent border from the start, so a coloured
 * variant changes only the colour and the content does not shift. Components must list the
 * variants after the row style, since later styles win.
 */
import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { gutters } from '../layout/gutters';
import { radius, sizes } from '../theme/sizes';
import { typeFace } from '../theme/typography';

/**
 * The base row names no height. TextInputBasic adds one of the two container heights and
 * TextInputMaterial adds its wrapper, so a new kind of field has to choose its own.
 */
export const textFieldStyles = StyleSheet.create((theme) => ({
  basicInputContainer: {
    ...gutters.sm1HPadding,
    alignItems: 'center',
    backgroundColor: theme.colors.main.bg.primaryAlt,
    borderColor: theme.legacy.colors.transparent,
    borderRadius: radius.rd1,
    borderWidth: 1,
    flexDirection: 'row',
    position: 'relative',
    width: '100%',
  },
  basicInputText: {
    color: theme.legacy.colors.textPrimary,
    flex: 1,
    flexGrow: 1,
    fontFamily: typeFace.regular,
    fontSize: 14,
    marginVertical: -scaleSize(2),
    // A browser gives inputs a smallest width, which would push out what stands beside them.
    minWidth: 0,
    paddingVertical: 0,
    paddingLeft: 4,
    // The border around the field shows the focus.
    _web: { outlineStyle: 'none' },
  },
  containerFocused: { borderColor: theme.colors.brand.bg.primary },
  containerFocusedError: { borderColor: theme.colors.negative.border.primary },
  containerHeightMd: { height: scaleSize(38, 'height') },
  containerHeightSm: { height: scaleSize(26, 'height') },
  materialInputWrapper: { height: 60 },
  floatingPlaceholder: { left: sizes.sm2, position: 'absolute', top: 4 },
  block: { width: '100%' },
}));
