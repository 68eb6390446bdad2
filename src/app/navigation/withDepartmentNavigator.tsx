import { storeColorsOf } from '@/core/shop/DEPARTMENT_PALETTES';
import { StoreColors } from '@/theme/storeColors';

import type { StackScreen } from './withBaseNavigator';
import { withStoreNavigator } from './withStoreNavigator';

/** Creates the stack of a department store. Components shared with the grocery store take this store's colours. */
export function withDepartmentNavigator(
  ecomType: Parameters<typeof storeColorsOf>[0],
  initialRouteName: string,
  screens: readonly StackScreen[],
) {
  const Stack = withStoreNavigator(ecomType, initialRouteName, screens);
  const colors = storeColorsOf(ecomType);
  return function DepartmentNavigator() {
    return (
      <StoreColors value={colors}>
        <Stack />
      </StoreColors>
    );
  };
}
