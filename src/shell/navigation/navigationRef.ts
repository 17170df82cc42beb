import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The one navigation container, for code that lives outside of screens. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
