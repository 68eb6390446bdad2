import { useCartGuard } from './useCartGuard';
import { withBaseNavigator } from './withBaseNavigator';

/** Creates the stack of a store. Its screens open only while the cart is this store's. */
export function withStoreNavigator<Key extends string>(
  ecomType: Parameters<typeof useCartGuard>[0],
  ...stack: Parameters<typeof withBaseNavigator<Key>>
) {
  const Stack = withBaseNavigator(...stack);
  return function StoreNavigator() {
    return <Stack screenListeners={useCartGuard(ecomType)} />;
  };
}
