import { useCallback, useEffect, useRef } from 'react';

import { apiClient } from '../../services/clients';
import type { OrderItem, SkuDetails } from '../records';

interface Product {
  readonly childSKUs?: readonly SkuDetails[];
}

/** Gives what asks for the partner's terms of an item. They are fetched ahead; what has failed is asked for anew. */
export function useTermsOf({ ProductNumber, SkuId, AlreadyRequestedCancellation }: OrderItem) {
  const request = useRef<Promise<SkuDetails>>(undefined);

  const getTerms = useCallback(async () => {
    if (AlreadyRequestedCancellation) return {};
    request.current ??= apiClient
      .get<Product | undefined>(`product/detail/${ProductNumber}`)
      // Each partner that offers the prize has terms of its own.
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
