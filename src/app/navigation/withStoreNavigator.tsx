import { useOwnCart } from './useOwnCart';
import { type StackScreen, withBaseNavigator } from './withBaseNavigator';

/** The stack of a store, whose screens are open only to the store's own cart. */
export function withStoreNavigator(
  ecomType: Parameters<typeof useOwnCart>[0],
  initialRouteName: string,
  screens: readonly StackScreen[],
) {
  const Stack = withBaseNavigator(initialRouteName, screens);
  return function StoreNavigator() {
    return <Stack screenListeners={useOwnCart(ecomType)} />;
  };
}
