import { StyleSheet } from 'react-native-unistyles';
import { ColorScheme } from '@/config/environment/designNames';
import { writeRulesSingly } from '@/platform/style-rules';
import { imitateSystemBars } from '@/platform/system-bars';
import { rememberWindow } from '@/platform/window';
import { breakpoints } from './sizes';
import { type AppTheme, type AppThemeName, appThemes } from './themes';

// Style sheets are made while their files load, so this one must be the first import of the client.

type AppThemes = Record<AppThemeName, AppTheme>;
type AppBreakpoints = typeof breakpoints;

declare module 'react-native-unistyles' {
  export interface UnistylesThemes extends AppThemes {}
  export interface UnistylesBreakpoints extends AppBreakpoints {}
}

rememberWindow();
imitateSystemBars();
StyleSheet.configure({
  breakpoints,
  themes: appThemes,
  settings: { initialTheme: ColorScheme.IND_DARK, adaptiveThemes: false },
});
writeRulesSingly();
