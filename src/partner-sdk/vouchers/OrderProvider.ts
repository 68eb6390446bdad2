import { useCallback, useState } from 'react';

import { createProvider } from '../providers/createProvider';
import { useMain } from '../providers/MainProvider';
import { apiClient } from '../services/clients';

/** What the member exchanged through the bag. */
export const [OrderProvider, useOrders] = createProvider(() => {
  const { memberNumberContext } = useMain();
  const [availableAmount, setAvailableAmount] = useState<number>();

  const getOrdersQuantity = useCallback(async () => {
    try {
      const { data } = await apiClient.get<{ quantity?: number }>(`member/${memberNumberContext}/orders/quantity`);
      setAvailableAmount(data.quantity);
    } catch {
      setAvailableAmount(0);
    }
  }, [memberNumberContext]);

  return { availableAmount, getOrdersQuantity };
});
