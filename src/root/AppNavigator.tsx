import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import {
  DarkTheme,
  DefaultTheme,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { type ComponentProps, useMemo, useState } from 'react';
import { useUnistyles } from 'react-native-unistyles';
import { useIsUnderMaintenance } from '@/data/api/device/appStatusStore';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { MaintenanceScreen } from '@/shell/status/maintenance/MaintenanceScreen';
import { AppUpdatePopup } from '@/shell/status/update-prompt/AppUpdatePopup';
import { AppHandlers } from './AppHandlers';
import { AskedScreen } from './asked-screen/AskedScreen';
import { DeveloperTools } from './developer-tools/DeveloperTools';
import { MainStack } from './MainStack';
import { trackScreens } from './trackScreens';

type ContainerProps = Omit<ComponentProps<typeof NavigationContainer<ParamListBase>>, 'children'>;

/** The screens of the client, and what works behind them in every state of the exchange. */
export function AppNavigator(props: ContainerProps) {
  const isUnderMaintenance = useIsUnderMaintenance();
  const [{ onReady, onStateChange }] = useState(trackScreens);
  const theme = useContainerTheme();

  return (
    // Links are read by the main stack. The container's own reading of them would mix the browser's
    // history with that of the hosted page, and write screens and their parameters into the address.
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={{ enabled: false }}
      navigationInChildEnabled
      onReady={onReady}
      onStateChange={onStateChange}
      {...props}
    >
      <BottomSheetModalProvider>
        <AppHandlers />
        {isUnderMaintenance ? (
          <MaintenanceScreen />
        ) : (
          <>
            {AskedScreen ? <AskedScreen /> : <MainStack />}
            <AppUpdatePopup />
          </>
        )}
        <DeveloperTools />
      </BottomSheetModalProvider>
    </NavigationContainer>
  );
}

/** What shows while one screen gives way to another. */
function useContainerTheme() {
  const { colors } = useUnistyles().theme;
  return useMemo(() => {
    const base = colors.isDark ? DarkTheme : DefaultTheme;
    return { ...base, colors: { ...base.colors, background: colors.main.bg.primary } };
  }, [colors]);
}
