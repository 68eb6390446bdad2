/*
 * Fetches the member's number of orders when getOrdersQuantity is called and shares it; the amount
 * is undefined until the first request ends.
 */
import { useCallback, useState } from 'react';

import { apiClient } from '../services/clients';
import { createProvider } from './createProvider';
import { useMain } from './MainProvider';

/** What the member exchanged through the bag. */
export const [OrderProvider, useOrders] = createProvider(() => {
  const { memberNumberContext } = useMain();
  const [availableAmount, setAvailableAmount] = useState<number>();

  const getOrdersQuantity = useCallback(async () => {
    try {
      const { data } = await apiClient.get<{ quantity?: number }>(`member/${memberNumberContext}/orders/quantity`);
      setAvailableAmount(data.quantity);
    } catch {
      // A failure counts as no orders, and also replaces a number from an earlier call.
      setAvailableAmount(0);
    }
  }, [memberNumberContext]);

  return { availableAmount, getOrdersQuantity };
});
