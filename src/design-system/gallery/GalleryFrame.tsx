import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { I18nextProvider } from 'react-i18next';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { i18n } from '@/config/texts/i18n';
import { TopLayerHost } from '../dialogs/TopLayer';
import { StatusBarWrapper } from '../screen/StatusBarWrapper';
import { ToastHost } from '../toasts/ToastHost';

/** What controls find around them in the client: a focused screen, and room for what lies over it. */
export const GalleryFrame = ({ children }: { children: ReactNode }) => (
  <StatusBarWrapper>
    <I18nextProvider i18n={i18n}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <BottomSheetModalProvider>{children}</BottomSheetModalProvider>
        </NavigationContainer>
        <TopLayerHost />
        <ToastHost />
      </GestureHandlerRootView>
    </I18nextProvider>
  </StatusBarWrapper>
);
