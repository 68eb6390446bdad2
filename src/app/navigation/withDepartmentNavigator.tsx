import { storeColorsOf } from '@/core/shop/DEPARTMENT_PALETTES';
import { StoreColors } from '@/theme/storeColors';

import type { withBaseNavigator } from './withBaseNavigator';
import { withStoreNavigator } from './withStoreNavigator';

/** Creates the stack of a department store. Components shared with the grocery store take this store's colours. */
export function withDepartmentNavigator<Key extends string>(
  ecomType: Parameters<typeof storeColorsOf>[0],
  ...stack: Parameters<typeof withBaseNavigator<Key>>
) {
  const Stack = withStoreNavigator(ecomType, ...stack);
  const colors = storeColorsOf(ecomType);
  return function DepartmentNavigator() {
    return (
      <StoreColors value={colors}>
        <Stack />
      </StoreColors>
    );
  };
}
