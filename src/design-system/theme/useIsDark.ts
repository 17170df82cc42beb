import { useUnistyles } from 'react-native-unistyles';
import { ColorScheme } from '@/config/environment/designNames';

/** For what a style of the theme cannot tell apart: pictures, and pages of others. */
export const useIsDark = () => useUnistyles().rt.themeName === ColorScheme.IND_DARK;
