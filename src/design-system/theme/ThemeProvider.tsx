/*
 * Passes a colour scheme, its theme object and the function that changes it down a React context.
 * The provider keeps no state of its own: the scheme comes in as a prop, and choosing another
 * calls back to the owner. Components read the result with the hook or get it as props through
 * `withThemeProvider`.
 */
import { type ComponentType, createContext, type ReactNode, useContext, useMemo } from 'react';
import { ColorScheme, isDev } from '@/config/environment/designNames';
import { devInvariantError } from '@/config/layout/developmentHooks';
import { getActiveTheme, type LegacyTheme, themes } from './themes';

export interface ThemeChoice {
  colorScheme: ColorScheme;
  isDark: boolean;
  selectColorScheme: (colorScheme: ColorScheme) => void;
  theme: LegacyTheme;
}

/**
 * What a reader gets with no provider above it: the dark theme and a selector that does nothing.
 */
const VantuThemeContext = createContext<ThemeChoice>({
  colorScheme: ColorScheme.IND_DARK,
  isDark: true,
  selectColorScheme: () => {},
  theme: themes.dark,
});

interface ThemeProviderProps {
  colorScheme: ColorScheme;
  selectColorScheme: (colorScheme: ColorScheme) => void;
  children?: ReactNode;
}

/** Hands a theme of the caller's choice to what lies inside. Style sheets keep to the active theme. */
export function ThemeProvider({ colorScheme, selectColorScheme, children }: ThemeProviderProps) {
  // Readers render again whenever this object is new, so the owner should pass a stable
  // `selectColorScheme`.
  const choice = useMemo(
    () => ({
      colorScheme,
      isDark: colorScheme.includes('dark'),
      selectColorScheme,
      theme: getActiveTheme(colorScheme),
    }),
    [colorScheme, selectColorScheme],
  );
  return <VantuThemeContext value={choice}>{children}</VantuThemeContext>;
}

export function useThemeProvider(): ThemeChoice {
  const choice = useContext(VantuThemeContext);
  if (isDev) {
    devInvariantError(
      choice,
      'ThemeProvider',
      'VantuThemeContext not found. Please wrap component inside ThemeProvider.',
    );
  }
  return choice;
}

/** Gives a component the theme as props; those of its caller hold over them. */
export function withThemeProvider<Props extends object>(Component: ComponentType<Props>) {
  function Themed(props: Omit<Props, keyof ThemeChoice> & Partial<ThemeChoice>) {
    // The spread order lets a caller's prop win, even one passed as undefined.
    const allProps = { ...useThemeProvider(), ...props } as unknown as Props;
    return <Component {...allProps} />;
  }
  Themed.displayName = `withThemeProvider(${Component.displayName || Component.name || 'Component'})`;
  return Themed;
}
