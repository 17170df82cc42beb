import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { productsSelector } from '@/data/api/products/useProductsSelector';
import { Login } from '@/features/auth/Login';
import { TradeTab } from '@/features/trade/TradeTab';
import { MarketFeed } from './MarketFeed';

const Stack = createNativeStackNavigator();

const askedId = Number(new URLSearchParams(globalThis.location?.search).get('trade'));

/** The native trade screen with the few screens that it leads to. */
export function TradeScreens() {
  const { isAuthenticated } = useAuthToken();
  const { isPending } = useProductsRedactedQuery({ enabled: false });
  // Only the catalogue tells the kind of the contract that the address asks for.
  if (askedId && isPending) return null;
  const { id, contract_type, symbol } = productsSelector.getProductById(askedId) ?? {};

  return (
    <>
      <Stack.Navigator
        initialRouteName={askedId ? MAIN_STACK.OPTIONS_TRADE : MAIN_STACK.TRADE}
        screenOptions={{ headerShown: false }}
      >
        <Stack.Screen name={MAIN_STACK.TRADE} component={TradeTab} />
        <Stack.Screen
          name={MAIN_STACK.OPTIONS_TRADE}
          component={TradeTab}
          initialParams={{ productId: id, contractType: contract_type, symbol }}
        />
        {/* Leaves by itself: the home screen, where a login ends otherwise, is not here. */}
        {!isAuthenticated && <Stack.Screen name={MAIN_STACK.LOGIN} component={Login} />}
      </Stack.Navigator>
      <MarketFeed />
    </>
  );
}
