import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';

import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { RootState } from '@/core/state';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { redoPurchase, removeRedoPurchaseOrder } from '@/features/orders/myOrders/actions';
import { selectMyOrders } from '@/features/orders/myOrders/selectors';

/** Continues a repurchase that was requested in the orders before this store was open. */
export function usePendingRepurchase(shop: ZOVEcomTypeEnum) {
  const store = useStore<RootState>();
  useFocusEffect(
    useCallback(() => {
      const state = store.getState();
      const { redoPurchaseOrderId, redoPurchaseSellerId, redoPurchaseShop } = selectMyOrders(state);
      const cart = selectBasketGroup(state);
      // The cart belongs to another shop: the customer is on the way to the choice of delivery, and returns with the
      // right cart.
      if (!redoPurchaseOrderId || redoPurchaseShop !== shop || (cart?.storeTypeUrl ?? shop) !== shop) return;
      if (cart) store.dispatch(redoPurchase(redoPurchaseOrderId, redoPurchaseSellerId));
      store.dispatch(removeRedoPurchaseOrder());
    }, [store, shop]),
  );
}
