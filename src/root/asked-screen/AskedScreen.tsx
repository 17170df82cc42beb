import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, lazy, Suspense } from 'react';
import { sandboxOrigin } from '@/config/environment/servers';
import { bootSplash } from '@/platform/boot-splash';

/** Screens that nothing in the client leads to, by the words in the address that ask for them. */
const SCREENS: Readonly<Record<string, () => Promise<ComponentType>>> = {
  /** `/client/?options-table` */
  'options-table': async () =>
    (await import('@/features/markets/OptionsTabScreen')).OptionsTabScreen,
  /** `/client/?trade=` for the default contract, `/client/?trade=212` for a certain one */
  trade: async () => (await import('./TradeScreens')).TradeScreens,
};

const asked = sandboxOrigin ? new URLSearchParams(globalThis.location?.search) : undefined;
const load = Object.entries(SCREENS).find(([name]) => asked?.has(name))?.[1];

const Screen = lazy(async () => {
  const screen = await load?.();
  bootSplash.hide({ fade: false });
  return { default: screen ?? (() => null) };
});

const Stack = createNativeStackNavigator();

const OnlyScreen = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="asked">
      {() => (
        <Suspense>
          <Screen />
        </Suspense>
      )}
    </Stack.Screen>
  </Stack.Navigator>
);

/** The screen that the client's address asks for, in place of all others. Only sandbox builds listen. */
export const AskedScreen = load && OnlyScreen;
