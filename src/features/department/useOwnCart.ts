import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';

import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { RootState } from '@/core/state';
import { selectBasketGroup } from '@/features/cart/selectors';

/**
 * All stores share one cart, and their homes stay mounted in their tabs. The home of a store whose cart isn't the one
 * held leads back to the choice of delivery, which gives the customer a cart of that store.
 */
export function useOwnCart(ecomType: ZOVEcomTypeEnum, resetToDelivery: () => void) {
  const store = useStore<RootState>();
  useFocusEffect(
    useCallback(() => {
      const held = selectBasketGroup(store.getState())?.storeTypeUrl;
      if (held && held !== ecomType) resetToDelivery();
    }, [ecomType, resetToDelivery, store]),
  );
}
