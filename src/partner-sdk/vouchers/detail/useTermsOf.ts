import { useCallback, useEffect, useRef } from 'react';

import { apiClient } from '../../services/clients';
import type { OrderItem, SkuDetails } from '../records';

interface Product {
  readonly childSKUs?: readonly SkuDetails[];
}

/**
 * Returns a function that loads the partner's terms for an item. The request starts on mount, and is repeated after a
 * failure.
 */
export function useTermsOf({ ProductNumber, SkuId, AlreadyRequestedCancellation }: OrderItem) {
  const request = useRef<Promise<SkuDetails>>(undefined);

  const getTerms = useCallback(async () => {
    if (AlreadyRequestedCancellation) return {};
    request.current ??= apiClient
      .get<Product | undefined>(`product/detail/${ProductNumber}`)
      // Terms differ between the partners that offer the prize.
      .then(({ data }) => data?.childSKUs?.find(({ repositoryId }) => repositoryId === SkuId) ?? {});
    try {
      return await request.current;
    } catch (error) {
      request.current = undefined;
      throw error;
    }
  }, [ProductNumber, SkuId, AlreadyRequestedCancellation]);

  useEffect(() => void getTerms().catch(() => {}), [getTerms]);
  return getTerms;
}
