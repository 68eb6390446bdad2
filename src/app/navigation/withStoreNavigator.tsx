import { useCartGuard } from './useCartGuard';
import { type StackScreen, withBaseNavigator } from './withBaseNavigator';

/** Creates the stack of a store. Its screens open only while the cart is this store's. */
export function withStoreNavigator(
  ecomType: Parameters<typeof useCartGuard>[0],
  initialRouteName: string,
  screens: readonly StackScreen[],
) {
  const Stack = withBaseNavigator(initialRouteName, screens);
  return function StoreNavigator() {
    return <Stack screenListeners={useCartGuard(ecomType)} />;
  };
}
