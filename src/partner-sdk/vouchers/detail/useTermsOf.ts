import { useCallback, useEffect, useRef } from 'react';

import { statusOf } from '../../services/client';
import { apiClient } from '../../services/clients';
import { pruneNulls } from '../../utils/pruneNulls';
import type { OrderItem, SkuDetails } from '../records';

const NOT_FOUND = 404;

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
    request.current ??= apiClient.get<Product | undefined>(`product/detail/${ProductNumber}`).then(({ data }) => {
      const { childSKUs = [] } = pruneNulls(data) ?? {};
      // Terms differ between the partners that offer the prize.
      return childSKUs.find(({ repositoryId }) => repositoryId === SkuId) ?? childSKUs[0] ?? {};
    });
    try {
      return await request.current;
    } catch (error) {
      // The prize has left the catalogue, and its terms with it: the back-end decides about the cancellation.
      if (statusOf(error) === NOT_FOUND) return { isCancellable: true };
      request.current = undefined;
      throw error;
    }
  }, [ProductNumber, SkuId, AlreadyRequestedCancellation]);

  useEffect(() => void getTerms().catch(() => {}), [getTerms]);
  return getTerms;
}
