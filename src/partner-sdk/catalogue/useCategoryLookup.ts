import { useRef, useState } from 'react';

import { apiClient } from '../services/clients';

/** Fetches the ID that filters queries by a category. */
export async function getProductCategories(rootCategory: string) {
  const path = `products/categories?rootCategory=${encodeURIComponent(rootCategory)}`;
  const { data } = await apiClient.get<{ readonly dimensionId?: string | number } | undefined>(path);
  return data?.dimensionId;
}

/** Looks up a category by name. `onFound` receives the link that filters by it. */
export function useCategoryLookup(onFound: (link: string) => void) {
  const [status, setStatus] = useState<'running' | 'failed'>();
  const latest = useRef(0);

  return {
    status,
    async start(rootCategory: string) {
      const own = ++latest.current;
      setStatus('running');
      const id = await getProductCategories(rootCategory).catch(() => undefined);
      if (own !== latest.current) return;
      setStatus(id ? undefined : 'failed');
      if (id) onFound(`?N=${id}`);
    },
    /** Ignores a pending result, which must not replace a newer search. */
    cancel() {
      latest.current++;
      setStatus(undefined);
    },
  };
}
