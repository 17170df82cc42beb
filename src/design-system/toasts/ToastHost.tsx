import { useUnistyles } from 'react-native-unistyles';
import { Toaster } from 'sonner-native';
import { typeScale } from '../theme/typography';

/** Higher cards behind a low one would stand out above it, on the clock. */
const PILE = { bottom: 0, overflow: 'hidden' } as const;

/**
 * Where toasts appear. The root holds one above all screens; a full-screen native modal that shows
 * toasts above itself holds its own.
 */
export function ToastHost() {
  const { colors, cornerRadius } = useUnistyles().theme;
  return (
    <Toaster
      position="top-center"
      theme={colors.isDark ? 'dark' : 'light'}
      allowFontScaling={false}
      // A burst of notices lies in one pile, which a tap spreads out: it would cover the account.
      enableStacking
      positionerStyle={PILE}
      // In its layer over the whole window iPhones know of no insets, and notices began under the clock.
      fullWindowOverlay={false}
      toastOptions={{
        style: {
          backgroundColor: colors.main.bg.primary,
          borderColor: colors.main.bg.tertiary,
          borderRadius: cornerRadius.md,
          borderWidth: 1,
        },
        titleStyle: {
          ...typeScale.b2Regular,
          color: colors.main.text.primary,
          // The host asks for a bold font, which this family is not: systems would smear it.
          fontWeight: 'normal',
        },
      }}
    />
  );
}
